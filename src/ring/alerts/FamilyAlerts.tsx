import { Fragment, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { callOrTell } from '@/calls/peer/callOrTell';
import { useStaysOnTop } from '@/core/dialogs/urgentDialogs';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { presentAlertNotification } from '@/core/notices/barNotices';
import { isNoticeWanted } from '@/core/notices/wantedNotices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAnnounced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { useIsAppOpen } from '@/core/screen/presence/useIsAppOpen';
import { Text } from '@/core/screen/Text';
import { useResource } from '@/core/requests/useResource';
import { useAuth } from '@/core/session/AuthProvider';
import { bracketed } from '@/i18n/joined';
import { AT_WHEEL } from '@/core/theme/responsive';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';
import { useSaidInCar } from '@/core/voice/sayAloud';
import type { Translate } from '@/i18n/tpl';
import { fetchUnreadAlerts, markAlertsRead, type ReceivedAlert } from '@/social/messages/receivedAlerts';

import { AlertRequests } from './AlertRequests';
import { ALERT_SENDERS } from './alertSenders';
import { AlertWords } from './AlertWords';
import { isTestAlert, linesOfAlert } from './receivedWords';

const LOOK_EVERY_MS = 20_000;

/** Tells of a relative's health alert over whatever screen is open, until it has been read. */
export function FamilyAlerts() {
  const { user } = useAuth();
  return (
    user && (
      <Fragment key={user.id}>
        <AlertsOfOthers />
        <AlertRequests />
      </Fragment>
    )
  );
}

function AlertsOfOthers() {
  const { t } = useSettings();
  const { alerts, close } = useUnreadAlerts();
  // A test waits until all that is real has been read, and never stands beside it.
  const first = alerts.find((one) => !isTestAlert(one)) ?? alerts[0];
  useStaysOnTop(alerts.length > 0);
  const theirs = alerts.filter(
    (one) => one.senderId === first.senderId && isTestAlert(one) === isTestAlert(first),
  );
  return (
    <Dialog open={alerts.length > 0} label={headingOf(first, t)} onClose={() => close(theirs)}>
      {first && <AlertsOfOne alerts={theirs} onClose={() => close(theirs)} />}
    </Dialog>
  );
}

/** Looks for alerts as long as the app runs, and at once when the user comes back to it. */
function useUnreadAlerts() {
  const isAppOpen = useIsAppOpen();
  const [alerts, setAlerts] = useState<readonly ReceivedAlert[]>([]);
  const [told] = useState(() => new Set<string>());
  const [closed] = useState(() => new Set<string>());
  const { t } = useSettings();
  const linesOf = useLinesOfAlert();
  const notify = useEffectEvent(async (alert: ReceivedAlert) => {
    if (!(await isNoticeWanted('archive/familyActive'))) return;
    const said = [await nameOfSender(alert), ...linesOf(alert)].join('\n');
    await presentAlertNotification(headingOf(alert, t), said, { route: '/zoderer-notifications' });
  });

  useEffect(() => {
    let isOver = false;
    const look = async () => {
      const found = await fetchUnreadAlerts();
      if (isOver) return;
      // The service did not hear that they were read.
      const late = found.filter(({ id }) => closed.has(id));
      if (late.length) void markAlertsRead(late);
      const unread = found.filter(({ id }) => !closed.has(id));
      setAlerts(unread);
      const fresh = unread.find(({ id }) => !told.has(id));
      for (const { id } of unread) told.add(id);
      if (fresh) void notify(fresh);
    };
    // What could not be asked now is asked at the next look.
    const lookOnce = () => void look().catch(() => {});
    lookOnce();
    const looking = setInterval(lookOnce, LOOK_EVERY_MS);
    return () => {
      isOver = true;
      clearInterval(looking);
    };
  }, [isAppOpen, told, closed]);

  const close = (read: readonly ReceivedAlert[]) => {
    for (const { id } of read) closed.add(id);
    setAlerts((shown) => shown.filter(({ id }) => !closed.has(id)));
    void markAlertsRead(read);
  };
  return { alerts, close };
}

/** In the reader's words and units. */
function useLinesOfAlert() {
  const { t } = useSettings();
  const { asRead } = useReadersUnits();
  return (one: ReceivedAlert) => asRead(linesOfAlert(one, t), 'temperature');
}

function AlertsOfOne({ alerts, onClose }: { alerts: readonly ReceivedAlert[]; onClose: () => void }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { id: peerId, nickname } = alerts[0].from;
  const peerName = useResource(ALERT_SENDERS).data?.find(({ id }) => id === peerId)?.name || nickname;
  const linesOf = useLinesOfAlert();
  // Whoever only hears it is told at once that it is a test.
  const title = isTestAlert(alerts[0]) ? bracketed(t, peerName, t('测试预警')) : peerName;
  const said = [title, ...alerts.flatMap(linesOf)].join('\n');
  useAnnounced(said, true);
  const isCritical = alerts.some(({ alert }) => alert?.level === 'critical' && !alert.isTest);
  useSaidInCar(isCritical ? [t('先靠边停车，打开双闪。'), said].join('\n') : said);

  const openChat = () => {
    onClose();
    router.push('/zoderer-chat', { peerId, peerName });
  };
  const call = () => {
    // There it is noted how the call came out.
    openChat();
    void callOrTell({ peerId, peerName, mode: 'audio' });
  };
  return (
    <>
      <ScrollView style={styles.alerts} contentContainerStyle={styles.list}>
        <AlertWords title={title}>
          <Text size="body" tone="sub" style={styles.centred}>
            {headingOf(alerts[0], t)}
          </Text>
        </AlertWords>
        {alerts.map((one) => (
          <Text key={one.id}>{linesOf(one).join('\n')}</Text>
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        <Button kind="danger" scale={AT_WHEEL} icon="call" label={t('语音通话')} onPress={call} />
        <Button
          kind="quiet"
          scale={AT_WHEEL}
          icon="chatbubble-ellipses"
          label={t('发私信')}
          onPress={openChat}
        />
        <Button kind="quiet" scale={AT_WHEEL} label={t('我已知悉')} onPress={onClose} />
      </View>
    </>
  );
}

/** As the family calls them, and never by a name that stands for anybody. */
async function nameOfSender({ from }: ReceivedAlert): Promise<string> {
  const senders = await ALERT_SENDERS.load().catch(() => []);
  return senders.find(({ id }) => id === from.id)?.name || from.nickname;
}

const headingOf = (told: ReceivedAlert | undefined, t: Translate) =>
  t(told && isTestAlert(told) ? '澄岚健康预警 · 测试' : '澄岚健康预警');

const styles = StyleSheet.create({
  alerts: { flexGrow: 0, flexShrink: 1 },
  list: { gap: 18 },
  centred: { textAlign: 'center' },
  buttons: { gap: 12 },
});
