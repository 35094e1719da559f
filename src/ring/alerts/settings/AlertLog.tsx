import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { hexToRgba } from '@/core/theme/skins';
import { levelWord } from '@/core/vitals/alertWords';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';
import { momentInList } from '@/i18n/dayInFigures';
import { zh } from '@/i18n/zh';

import type { VitalAlertEntry } from '../alertStore';
import { useReachText } from '../seenAlerts';
import { useVitalAlert } from '../vitalAlerts';

/** Stands above the alerts that there have been. */
export function AlertLogHead({ isEmpty }: { isEmpty: boolean }) {
  const { t } = useSettings();
  const { enabled, sendTest } = useVitalAlert();
  return (
    <Group title={t('预警记录')}>
      <View style={styles.head}>
        <Button
          kind="quiet"
          icon="flash-outline"
          label={t('发送测试预警')}
          disabled={!enabled}
          onPress={sendTest}
        />
        {isEmpty && (
          <Text size="detail" tone="sub" style={styles.centred}>
            {t('暂无预警记录')}
          </Text>
        )}
      </View>
    </Group>
  );
}

const SOURCES = {
  auto: zh('来自戒指自动采集'),
  measure: zh('来自实时测量'),
  test: zh('来自测试，并非真实读数'),
} satisfies Record<VitalAlertEntry['source'], string>;

/** One alert, and whom it has reached. */
export function AlertCard({ entry }: { entry: VitalAlertEntry }) {
  const { asRead } = useReadersUnits();
  const { palette, t } = useSettings();
  const { level, at, message, source, delivery } = entry;
  const reached = useReachText(entry);
  const color = level === 'critical' ? palette.danger : palette.warning;
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={styles.line}>
        <View style={[styles.tag, { backgroundColor: hexToRgba(color, 0.16) }]}>
          <Text size="note" weight="700" tone={level === 'critical' ? 'danger' : 'text'}>
            {levelWord(level, t)}
          </Text>
        </View>
        <Text size="note" tone="sub">
          {momentInList(at)}
        </Text>
        <View style={styles.reached}>
          {reached && (
            <Text size="note" tone="sub" style={styles.words}>
              {reached}
            </Text>
          )}
          {delivery.failed > 0 && <SendAgain entry={entry} />}
        </View>
      </View>
      <Text>{asRead(message, 'temperature')}</Text>
      <Text size="note" tone="sub">
        {t(SOURCES[source])}
      </Text>
    </View>
  );
}

function SendAgain({ entry }: { entry: VitalAlertEntry }) {
  const { t } = useSettings();
  const { sendToFamily } = useVitalAlert();
  const send = useWrite(() => sendToFamily(entry));
  return send.isBusy ? (
    <ActivityIndicator size="small" />
  ) : (
    <TextLink label={t('补发')} size="detail" onPress={send.run} />
  );
}

const styles = StyleSheet.create({
  head: { padding: 14, gap: 12 },
  centred: { textAlign: 'center' },
  card: { borderWidth: 1, borderRadius: 16, padding: 14, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 10 },
  tag: { borderRadius: 8, paddingHorizontal: 8, paddingVertical: 2 },
  words: { flexShrink: 1 },
  reached: { flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: 10 },
});
