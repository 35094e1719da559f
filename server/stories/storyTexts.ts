import type { FiveElement } from '@/almanac/fiveElements';
import { zh } from '@/i18n/zh';
import type { Form } from '../archive/officialPairs';
import type { Air, Panel } from './paintPanel';

/** What each kind of person says: on meeting, in doubt, when they give, and at the end. */
export const LINES: Record<Form, Record<'meet' | 'doubt' | 'give' | 'close', string>> = {
  君: {
    meet: '你来得正好，我正想找个人商量。',
    doubt: '这件事，总得有人先拿主意。',
    give: '路我来认，你只管看风景。',
    close: '以后的事，我们一起定。',
  },
  岳: {
    meet: '不急，先坐下，水快开了。',
    doubt: '让我再想想，想清楚了就不改。',
    give: '累了就靠一会儿，我不走。',
    close: '慢慢来，日子还长。',
  },
  风: {
    meet: '我也走错了路，真巧！',
    doubt: '要不……换一条路试试？',
    give: '我刚看见一样好东西，带你去。',
    close: '下次去哪儿，你来挑。',
  },
  雷: {
    meet: '你就是那个人吧？走，一起！',
    doubt: '站着不动才最累，先做了再说。',
    give: '东西给我拿，你走快点就行。',
    close: '说好了，明天还来！',
  },
  渊: {
    meet: '听见脚步声，就猜到是你。',
    doubt: '你不说，我也看得出来。',
    give: '我给你留了一盏灯。',
    close: '不用说话，这样就很好。',
  },
};

/** Where each element is at home. */
export const PLACES: Record<FiveElement, string> = {
  木: '竹林',
  火: '云霞台',
  土: '梯田',
  金: '雪山口',
  水: '海边',
};

type Line = keyof (typeof LINES)[Form];

type Scene = {
  /** With {a} and {b} for the two, {placeA} and {placeB} for where they are at home. */
  caption: string;
  /** Who speaks, and in what mood. */
  says: readonly ['a' | 'b', Line];
  framing: Panel['framing'];
  /** Whose land it is. */
  land: 'a' | 'b';
  air: Air;
  hasTable?: boolean;
};

type Theme = {
  label: string;
  subtitle: string;
  cover: Air;
  scenes: readonly [Scene, Scene, Scene, Scene];
  ending: string;
};

export const THEMES = {
  meet: {
    label: '初遇',
    subtitle: '有些人，一见就像旧识',
    cover: 'moon',
    scenes: [
      {
        caption: '{a}一个人走进{placeA}，心里装着没想完的事。',
        says: ['a', 'doubt'],
        framing: 'first',
        land: 'a',
        air: 'petals',
      },
      {
        caption: '转过一道弯，{b}正站在{placeB}前，像是等了很久。',
        says: ['b', 'meet'],
        framing: 'second',
        land: 'b',
        air: 'clear',
      },
      {
        caption: '两个人并排站着，谁也没有先走。',
        says: ['b', 'give'],
        framing: 'near',
        land: 'b',
        air: 'petals',
      },
      {
        caption: '月亮升起来，回去的路忽然变短了。',
        says: ['a', 'close'],
        framing: 'together',
        land: 'a',
        air: 'moon',
      },
    ],
    ending: '原来相遇，是两个人都多走了几步',
  },
  tea: {
    label: '煮一壶茶',
    subtitle: '水开之前，先把心事放下',
    cover: 'lanterns',
    scenes: [
      {
        caption: '傍晚起了凉意，{a}把小桌搬到了{placeA}边上。',
        says: ['a', 'meet'],
        framing: 'first',
        land: 'a',
        air: 'clear',
        hasTable: true,
      },
      {
        caption: '{b}从{placeB}带来一包新茶，一路揣在怀里。',
        says: ['b', 'give'],
        framing: 'second',
        land: 'b',
        air: 'petals',
      },
      {
        caption: '第一泡太浓，第二泡刚好。话也是这样。',
        says: ['a', 'doubt'],
        framing: 'near',
        land: 'a',
        air: 'lanterns',
        hasTable: true,
      },
      {
        caption: '茶淡了，灯还亮着，谁也不说该回去了。',
        says: ['b', 'close'],
        framing: 'together',
        land: 'b',
        air: 'lanterns',
        hasTable: true,
      },
    ],
    ending: '一壶茶的工夫，够认识一个人',
  },
  storm: {
    label: '风雨同行',
    subtitle: '雨不问谁带了伞',
    cover: 'rain',
    scenes: [
      {
        caption: '刚走出{placeA}，雨就来了，{a}停在半路。',
        says: ['a', 'doubt'],
        framing: 'first',
        land: 'a',
        air: 'rain',
      },
      {
        caption: '{b}从雨里走来，衣角已经湿透。',
        says: ['b', 'meet'],
        framing: 'second',
        land: 'b',
        air: 'rain',
      },
      {
        caption: '一个挡着风，一个看着路，步子慢慢合在了一起。',
        says: ['b', 'give'],
        framing: 'near',
        land: 'b',
        air: 'rain',
      },
      {
        caption: '雨停的时候，{placeA}比来时更亮。',
        says: ['a', 'close'],
        framing: 'together',
        land: 'a',
        air: 'petals',
      },
    ],
    ending: '晴天同路的人很多，雨里同路的，记得久',
  },
  quarrel: {
    label: '拌嘴与和好',
    subtitle: '越是熟的人，越要好好说话',
    cover: 'petals',
    scenes: [
      {
        caption: '为了走哪条路，{a}和{b}争了起来。',
        says: ['a', 'doubt'],
        framing: 'near',
        land: 'a',
        air: 'clear',
      },
      {
        caption: '{a}赌气先走，走出好远，才发现没人跟着。',
        says: ['a', 'doubt'],
        framing: 'first',
        land: 'a',
        air: 'snow',
      },
      {
        caption: '回头一看，{b}就在{placeB}那头，手里还拿着两人的行李。',
        says: ['b', 'give'],
        framing: 'second',
        land: 'b',
        air: 'snow',
      },
      {
        caption: '路最后怎么走的，谁也不记得了。',
        says: ['b', 'close'],
        framing: 'together',
        land: 'b',
        air: 'lanterns',
      },
    ],
    ending: '和好不必讲道理，走近一步就行',
  },
  seasons: {
    label: '一年四季',
    subtitle: '花开一次，雪落一次',
    cover: 'snow',
    scenes: [
      {
        caption: '春天，{placeA}开了花，{a}写信说：来看。',
        says: ['a', 'meet'],
        framing: 'first',
        land: 'a',
        air: 'petals',
      },
      {
        caption: '夏天多雨，{b}在{placeB}等雨停，也等人。',
        says: ['b', 'doubt'],
        framing: 'second',
        land: 'b',
        air: 'rain',
      },
      {
        caption: '秋夜凉得早，两个人合看一轮月亮。',
        says: ['b', 'give'],
        framing: 'near',
        land: 'b',
        air: 'moon',
      },
      {
        caption: '冬天落雪，炉火边多了一只杯子。',
        says: ['a', 'close'],
        framing: 'together',
        land: 'a',
        air: 'snow',
        hasTable: true,
      },
    ],
    ending: '四季都走过一遍，才算真的认识',
  },
} satisfies Record<string, Theme>;
export type ThemeName = keyof typeof THEMES;

/** What a wish can bring into a picture, by the words for it. */
const WISHES: readonly { said: RegExp; air: Air; words: string }[] = zh([
  { said: /雨|伞|\brain|umbrella/i, air: 'rain', words: '一场雨' },
  { said: /雪|冬|\bsnow|winter/i, air: 'snow', words: '一场雪' },
  { said: /灯|夜市|元宵|lantern/i, air: 'lanterns', words: '一串灯笼' },
  { said: /月|夜|星|\bmoon|\bnight|\bstar/i, air: 'moon', words: '一轮月亮' },
  { said: /花|春|树|flower|blossom|\bspring|\btree/i, air: 'petals', words: '满天落花' },
]);
export const wishIn = (note: string) => WISHES.find(({ said }) => said.test(note));

export const wantsTea = (note: string) => /茶|酒|饭|火锅|壶|\btea\b|\bwine|\bdinner/i.test(note);
