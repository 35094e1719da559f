import { useEffect } from 'react';

import { VirozaCallProvider } from '@/calls/mirror/VirozaCallProvider';
import { VirozaOverlay } from '@/calls/mirror/VirozaOverlay';
import { RtcCallProvider } from '@/calls/peer/RtcCallProvider';
import { RtcCallOverlay } from '@/calls/peer/RtcCallOverlay';
import { AskLater } from '@/chat/conversation/AskLater';
import { VARIANT } from '@/core/config/variant';
import { endLeftFollowing } from '@/core/devices/whereabouts';
import { NotificationSync } from '@/core/notices/NotificationSync';
import { NotificationTapHandler } from '@/core/notices/NotificationTapHandler';
import { MiniPlayerBar } from '@/core/player/MiniPlayerBar';
import { pause } from '@/core/requests/pause';
import { AppUpdateGate } from '@/core/update/AppUpdateGate';
import { loadOpinion } from '@/hearing/danger/opinion';
import { ChildsGrants } from '@/authorization/children/ChildsGrants';
import { FamilyRequests } from '@/family/joining/FamilyRequests';
import { FamilyAlerts } from '@/ring/alerts/FamilyAlerts';
import { VitalAlertOverlay } from '@/ring/alerts/VitalAlertOverlay';
import { VitalAlertProvider } from '@/ring/alerts/VitalAlertProvider';
import { AskAboutClosed } from '@/records/settings/AskAboutClosed';
import { RingAutoConnect } from '@/ring/link/RingAutoConnect';
import { RingOwner } from '@/ring/link/RingOwner';
import { SendKeptRows } from '@/social/feed/SendKeptRows';
import { ShareHost } from '@/social/sharing/ShareHost';

import { AskAhead } from './AskAhead';
import { ReminderOwner } from './ReminderOwner';

/**
 * What runs beside the screens, whichever is open, and comes after the first picture. A part keeps its state
 * in a store of its own, which screens read without it.
 */
export function BackgroundParts() {
  useEffect(() => void learnDanger(), []);
  return (
    <VitalAlertProvider>
      {VARIANT !== 'viroza' && <OfPhoneApp />}
      <OfEveryEdition />
    </VitalAlertProvider>
  );
}

const AGAIN_AFTER_MS = 3000;

async function learnDanger(): Promise<void> {
  try {
    await loadOpinion();
  } catch {
    // A browser fetches it, and may have no network for a moment.
    await pause(AGAIN_AFTER_MS);
    return learnDanger();
  }
}

const OfEveryEdition = () => (
  <>
    <ShareHost />
    <AppUpdateGate />
    <RtcCallProvider />
    <VirozaCallProvider />
  </>
);

/** A store's mirror shows no one person's notices, and holds no one person's ring. */
function OfPhoneApp() {
  useEffect(() => void endLeftFollowing(), []);
  return (
    <>
      <AskAhead />
      <NotificationSync />
      <NotificationTapHandler />
      <RingOwner />
      <RingAutoConnect />
      <VitalAlertOverlay />
      <FamilyAlerts />
      <FamilyRequests />
      <ChildsGrants />
      <AskAboutClosed />
      <AskLater />
      <ReminderOwner />
      <MiniPlayerBar />
      <SendKeptRows />
      <VirozaOverlay />
      <RtcCallOverlay />
    </>
  );
}
