import { deviceTimeZone } from '@/core/session/deviceTimeZone';
import { ambulanceNumber, emergencyNumbersIn } from '@/core/session/emergencyNumbers';
import { alarmIn } from '@/hearing/danger/alarmIn';
import { loadOpinion } from '@/hearing/danger/opinion';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { getMyProfileId } from '../feed/feedClient';
import { localWrite } from '../feed/localStore';
import { SAMPLE_MEMBER } from '../feed/sampleMembers';

import type { DmMessage } from './dmRecords';

/** Members of the community who are not people: what they answer is made, and stays, on this device. */
export const isSimulatedProfile = (profileId: string): boolean => profileId.startsWith(SAMPLE_MEMBER);

/** Stands wherever somebody might take one of them for a person. */
export const NO_PERSON = zh('自动回复，不是真人');

/** Nobody reads along: whoever may be in danger is told whom to call, and nobody is advised on their health. */
export function replyTo(text: string): string {
  const alarm = alarmIn(text);
  const ambulance = ambulanceNumber();
  const crisis = emergencyNumbersIn(deviceTimeZone())?.crisis;
  if (alarm?.isDespair && crisis) {
    return tpl(
      tg,
      '我是自动回复，帮不了你，但有人可以：请现在拨打 {crisis}，也告诉身边信得过的人。有生命危险时马上拨打 {ambulance}。',
      { crisis, ambulance },
    );
  }
  if (alarm) {
    return tpl(tg, '我是自动回复，帮不了你。如果这是急事，请马上拨打 {ambulance}，并叫身边的人过来。', {
      ambulance,
    });
  }
  return tg('收到啦。我是自动回复，不是真人；身体和养生的事，可以去问澄岚。');
}

/** What a simulated member answers at a moment; null when the peer is a person. */
export async function fetchSimulatedReply(
  peerId: string,
  sentText: string,
  createdAt: number,
): Promise<DmMessage | null> {
  if (!isSimulatedProfile(peerId)) return null;
  await loadOpinion();
  const reply: DmMessage = {
    id: `echo-${createdAt}`,
    senderId: peerId,
    receiverId: (await getMyProfileId()) ?? 'me',
    content: replyTo(sentText),
    msgType: 'text',
    mediaUrl: null,
    durationMs: null,
    fileName: null,
    fileSize: null,
    latitude: null,
    longitude: null,
    placeName: null,
    alert: null,
    read: true,
    createdAt,
  };
  // It is shown all the same.
  await localWrite(`dm.echo.${peerId}`, (list) => [...list, reply]).catch(() => {});
  return reply;
}
