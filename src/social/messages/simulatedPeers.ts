import { getMyProfileId } from '../feed/feedClient';
import { localWrite } from '../feed/localStore';
import { SAMPLE_MEMBER } from '../feed/sampleMembers';

import type { DmMessage } from './dmRecords';

/** Members of the community who are not people: what they answer is made, and stays, on this device. */
export const isSimulatedProfile = (profileId: string): boolean => profileId.startsWith(SAMPLE_MEMBER);

type Rule = { words: readonly string[]; replies: readonly string[] };

/** The first rule that finds one of its words answers. */
const RULES: readonly Rule[] = [
  {
    words: ['八段锦', '拉伸', '动功', '练'],
    replies: [
      '八段锦我一般放在清晨练，两手托天理三焦那式最疏通。你练完是什么感觉？',
      '同练！我连着练了二十来天，早上肩背的僵感明显少了。',
    ],
  },
  {
    words: ['睡', '眠', '作息', '熬夜'],
    replies: [
      '早睡最难的是前一小时，我把手机放到客厅充电，慢慢就调过来了。',
      '子时前卧确实养阴，我也是坚持了小半个月才觉得白天不困。',
    ],
  },
  {
    words: ['吃', '食', '汤', '茶', '饮'],
    replies: [
      '四神汤我常煮，山药莲子芡实茯苓，脾胃弱的时候连喝三天就舒服些。',
      '生冷我基本戒了，换成温热的，肚子确实少闹脾气。',
    ],
  },
  {
    words: ['艾灸', '灸', '艾'],
    replies: [
      '灸后别吹风，我一般灸完再喝口温水，暖意留得更久。',
      '足三里和关元换着灸，一次十五分钟就够，不必贪多。',
    ],
  },
  {
    words: ['静坐', '冥想', '打坐', '心'],
    replies: ['静坐我只求观息，不追求入定，念头来了就看着它走。', '我也在练静坐，最近发现坐完写字都稳当些。'],
  },
  {
    words: ['痛', '酸', '胀', '不舒服', '难受'],
    replies: [
      '这个还是要听身体的，持续不舒服建议找专业医师看看，别硬扛。',
      '我以前也有类似的，后来调整作息加轻缓拉伸，慢慢缓解了。',
    ],
  },
  {
    words: ['你好', 'hi', 'hello', '在吗', '认识'],
    replies: ['在的，同气相求，有什么养生功课可以一起打卡。', '你好呀，我最近在跟练经络拍打，你要不要一起？'],
  },
];

const TO_ANYTHING = [
  '说到这个我也有同感，最近在试着把功课固定到早上，容易坚持。',
  '记下了，回头我也试试，有体会再来跟你交流。',
  '同修共勉，慢慢来，身体最吃「日日不辍」这一套。',
  '我今日也打卡了，一起把这件小事做久一点。',
];

export const repliesTo = (text: string): readonly string[] =>
  RULES.find(({ words }) => words.some((word) => text.includes(word)))?.replies ?? TO_ANYTHING;

/** What a simulated member answers at a moment; null when the peer is a person. */
export async function fetchSimulatedReply(
  peerId: string,
  sentText: string,
  createdAt: number,
): Promise<DmMessage | null> {
  if (!isSimulatedProfile(peerId)) return null;
  const replies = repliesTo(sentText);
  const reply: DmMessage = {
    id: `echo-${createdAt}`,
    senderId: peerId,
    receiverId: (await getMyProfileId()) ?? 'me',
    content: replies[Math.floor(Math.random() * replies.length)],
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
