import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { daysInFull } from '@/i18n/dayInFigures';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';

import { lifeIndexTone, type InquiryHistoryRecord } from './inquiryHistory';

type InquiryRowProps = {
  record: InquiryHistoryRecord;
  isFirst: boolean;
  isLast: boolean;
  onPress: () => void;
};

/** One report on the line of time. */
export function InquiryRow({ record, isFirst, isLast, onPress }: InquiryRowProps) {
  const { t, palette } = useSettings();
  const faint = hexToRgba(palette.dim, 0.45);
  const { date, lifeIndex, syndromeMain, syndromeMinor, level, summary, constitution, findingsCount } =
    record;
  return (
    <View style={styles.row}>
      <View aria-hidden style={styles.time}>
        <View style={[styles.dot, { backgroundColor: isFirst ? palette.primary : faint }]} />
        {!isLast && <View style={[styles.line, { backgroundColor: faint }]} />}
      </View>
      <Touch
        onPress={onPress}
        style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
      >
        <View style={styles.head}>
          <Text size="detail" tone="sub" style={styles.grow}>
            {inReadersClock(daysInFull(date))}
          </Text>
          {lifeIndex !== undefined && (
            <Text size="display" weight="800" tone={lifeIndexTone(lifeIndex)}>
              {lifeIndex}
            </Text>
          )}
          <Text size="note" tone="sub">
            {t('生命指数')}
          </Text>
        </View>
        <View style={styles.tags}>
          <Tag text={t(syndromeMain)} color={palette.primaryDeep} ground={palette.primaryLight} />
          {!!syndromeMinor && (
            <Tag text={t(syndromeMinor)} color={palette.safe} ground={hexToRgba(palette.safe, 0.12)} />
          )}
          {!!level && (
            <Text size="note" tone="sub">
              {t(level)}
            </Text>
          )}
        </View>
        {!!summary && (
          <Text size="body" tone="sub" numberOfLines={2}>
            {t(summary)}
          </Text>
        )}
        <View style={styles.foot}>
          {constitution && (
            <>
              <Icon name="person-outline" size={13} tone="primaryDeep" />
              <Text size="detail" weight="600" tone="primaryDeep">
                {`${t(constitution.name)} · ${tpl(t, '{el}行', { el: t(constitution.element) })}`}
              </Text>
            </>
          )}
          <Text size="detail" tone="sub" style={styles.end}>
            {`${findingsCount ? `${tpl(t, '{n} 项发现', { n: findingsCount })} · ` : ''}${t('查看报告')} ›`}
          </Text>
        </View>
      </Touch>
    </View>
  );
}

const Tag = ({ text, color, ground }: { text: string; color: string; ground: string }) => (
  <View style={[styles.tag, { backgroundColor: ground }]}>
    <Text size="detail" weight="600" color={color}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  time: { width: 10, alignItems: 'center', paddingTop: 26 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  // It goes on to the dot of the next card.
  line: { position: 'absolute', top: 42, bottom: -20, width: 2, borderRadius: 1 },
  card: { flex: 1, gap: 10, padding: 16, marginBottom: 14, borderRadius: 20, borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  grow: { flex: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  tag: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 10 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
  end: { marginStart: 'auto' },
});
