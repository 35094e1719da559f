/*
 * Shows the latest inquiry report in full with a few records below it, or an invitation to make a
 * first one. The parent passes in the data; the doors decide what can be tapped, because a door
 * may yield no handler, and a link or button without one is left out or drawn plain. The report
 * and the records open the same page, told apart by their reportId.
 */
import { StyleSheet, View } from 'react-native';

import { parseDate } from '@/almanac/calendarDays';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { GOLD_LINE } from '@/core/theme/tokens';
import { dayInList } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';

import { DoorCard, MayOpen } from '../look/cardParts';
import { ScoreBadge, type ModuleScore } from '../look/ScoreBadge';
import { useOwnDoor } from '../sections/whose';

/**
 * The service's texts are untranslated and go through t when drawn. The date has to begin with its
 * ten characters of year, month and day, as a record's tile cuts it there; the latest report shows
 * the string uncut.
 */
type Report = { reportId: string; lifeIndex: number; date: string; level: string; text: string };

/**
 * The choice between report and invitation hangs on latest alone: when it is null or absent,
 * records are not drawn even if there are some.
 */
export type InquirySummary = { latest?: Report | null; records: readonly Report[] };

/**
 * The tiles share one row in equal widths and do not wrap, so a higher number makes each of them
 * narrower. Fewer records give fewer and wider tiles.
 */
const MOST_RECORDS = 3;

/** What the inquiries have found, the latest in full. */
export function InquiryCard({ latest, records, score }: InquirySummary & { score: ModuleScore | undefined }) {
  // The records are taken from the front in the order given, without sorting. The latest report is
  // not removed from them, so it appears a second time if the list contains it.
  const { palette, t } = useSettings();
  const door = useOwnDoor();
  // Without a handler the link to the history is dropped altogether, while the score badge beside
  // it does not depend on it.
  const openHistory = door('/inquiry-history');
  // Used when there is no report yet. Without a handler the hint and the button go together,
  // leaving the bare statement that there is none.
  const openNew = door('/ai-inquiry');
  return (
    <DoorCard
      icon="chatbubbles-outline"
      title={t('问·问询 · 辨证报告')}
      extra={
        <>
          {openHistory && <TextLink size="detail" label={t('全部记录')} onPress={openHistory} />}
          {score && <ScoreBadge {...score} />}
        </>
      }
    >
      {latest ? (
        <>
          <MayOpen
            onPress={door('/ai-inquiry', { reportId: latest.reportId })}
            style={[styles.latest, { backgroundColor: palette.primaryLight }]}
          >
            <View style={[styles.index, { backgroundColor: palette.card }]}>
              <Text size="title" weight="700" tone="primaryDeep" style={styles.number}>
                {latest.lifeIndex}
              </Text>
              <Text size="mark" tone="sub">
                {t('生命指数')}
              </Text>
            </View>
            <View style={styles.fill}>
              <Text weight="700">{t('生命状态分析报告')}</Text>
              <Text size="note" tone="sub">
                {[latest.date, t(latest.level)].filter(Boolean).join(' · ')}
              </Text>
              <Text size="detail">{t('辨证结论：') + t(latest.text)}</Text>
            </View>
          </MayOpen>
          <View style={styles.records}>
            {records.slice(0, MOST_RECORDS).map(({ reportId, date, text, lifeIndex, level }) => (
              <MayOpen
                key={reportId}
                onPress={door('/ai-inquiry', { reportId })}
                style={[styles.record, { borderColor: palette.border }]}
              >
                <Text size="note" weight="600" tone="primaryDeep">
                  {dayInList(parseDate(date.slice(0, 10)))}
                </Text>
                <Text size="note" numberOfLines={1}>
                  {t(text)}
                </Text>
                <Text size="mark" tone="sub">
                  {`${tpl(t, '{n}分', { n: lifeIndex })} · ${t(level || '已生成')}`}
                </Text>
              </MayOpen>
            ))}
          </View>
        </>
      ) : (
        <View style={styles.none}>
          <Text weight="600">{t('暂无生命状态分析报告')}</Text>
          {openNew && (
            <>
              <Text size="detail" tone="sub" style={styles.centred}>
                {t('完成一次 AI 探询辨证后，报告将自动归档到这里')}
              </Text>
              <Button kind="quiet" label={t('去探询')} onPress={openNew} />
            </>
          )}
        </View>
      )}
    </DoorCard>
  );
}

/**
 * The index has a least size of 66 and a radius of 33, which makes it a circle until larger text
 * stretches it. In fill, flex 1 gives the report's words the remaining width, so that they wrap
 * beside it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, gap: 1 },
  centred: { textAlign: 'center' },
  latest: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 12, borderRadius: 16 },
  index: {
    minWidth: 66,
    minHeight: 66,
    padding: 4,
    borderRadius: 33,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { lineHeight: 25 },
  records: { flexDirection: 'row', gap: 8 },
  record: { flex: 1, minHeight: 64, padding: 9, borderRadius: 13, borderWidth: 1 },
  none: { alignItems: 'center', gap: 8, paddingVertical: 8 },
});
