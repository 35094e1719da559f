import type { FreeSlot } from '@/cultivation/cultivationSettings';

/** Something that its owner does not want in their plan: at all, or at certain times of the day. */
export type Unwanted = { isIn: (words: string) => boolean; slots: readonly FreeSlot[] };

/** What people refuse by its kind, and how the words of a task show it. */
const KINDS: readonly (readonly [said: string, inTask: RegExp])[] = [
  ['运动|锻炼|健身|练功|功法', /武术导引|走|跑|蹲|八段锦/],
  ['跑步|跑', /跑|快走/],
  ['散步|走路|慢走|快走', /走/],
  ['按摩|按穴|穴位|按揉', /外治调理|按|揉/],
  ['呼吸|吐纳|打坐|冥想', /呼吸吐纳|吸四/],
  ['泡脚|足浴', /泡脚/],
  ['穿搭|穿衣|衣服|配色', /今天这样穿/],
  ['八段锦', /八段锦/],
];
const KIND = KINDS.map(([said]) => said).join('|');

/** "晚上不做运动", "别安排跑步". */
const NOT_THAT = new RegExp(
  `(?:不(?:想|要|用|喜欢|爱|再|方便)?|别)(?:再|给我|安排|加|做|练|打|跳|去|学|来|有)*(?<thing>${KIND})`,
);
/** "把小米粥去掉", "去掉小米粥". */
const AWAY = '(?:去掉|去除|删掉|删了|删除|拿掉|取消|换掉|减掉|撤掉)';
const TAKEN_AWAY = new RegExp(
  `(?:把|将)?(?<before>\\p{Script=Han}{2,10}?)(?:都|全部?|也|先|给){0,3}${AWAY}|${AWAY}(?<after>\\p{Script=Han}{2,10})`,
  'u',
);

const PARTS_OF_DAY: readonly (readonly [RegExp, readonly FreeSlot[]])[] = [
  [/早上|早晨|清晨|上午|一早/, ['morning', 'forenoon']],
  [/中午|午间/, ['noon']],
  [/下午/, ['afternoon']],
  [/晚上|晚间|夜里|睡前|下班后?/, ['evening', 'night']],
];

function refusedThing(clause: string): string | undefined {
  const { before, after } = TAKEN_AWAY.exec(clause)?.groups ?? {};
  return NOT_THAT.exec(clause)?.groups?.thing ?? before ?? after;
}

const clausesIn = (said: string) => said.split(/[，。；！,.;!\n]/);

export const isRefusal = (clause: string): boolean => !!refusedThing(clause);

/** All that was refused and not wished for again since. */
export const unwantedIn = (asked: readonly string[]): Unwanted[] =>
  asked.flatMap((said, place) =>
    clausesIn(said).flatMap((clause) => {
      const thing = refusedThing(clause);
      const isWishedAgain = asked
        .slice(place + 1)
        .flatMap(clausesIn)
        .some((later) => thing && later.includes(thing) && !isRefusal(later));
      if (!thing || isWishedAgain) return [];
      const kind = KINDS.find(([words]) => new RegExp(`^(?:${words})$`).test(thing))?.[1];
      const slots = PARTS_OF_DAY.flatMap(([words, hours]) => (words.test(clause) ? hours : []));
      return [{ isIn: (words: string) => kind?.test(words) ?? words.includes(thing), slots }];
    }),
  );
