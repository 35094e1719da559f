import type { Draft } from '../../advice/gate';
import { medicinesTaken } from '../../advice/notForThem';
import type { NamedMedicine } from '../../medicines/medicinesNamed';
import { saidOf, type MedicineMatter } from '../../medicines/saidOfMedicine';
import type { Question } from './answer';

type Matter = Extract<MedicineMatter, 'missed' | 'stop' | 'hours' | 'pregnant' | 'nursing' | 'driving'>;

/** "今天不想吃药了", "这药我不想再吃了", "是药三分毒，想停了" */
export const TIRED_OF_IT =
  /不(?:想|愿意?|打算)(?:再|继续|接着|天天|老|一直)*[吃服用打](?:这|那)?(?:个|些|种)?[^，。不]{0,3}[药针](?!膳|茶|酒)|[药针](?!膳)[^，。]{0,6}(?:不(?:想|愿意?)|懒得)(?:再|继续)*[吃服用打]|药[^。]{0,8}想(?:停|断)|想(?:停|断)[^，。]{0,2}药|不吃药了/;

/** Of these people ask without a name: "能怀孕吗", "今天的药忘吃了". */
const OF_ALL_TAKEN: readonly (readonly [Matter, RegExp])[] = [
  [
    'missed',
    /(?:药|针)[^，。]{0,6}(?:忘|漏)|(?:忘|漏)[^，。]{0,4}(?:药|针)|(?:药|针)[^，。]{0,3}(?:断|停)了[^，。]{0,4}[天周月]/,
  ],
  [
    'stop',
    new RegExp(
      `(?:能|可以|还用|要不要|是不是)[^，。]{0,5}(?:停(?![车电水课工产奶])|不用?吃|断(?!奶))[^，。]{0,3}[吗么？?]|是不是[^，。]{0,3}不用?吃了|${TIRED_OF_IT.source}`,
    ),
  ],
  [
    'hours',
    /药[^，。]{0,4}(?:饭[前后]|空腹|睡前|早上|晚上|什么时候|啥时候|几点)[^，。]{0,4}[吃服](?!了)|药[^，。]{0,3}[吃服][^，。]{0,3}(?:饭[前后]|早上|晚上)/,
  ],
  [
    'pregnant',
    /(?:能|可以|想|打算|准备)[^，。]{0,4}(?:怀孕|备孕|怀上|要孩子|要二胎|生孩子)|怀(?:孕|上)了?[^，。]{0,4}药/,
  ],
  ['nursing', /(?:能|可以|想)[^，。]{0,4}(?:喂奶|哺乳|喂母乳)/],
  ['driving', /(?:能|可以|想)[^，。]{0,3}开车/],
];
const MOST_TOLD = 3;

/** What may have come of a missed dose is more than that. */
const IS_ILL = /烧|僵|抽[了搐]|糊涂|叫不醒|胸口|喘|出血|黑便/;

/** Who won't take anything for a cold ends nothing that matters. */
const PASSES = /感冒|发烧|咳嗽|嗓子|牙疼/;

const BY_GRAVITY: readonly RegExp[] = [/^一天也|^不能停/, /^别|^(?!.*好了就停).*别自己停/];
const gravityOf = ({ row }: NamedMedicine): number => {
  const at = BY_GRAVITY.findIndex((words) => words.test(row.stop));
  return at < 0 ? BY_GRAVITY.length : at;
};

const BEHIND: Partial<Record<Matter, string>> = {
  stop: '哪里不舒服、嫌麻烦，告诉开药的医生，换不换、减不减由他定。',
  hours: '没说到的，照药盒上写的。',
};
const BEFORE_A_CHILD =
  '想要孩子，先约开药的医生：哪天停、换成哪种、停多久才能怀，由他定。这之前药别自己停，也先避孕。';

/** What they take speaks where it matters, the gravest first. */
export function ofTheirMedicines({ text, person }: Question): Draft | undefined {
  const matter = OF_ALL_TAKEN.find(([, words]) => words.test(text))?.[0];
  if (!matter || (matter === 'stop' && PASSES.test(text))) return undefined;
  if (matter === 'missed' && IS_ILL.test(text)) return undefined;
  const taken = medicinesTaken(person);
  const judgedBy = (verdict: string) =>
    taken.filter(({ row }) => row[matter as 'driving'].startsWith(verdict));
  const told = {
    missed: () => taken,
    stop: () => taken.toSorted((one, other) => gravityOf(one) - gravityOf(other)),
    hours: () => taken.filter((one) => saidOf('hours', one)),
    pregnant: () => {
      const minded = [...judgedBy('不能'), ...judgedBy('先问')];
      return minded.length ? minded : judgedBy('可以');
    },
    nursing: () => [...judgedBy('不能'), ...judgedBy('先问')],
    driving: () => [...judgedBy('不能'), ...judgedBy('看反应')],
  }
    [matter]()
    .slice(0, MOST_TOLD);
  if (!told.length) return undefined;
  const isPlanned = matter === 'pregnant' && person.group !== 'expecting' && judgedBy('不能').length > 0;
  // Nobody prescribed what may end at once.
  const isOver = matter === 'stop' && told.every((one) => gravityOf(one) === BY_GRAVITY.length);
  return {
    text: [
      ...told.map((one) => saidOf(matter, one)),
      isPlanned ? BEFORE_A_CHILD : isOver ? '' : BEHIND[matter],
    ]
      .filter(Boolean)
      .join(''),
    about: told.map(({ called }) => called).join('、'),
    isRefusal: true,
  };
}
