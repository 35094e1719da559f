import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { Further } from '@/core/screen/frame/Further';
import { LongList } from '@/core/screen/lists/LongList';
import { useIsSeen } from '@/core/screen/presence/useIsSeen';
import { Screen } from '@/core/screen/Screen';
import { Group, Row } from '@/core/screen/settingsKit';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { TELLS_FAMILY, TELLS_NOBODY_ELSE } from '../whoIsTold';
import { useWatchSeen } from '../seenAlerts';
import { useVitalAlert } from '../vitalAlerts';

import { AlertCard, AlertLogHead } from './AlertLog';
import { FamilyGroup } from './FamilyGroup';
import { SendersGroup } from './SendersGroup';
import { ThresholdGroup } from './ThresholdGroup';

/** What waits for a network is sent about twice a minute. */
const LOOK_EVERY_MS = 10_000;

/** When the user is warned of their own body, who else hears of it, and what has been told so far. */
export function VitalAlertScreen() {
  const { t } = useSettings();
  const { log, unreadCount, markRead, clearLog, settleDeliveries, checkNotify, readAgain } = useVitalAlert();
  const isSeen = useIsSeen();
  useWatchSeen(isSeen && log.some(({ delivery }) => delivery.sent > 0));
  useEffect(() => {
    if (isSeen && unreadCount) void markRead();
  }, [isSeen, unreadCount, markRead]);
  useEffect(() => {
    if (!isSeen) return;
    void checkNotify();
    void readAgain().then(settleDeliveries);
    const looks = setInterval(() => void settleDeliveries(), LOOK_EVERY_MS);
    return () => clearInterval(looks);
  }, [isSeen, checkNotify, settleDeliveries, readAgain]);

  return (
    <Screen>
      <PageHeader title={t('健康预警')} />
      <LongList
        data={log}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <View style={styles.entry}>
            <AlertCard entry={item} />
          </View>
        )}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <>
            <SwitchGroup />
            <ThresholdGroup />
            <Further>
              <FamilyGroup />
              <SendersGroup />
              <AlertLogHead isEmpty={!log.length} />
            </Further>
          </>
        }
        ListFooterComponent={
          <View style={styles.foot}>
            {log.length > 0 && (
              <TextLink label={t('清空记录')} tone="danger" onPress={() => void clearLog()} />
            )}
            <Text size="note" tone="sub" style={styles.note}>
              {t('预警结论由设备读数与阈值比较得出，仅供健康参考，不构成诊断；如感不适请及时就医')}
            </Text>
          </View>
        }
      />
    </Screen>
  );
}

function SwitchGroup() {
  const { t } = useSettings();
  const { enabled, setEnabled, isFamilyTold, notifyGranted, requestNotify } = useVitalAlert();
  const ask = async () => {
    // A system that was told no before does not ask again.
    if (!(await requestNotify())) tellToAllow(t('通知未开启'), t('请在系统设置中允许澄岚发送通知'));
  };
  return (
    <Group title={t('预警开关')}>
      <Row
        icon="pulse-outline"
        label={t('体征异常预警')}
        desc={t(isFamilyTold ? TELLS_FAMILY : TELLS_NOBODY_ELSE)}
        right={<Switch label={t('体征异常预警')} value={enabled} onChange={(on) => void setEnabled(on)} />}
      />
      <Row
        icon="notifications-outline"
        label={t('系统通知权限')}
        desc={t(notifyGranted ? '已授权，预警可显示在手机通知栏' : '未授权，预警仅在 App 内提示')}
        last
        right={
          notifyGranted ? (
            <Icon name="checkmark-circle" size={22} tone="safe" />
          ) : (
            <TextLink label={t('去授权')} onPress={() => void ask()} />
          )
        }
      />
    </Group>
  );
}

const styles = StyleSheet.create({
  entry: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingTop: 10,
  },
  foot: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    alignItems: 'center',
    gap: 18,
    padding: 24,
  },
  note: { textAlign: 'center' },
});
