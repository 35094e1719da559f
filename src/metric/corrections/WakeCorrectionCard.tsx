import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { MetricPanel } from '../cards/MetricPanel';
import { correctWakeTime, METRIC } from '../metricApi';
import type { SleepQuality } from '../metricCard';
import { wakeMoment } from './wakeTime';

const REASON = '用户校正';
const NOT_SAVED = zh('保存失败，请重试');

type WakeCorrectionCardProps = {
  quality: SleepQuality;
  /** The day on which the night ended. */
  day: string;
};

export function WakeCorrectionCard({ quality, day }: WakeCorrectionCardProps) {
  const { t } = useSettings();
  const { wakeTime, wakeCorrected, wakeTimeUnreliable } = quality;
  const wokeAt = inReadersClock(wakeTime);
  /** Undefined while nobody corrects anything. */
  const [typed, setTyped] = useState<string>();
  const [isWrong, setIsWrong] = useState(false);
  const save = useWrite(
    async (wakeAt: string) => {
      await correctWakeTime({ date: day, wakeAt, reason: REASON });
      setTyped(undefined);
    },
    { stale: [METRIC], otherwise: NOT_SAVED },
  );
  const submit = () => {
    const wakeAt = wakeMoment(day, typed ?? '');
    setIsWrong(!wakeAt);
    if (wakeAt) void save.run(wakeAt);
  };
  const open = () => {
    const [, hour, minute] = /^(\d{1,2}):(\d{2})$/.exec(wakeTime) ?? [];
    setTyped(hour ? `${hour.padStart(2, '0')}:${minute}` : '');
  };
  const failure = isWrong
    ? t('请输入有效时间（HH:mm）')
    : save.failure && (save.failure === NOT_SAVED ? t(NOT_SAVED) : `${t('保存失败')}: ${t(save.failure)}`);

  return (
    <MetricPanel>
      <View style={styles.row}>
        <View style={styles.fill}>
          <Text size="detail" tone="sub">
            {t('醒来时刻')}
          </Text>
          <Text size="heading" weight="700">
            {wakeCorrected ? tpl(t, '{name}（{more}）', { name: wokeAt, more: t('已校正') }) : wokeAt}
          </Text>
        </View>
        <TextLink label={t('校正')} onPress={() => (typed === undefined ? open() : setTyped(undefined))} />
      </View>
      {wakeTimeUnreliable && (
        <Text size="detail" tone="sub">
          {t('戒指上报的醒来时刻不可靠（可能记录了同步时间），请以实际醒来时间校正。')}
        </Text>
      )}
      {typed !== undefined && (
        <View style={styles.row}>
          <View style={styles.fill}>
            <TextBox
              aria-label={t('醒来时刻')}
              placeholder="HH:mm"
              inputMode="text"
              maxLength={5}
              value={typed}
              isWrong={isWrong}
              onChangeText={(text) => setTyped(text.replace('：', ':'))}
              onSubmitEditing={submit}
            />
          </View>
          <Button label={save.isBusy ? t('保存中') : t('保存')} disabled={save.isBusy} onPress={submit} />
        </View>
      )}
      {!!failure && (
        <Announced size="detail" tone="danger">
          {failure}
        </Announced>
      )}
    </MetricPanel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
});
