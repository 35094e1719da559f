import { useEffect } from 'react';
import { create } from 'zustand';

import { showAlert } from '@/core/dialogs/showAlert';
import { useIsSomethingUrgent } from '@/core/dialogs/urgentDialogs';
import { kv } from '@/core/storage/kv';
import { tg } from '@/i18n/translate';

import { askToRingOnTime, ringsOnTime } from './systemNotices';

const WAS_OFFERED = '@chenglan/exact-alarms-offered/v1';

/** Whether the device holds reminders that it may let come late. */
const useMayBeLate = create(() => false);

/** After reminders were set. */
export const lookWhetherOnTime = async (): Promise<void> =>
  useMayBeLate.setState(!(await ringsOnTime().catch(() => true)), true);

/** The system leads to a page of its own, and the next look at the screen reads what was chosen there. */
export const beOnTime = () => void askToRingOnTime().catch(() => {});

/** Offers once on each device what lets its reminders ring on the minute. */
export function useOfferToRingOnTime(): void {
  const isSomethingUrgent = useIsSomethingUrgent();
  const mayOffer = useMayBeLate() && !isSomethingUrgent;
  useEffect(() => {
    if (mayOffer) void offerOnce();
  }, [mayOffer]);
}

async function offerOnce() {
  if (await kv.get(WAS_OFFERED)) return;
  await kv.set(WAS_OFFERED, '1');
  showAlert(
    tg('让提醒准时响起'),
    tg('吃药这样误不得的事要准时。请在系统的「闹钟和提醒」里允许澄岚，否则可能会晚响。'),
    [
      { text: tg('稍后'), style: 'cancel' },
      { text: tg('去设置'), onPress: beOnTime },
    ],
  );
}
