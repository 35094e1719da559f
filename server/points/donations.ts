import { randomUUID } from 'node:crypto';
import type { FubaoDonationObject } from '@/points/pointsApi';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { spend } from './pointsBook';

type DonationObject = Omit<FubaoDonationObject, 'key'> & { blessings: readonly string[] };

/** Points become a wish and a resolution here; no money moves, and the texts don't say that any would. */
const OBJECTS: Record<string, DonationObject> = {
  prayer: {
    name: '祈福',
    value: '把十分福气记在所念之人名下，愿其平安',
    cost: 10,
    blessings: [
      '愿所念之人，眠有安枕，食有甘味。',
      '心有所念，念有回响。愿平安常在。',
      '风雨有时，晴日更多。愿你们都好。',
    ],
  },
  lamp: {
    name: '点灯',
    value: '为夜里还醒着的人点一盏心灯',
    cost: 20,
    blessings: ['一灯照隅，万灯照国。愿今夜有人因你安睡。', '灯已点亮。愿你所到之处，都有光。'],
  },
  elders: {
    name: '敬老',
    value: '福气记给家中长辈，也提醒自己今天打个电话',
    cost: 30,
    blessings: ['老吾老，以及人之老。别忘了今天那通电话。', '愿长辈筋骨康健，笑口常开。'],
  },
  forest: {
    name: '护林',
    value: '福气记给草木，也提醒自己今天少用一张纸',
    cost: 30,
    blessings: ['草木有本心。愿你也如春山，日日有新绿。', '惜一张纸，护一寸林。山林记得你。'],
  },
  study: {
    name: '助学',
    value: '福气记给读书的孩子，也提醒自己今天读十页书',
    cost: 50,
    blessings: ['愿每个孩子都有书可读，有灯可伴。', '腹有诗书气自华。今天的十页，别忘了。'],
  },
};

const MOST_TIMES = 99;
const LONGEST_NOTE = 120;

type Donation = { objectKey: string; amount: number; note: string };

export const donationsOf = (own: OwnRecords) => own.many<Donation>('donations');

export const DONATION_OBJECTS: readonly FubaoDonationObject[] = Object.entries(OBJECTS).map(
  ([key, { name, value, cost }]) => ({ key, name, value, cost }),
);

export const donationSummary = (own: OwnRecords) => ({
  count: donationsOf(own).count(),
  amount: donationsOf(own)
    .list()
    .reduce((sum, { amount }) => sum + amount, 0),
});

type Gift = { objectKey: string; times?: number; note?: string; at?: number };

/** Takes the points, and gives a blessing in return. */
export function donate(own: OwnRecords, { objectKey, times = 1, note = '', at }: Gift): { blessing: string } {
  if (!Object.hasOwn(OBJECTS, objectKey)) return refuse(404, '没有这个布施对象');
  if (!Number.isInteger(times) || times < 1 || times > MOST_TIMES) refuse(400, '布施次数不正确');
  const { name, cost, blessings } = OBJECTS[objectKey];
  const [id, amount] = [randomUUID(), cost * times];
  spend(own, { amount, source: '布施', description: name, of: id, at });
  const given = donationsOf(own).count();
  donationsOf(own).put({ objectKey, amount, note: note.trim().slice(0, LONGEST_NOTE) }, { id, at });
  return { blessing: blessings[given % blessings.length] };
}
