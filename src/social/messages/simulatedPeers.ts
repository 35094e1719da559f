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

type Rule = { words: readonly string[]; replies: readonly string[] };

/** The first rule that finds one of its words answers. None advises on anybody's health. */
const RULES: readonly Rule[] = [
  {
    words: ['八段锦', '拉伸', '动功', '练'],
    replies: zh([
      '八段锦我一般放在清晨练，两手托天理三焦那式最疏通。你练完是什么感觉？',
      '同练！我连着练了二十来天，早上肩背的僵感明显少了。',
    ]),
  },
  {
    words: ['睡', '眠', '作息', '熬夜'],
    replies: zh([
      '早睡最难的是前一小时，我把手机放到客厅充电，慢慢就调过来了。',
      '昨晚我也翻来覆去。你一般几点躺下？',
    ]),
  },
  {
    words: ['吃', '食', '汤', '茶', '饮'],
    replies: zh(['四神汤我常煮，就喜欢那股莲子香。你家常喝什么汤？', '说得我都饿了，今天也是在家吃的。']),
  },
  {
    words: ['艾灸', '灸', '艾'],
    replies: zh([
      '艾草的味道一闻就静下来了。合不合适灸，还是先问问澄岚或者医师。',
      '我就爱闻那股艾香。灸哪里、灸多久因人而异，我就不乱说了。',
    ]),
  },
  {
    words: ['静坐', '冥想', '打坐', '心'],
    replies: zh([
      '静坐我只求观息，不追求入定，念头来了就看着它走。',
      '我也在练静坐，最近发现坐完写字都稳当些。',
    ]),
  },
  {
    words: ['痛', '酸', '胀', '不舒服', '难受'],
    replies: zh([
      '这个还是要听身体的，持续不舒服建议找专业医师看看，别硬扛。',
      '听着就不好受。这个我说不准，去问问澄岚，或者找医师看看。',
    ]),
  },
  {
    words: ['你好', 'hi', 'hello', '在吗', '认识'],
    replies: zh([
      '在的，同气相求，有什么养生功课可以一起打卡。',
      '你好呀，我最近在跟练经络拍打，你要不要一起？',
    ]),
  },
];

const TO_ANYTHING = zh([
  '说到这个我也有同感，最近在试着把功课固定到早上，容易坚持。',
  '记下了，回头我也试试，有体会再来跟你交流。',
  '同修共勉，慢慢来，身体最吃「日日不辍」这一套。',
  '我今日也打卡了，一起把这件小事做久一点。',
]);

/** Nobody reads along: whoever may be in danger is told whom to call. */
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
  const replies =
    RULES.find(({ words }) => words.some((word) => text.includes(word)))?.replies ?? TO_ANYTHING;
  return tg(replies[Math.floor(Math.random() * replies.length)]);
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
