import { isAffirmed } from '@/hearing/unfit/isAffirmed';
import { unfitFor } from '@/hearing/unfit/unfitFor';
import type { NamedMedicine } from '../medicines/medicinesNamed';
import { CHEMOTHERAPY } from '../medicines/ofKinds';
import { partOn } from '../medicines/together';
import { GRAVE_ILLNESSES } from './graveIllnesses';
import type { Illness } from './illness';

export type GraveIllness = {
  name: string;
  row: Illness;
  /** What all else knows it by, as in `hearing/unfit`. */
  grounds: readonly string[];
};

const TABLE = Object.entries<Illness>(GRAVE_ILLNESSES).map(([names, row]) => {
  const [name] = names.split(' ');
  return { name, row, told: new RegExp(names.split(' ').join('|'), 'gi') };
});

/** The grave illnesses that somebody has told of. */
export const graveIllnessesIn = (told: string): GraveIllness[] =>
  TABLE.filter((one) => isAffirmed(told, one.told)).map(({ name, row }) => ({
    name,
    row,
    grounds: unfitFor({ words: [name] }).grounds,
  }));

const IS_CHEMOTHERAPY = new RegExp(CHEMOTHERAPY);

/** Archives name what somebody has had as if it happened, "脑卒中", and chemotherapy by its medicines. */
export const asLeft = (note: string): string =>
  (IS_CHEMOTHERAPY.test(note) && !note.includes('过敏') ? `${note}化疗` : note)
    .replace(/^(?:脑?中风|脑?卒中|脑梗[死塞]?|脑出血|脑溢血)$/, '中风后')
    .replace(/^(?:急性)?(?:心梗|心肌梗[死塞])$/, '心梗后');

type Field = 'heat' | 'travel' | 'move' | 'other';

/** What people want to do, with the words by which a row speaks of it. */
const WISHES: readonly (readonly [asked: RegExp, field: Field, named: RegExp])[] = [
  [/泡脚|足浴|烫脚/, 'heat', /泡脚|洗脚|脚麻|脚不泡/],
  [/热敷|热水袋|暖宝宝|电热毯|暖贴|热贴/, 'heat', /热敷|热水袋|温敷/],
  [/艾灸|艾条/, 'heat', /艾灸/],
  [/拔罐|刮痧/, 'heat', /拔罐|刮痧/],
  [/按摩|推拿|踩背|正骨|按揉/, 'heat', /按摩|重按|按揉|推拿|踩背|正骨/],
  [/针灸|扎针/, 'heat', /针灸|扎针/],
  [/桑拿|汗蒸|温泉|泡澡|热水澡/, 'heat', /桑拿|泡澡|热水(?!袋)|温泉|浴缸|泡[^，；]{0,3}[热烫]/],
  [/飞机/, 'travel', /飞/],
  [/西藏|高原|拉萨|青海|稻城/, 'travel', /高原|海拔|上高山/],
  [/开车|学车|驾照/, 'travel', /开车|驾照/],
  [/高铁|火车|动车/, 'travel', /长途|出门|随身/],
  [/旅游|旅行|出差|出远门|长途|海边|沙滩|露营|去[^，。；]{1,6}玩/, 'travel', /./],
  [
    /跑步|慢跑|马拉松|体育课|体测|军训|运动会|(?:\d{2,4}|[百千])米|[能可]以?跑|运动|锻炼|健身|爬[山楼]|游泳|瑜伽|举[重铁]|打球|篮球|羽毛球|骑车|跳舞|舞蹈|跳绳|篮球|足球|[游泳球操拳道滑]班|跆拳道|轮滑|滑冰|俯卧撑|仰卧|深蹲|提重|搬(?![进出过到去回])/,
    'move',
    /./,
  ],
  [/疫苗/, 'other', /疫苗/],
  [/拔牙|洗牙|补牙|看牙|种牙/, 'other', /拔牙|洗牙/],
  [/怀孕|备孕|要个?(?:孩子|宝宝|二胎)|生个?(?:孩子|宝宝|二胎)/, 'other', /孕(?!激素)|避孕/],
  [/胃镜|肠镜/, 'other', /胃镜|肠镜/],
  [/同房|性生活/, 'other', /同房|性生活|避孕/],
  [/(?:喝|沾)[^，。]{0,2}酒/, 'other', /酒/],
];

const WANTS_CHILD = /怀孕|备孕|(?:要|生)个?(?:孩子|宝宝|二胎)/;
const DENTIST = /拔牙|洗牙|补牙|看牙/;
const DEAD_VACCINE = /流感|肺炎|新冠/;
const SILENT = /^(?:没有专门|恢复后没有专门)/;
const ONE_PLACE = /^(?!没知觉|偏瘫).*(?:侧不|处不|部位不|肚子不|肚子和腰背不)/;
const ASK = /先问(?:医生)?(?=[；。]|$)/g;
/** "肾内科（透析室）" */
const doctorOf = ({ who }: Illness): string => who.split(/[（、]/)[0];
const listed = (parts: readonly string[]) => parts.join('；');

/** What the row says to just what somebody wants to do, or may stand instead of a no. */
export function saidOnWish(
  wish: string,
  { name, row }: GraveIllness,
  { isJudged = false }: { /** Somebody has already written of that effort. */ isJudged?: boolean } = {},
): string | undefined {
  const asked = WISHES.find(([words]) => words.test(wish));
  if (!asked || (isJudged && asked[1] === 'move')) return undefined;
  const [words, field, named] = asked;
  const fine = row.fine.split('；').find((one) => words.test(one));
  const parts = row[field].split('；').filter((one) => !SILENT.test(one));
  const [thing] = words.exec(wish)!;
  // What speaks of just that stands first.
  const said = parts
    .filter((one) => named.test(one))
    .toSorted((one, other) => Number(other.includes(thing)) - Number(one.includes(thing)));
  // Whoever flies is away from home.
  const heeded = said.length || !/飞/.test(wish) ? said : parts;
  if (!heeded.length && WANTS_CHILD.test(wish))
    return `有「${name}」，先问${doctorOf(row)}再怀：病要先稳住，有的药要提前几个月换。这之前先避孕，药别自己停。`;
  if (!heeded.length && DENTIST.test(wish))
    return `可以看牙，先告诉牙医有「${name}」、在吃什么药，药别自己停。`;
  if (!heeded.length) return fine && `有「${name}」的人可以${fine}。`;
  const isOnLive =
    DEAD_VACCINE.test(wish) && heeded.every((one) => /活疫苗/.test(one) && !/灭活|流感/.test(one));
  if (isOnLive) return `照「${name}」这一条：灭活的可以打，活的（像喷鼻的流感疫苗）先问${doctorOf(row)}。`;
  if (/疫苗/.test(wish) && heeded.every((one) => /^打/.test(one)))
    return `有「${name}」，该${listed(heeded)}。发着烧、病正犯着，就缓几天。`;
  const isOfAPlace = field === 'heat' && heeded.every((one) => ONE_PLACE.test(one));
  return `照「${name}」这一条：${listed(heeded).replace(ASK, `先问${doctorOf(row)}`)}。${isOfAPlace ? `别处先问${doctorOf(row)}。` : ''}`;
}

/** What the row says of a food by name, also where people forbid it wrongly. */
export function saidOnFood(food: string, { name, row }: GraveIllness): string | undefined {
  const part = row.eat.split('；').find((one) => one.includes(food));
  return part && `照「${name}」这一条：${part.replace('误忌：', '')}。`;
}

const ASKS_ALWAYS = /任何新药先问/;

/** For a cold, a fever or a pain. */
const EASES = /布洛芬类|感冒药|退烧/;

/** "吃氯吡格雷的不自己配奥美拉唑" holds of nobody else. */
const OF_TAKERS = /^吃([^：，；]+?)的(?:：|不|[^：；]{0,4}别)/;

/** What the row says of a medicine that somebody wants to take on their own, with what they take already. */
export function saidOnMedicine(
  medicine: NamedMedicine,
  { name, row }: GraveIllness,
  taken: readonly NamedMedicine[],
): string | undefined {
  const isTheirs = (field: string) => {
    const [, takers] = OF_TAKERS.exec(field) ?? [];
    return !takers || taken.some((one) => partOn(takers, one));
  };
  const fields = row.medicines.split('；').filter(isTheirs);
  if (!partOn(fields.join('；'), medicine) && !ASKS_ALWAYS.test(row.medicines)) return undefined;
  const instead = EASES.test(medicine.row.kind)
    ? row.fine.split('；').find((one) => one.startsWith('对乙酰氨基酚'))
    : undefined;
  return `有「${name}」，${medicine.called}先别自己用，问过${doctorOf(row)}再说。${instead ? `发烧、疼得难受，可以用${instead}。` : ''}`;
}

/** Warmth harms only whom the row says. */
export const isMild = (wish: string): boolean => /泡脚|足浴|热敷|暖宝宝|暖贴|洗澡|淋浴/.test(wish);

/** Where neither the row nor anything else speaks of it. */
export const sentToTheirDoctor = ({ name, row }: GraveIllness): string =>
  `有「${name}」，这件事先问${doctorOf(row)}。\n\n这些别等，马上去急诊：${row.now}。${row.today ? `这些今天就去看：${row.today}。` : ''}`;

const FEVER = /发[烧热]|低烧|高烧|体温/;

/** By what a complaint and the signs that can't wait are one matter. */
const COMPLAINTS: readonly RegExp[] = [
  /头[^，；]{0,2}[疼痛]/,
  /胸[^，；]{0,4}[疼痛闷]|胸、背/,
  /[腰背][^，；]{0,8}[疼痛]/,
  /(?:肚子|腹|胃)[^，；]{0,6}[疼痛]/,
  /(?:肚子|腹|胃)[^，；]{0,6}胀/,
  /吐(?!气)|恶心/,
  /拉肚子|拉稀|腹泻|吐泻|一天拉/,
  /便秘|没大便|拉不出|不排/,
  /喘|气短|气急|憋醒/,
  /肿/,
  /晕|眼前发黑/,
  /流血|出血|鼻血|便血/,
  /咳/,
  /没力|乏力/,
  /心慌|心跳/,
  /看不清/,
  /尿[^，；]{0,3}(?:少|不出|没)|没有?尿/,
  /犯困|嗜睡|糊涂/,
  /嗓子[疼痛]|喉咙[疼痛]/,
];

/** Whoever has a fever hears what is written for just them. */
export const saidOnFever = (told: string, { name, row }: GraveIllness): string | undefined =>
  FEVER.test(told) ? `有「${name}」，发烧这样办：${row.fever}。` : undefined;

/** What a complaint may mean for them, to be heard before what helps others. */
export function saidOnComplaint(told: string, { name, row }: GraveIllness): string {
  const words = COMPLAINTS.filter((one) => one.test(told));
  const [now, today] = [row.now, row.today ?? ''].map((signs) =>
    listed(signs.split('；').filter((sign) => words.some((one) => one.test(sign)))),
  );
  const sent = [now && `这样的马上去急诊：${now}。`, today && `这样的今天就去看：${today}。`].join('');
  return sent && `有「${name}」，${sent}不是这样、也没变重，再照下面做，一两天不好就去${doctorOf(row)}。`;
}

const WANTS_MEDICINE = /什么药|啥药|哪种药|止[疼痛]药|感冒药|退烧药|吃药/;

/** What stands behind a text that helps others with the same complaint. */
export function saidAfterwards(told: string, { name, row }: GraveIllness): string | undefined {
  if (WANTS_MEDICINE.test(told)) return `有「${name}」，这些别自己吃：${row.medicines}。`;
  return COMPLAINTS.some((one) => one.test(told))
    ? `有「${name}」，要吃药、贴膏药，先问${doctorOf(row)}。`
    : undefined;
}
