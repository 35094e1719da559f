import { guessBy } from '@/hearing/learning/guess';
import { tokensOf } from '@/hearing/learning/tokensOf';
import { remembered } from '@/hearing/remembered';
import { FOODS } from '../../advice/may/whatThingsAre';
import { KIN } from '../../person/kin';
import { headingsIn } from '../topics/askedAbout';
import { learnedFrom } from '../topics/learnAhead';
import { join } from 'node:path';
import { GROUPS } from './groups';
import type { Remark } from './remark';

const FOOD = Object.keys(FOODS)
  .flatMap((names) => names.split(' '))
  .filter(({ length }) => length > 1)
  .sort((one, other) => other.length - one.length)
  .join('|');

/** What is said of an arm is said of a knee, too: one letter stands for all of a kind. */
const KINDS_OF_WORDS: readonly (readonly [RegExp, string])[] = [
  [
    /[\u4e00-\u9fff]{1,3}(?:洛芬|他定|匹林|西林|霉素|沙星|地平|普利|沙坦|他汀|双胍|拉唑|西泮)|头孢|感冒灵|板蓝根|激素|退烧药|降压药|消炎药|安眠药|止[疼痛]药|药膏|膏药|中药|(?:胶囊|冲剂|颗粒|[片丸](?=[^\u4e00-\u9fff]|$))/g,
    'ρ',
  ],
  [new RegExp(KIN, 'g'), 'κ'],
  [new RegExp(FOOD, 'g'), 'φ'],
  [
    /高血压|糖尿病|[\u4e00-\u9fff]{1,2}(?:炎|癌|瘤|结石|息肉|结节|囊肿)|痛风|哮喘|贫血|甲减|甲亢|抑郁症?|感冒|湿疹|痔疮|颈椎病|腰突|中风|心梗/g,
    'ν',
  ],
  [
    /胳膊|手[腕指背心]?|脚[踝趾背后跟]?|腿|膝盖|脖子|肩膀?|后?背|腰|肚子|胃|头皮?|眼[睛皮]?|耳朵?|鼻子?|嘴[唇角巴]?|牙|舌头|嗓子|喉咙|胸口?|屁股|大腿|小腿|皮肤|脸/g,
    'σ',
  ],
  [/[疼痛痒酸胀麻肿]|难受|不舒服/g, 'π'],
  [/[\d.]+|[一二两三四五六七八九十百千半几]+(?=[个天周月年岁点次回趟斤片粒颗包杯碗块万千毫里度分小])/g, '0'],
];

/** How a sentence begins and ends tells whether it asks. */
const endsOf = (text: string): string[] => {
  const signs = text.replace(/[^\p{L}\p{N}]/gu, '');
  return [`^${signs.slice(0, 1)}`, `^${signs.slice(0, 2)}`, `${signs.slice(-1)}$`, `${signs.slice(-2)}$`];
};

const heardTokens = (text: string): string[] => {
  const ofAnything = KINDS_OF_WORDS.reduce((rest, [words, letter]) => rest.replace(words, letter), text);
  return [...new Set([...tokensOf(text), ...tokensOf(ofAnything), ...endsOf(ofAnything)])];
};

const learned = learnedFrom<string>(function* () {
  for (const group of Object.keys(GROUPS))
    for (const { name, questions } of headingsIn(join(import.meta.dirname, 'taught', `${group}.txt`)))
      for (const question of questions) yield [name, heardTokens(question)];
});

const REMARKS = Object.assign({}, ...Object.values(GROUPS)) as Readonly<Record<string, Remark>>;

/** From this share on a remark is mostly heard rightly. */
export const HEARD = 0.5;

type HeardAs = { name: string; remark: Remark; share: number };

/** As which remark a sentence sounds most. One answer asks that of the same sentence several times. */
export const heardAs = remembered(
  (text): HeardAs => {
    const [{ label, share }] = guessBy(learned(), heardTokens(text));
    return { name: label, remark: REMARKS[label], share };
  },
  { mostSigns: 20_000 },
);
