import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { hexToRgba } from '@/core/theme/skins';
import { momentInList } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';

import { ORGAN_COLORS } from './examinationWords';
import { WenDiagnosisApi, type ExaminationType, type WenDiagnosisResult } from './wenDiagnosisApi';
import { WEN_KINDS, WEN_RECORD_SECONDS } from './wenKinds';

const HISTORY_LENGTH = 5;

type WenIntroProps = { type: ExaminationType; onStart: () => unknown; onAnswersOnly: () => void };

/** What comes, and what came before. Records that cannot be loaded are left out: nobody needs them to begin. */
export function WenIntro({ type, onStart, onAnswersOnly }: WenIntroProps) {
  const { palette, t } = useSettings();
  const { data: latest } = useResource(WenDiagnosisApi.latest(type));
  const { data: history = [] } = useResource(WenDiagnosisApi.history(type, HISTORY_LENGTH));
  const { sub, icon, startIcon, about } = WEN_KINDS[type];
  return (
    <>
      <Pane>
        <View style={styles.head}>
          <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
            <Icon name={icon} size={24} tone="primaryDeep" />
          </View>
          <Text role="heading" size="heading" weight="700" style={styles.fill}>
            {tpl(t, '中医闻诊 · {sub}', { sub: t(sub) })}
          </Text>
        </View>
        <Text size="body" tone="sub">
          {tpl(t, about, { sec: WEN_RECORD_SECONDS })}
        </Text>
        {latest && (
          <View style={styles.latest}>
            <Icon name="time-outline" size={15} tone="primaryDeep" />
            <Text size="detail" tone="primaryDeep" style={styles.fill}>
              {tpl(t, '上次：{zf}系 · {score}分 · {time}', {
                zf: t(latest.dominantZangfu),
                score: latest.healthScore,
                time: momentInList(latest.measuredAt),
              })}
            </Text>
          </View>
        )}
      </Pane>
      <Button icon={startIcon} label={t('开始测量')} onPress={onStart} />
      {type === 'voice' && <TextLink label={t('不便录音？直接进行状态问答')} onPress={onAnswersOnly} />}
      {history.length > 0 && (
        <Pane>
          <Text role="heading" weight="700">
            {t('历史记录')}
          </Text>
          {history.map((record) => (
            <HistoryRow key={record.id} record={record} />
          ))}
        </Pane>
      )}
    </>
  );
}

function HistoryRow({ record }: { record: WenDiagnosisResult }) {
  const { palette, t } = useSettings();
  const color = entryIn(ORGAN_COLORS, record.dominantZangfu) ?? palette.primary;
  return (
    <View style={styles.row}>
      <View style={[styles.badge, { backgroundColor: hexToRgba(color, 0.12) }]}>
        <Text size="heading" weight="700" numberOfLines={1} color={color}>
          {t(record.dominantZangfu)}
        </Text>
      </View>
      <View style={styles.fill}>
        <Text size="body" weight="600" numberOfLines={2}>
          {t(record.syndrome)}
        </Text>
        <Text size="note" tone="sub">
          {momentInList(record.measuredAt)}
        </Text>
      </View>
      <Text weight="700" tone="primaryDeep">
        {tpl(t, '{n}分', { n: record.healthScore })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: { width: 48, height: 48, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  latest: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    minWidth: 42,
    height: 42,
    paddingHorizontal: 6,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
