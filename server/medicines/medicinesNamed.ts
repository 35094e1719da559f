import { ALLERGY_AND_BREATH } from './allergyAndBreath';
import { GOUT_BONES_AND_URINE } from './goutBonesAndUrine';
import { HEART_AND_BLOOD } from './heartAndBlood';
import { HERBS } from './herbs';
import { IMMUNE_AND_CANCER } from './immuneAndCancer';
import { INFECTIONS } from './infections';
import type { Medicine, Medicines } from './medicine';
import { NERVES } from './nerves';
import { OF_RARE_ILLNESSES } from './ofRareIllnesses';
import { PAIN_AND_COLD } from './painAndCold';
import { SKIN_EYES_AND_NOSE } from './skinEyesAndNose';
import { SLEEP_AND_MIND } from './sleepAndMind';
import { STOMACH } from './stomach';
import { SUGAR_AND_GLANDS } from './sugarAndGlands';
import { VITAMINS } from './vitamins';
import { WOMEN } from './women';

/** A medicine as somebody has named it. */
export type NamedMedicine = { called: string; names: readonly string[]; row: Medicine };

const ALL: Medicines = {
  ...HEART_AND_BLOOD,
  ...SUGAR_AND_GLANDS,
  ...GOUT_BONES_AND_URINE,
  ...PAIN_AND_COLD,
  ...ALLERGY_AND_BREATH,
  ...INFECTIONS,
  ...STOMACH,
  ...SKIN_EYES_AND_NOSE,
  ...VITAMINS,
  ...SLEEP_AND_MIND,
  ...NERVES,
  ...IMMUNE_AND_CANCER,
  ...WOMEN,
  ...HERBS,
  ...OF_RARE_ILLNESSES,
};

export const MEDICINES: readonly Omit<NamedMedicine, 'called'>[] = Object.entries(ALL).map(
  ([names, row]) => ({ names: names.split(' '), row }),
);

const BY_NAME = new Map(
  MEDICINES.flatMap((medicine) => medicine.names.map((name) => [name.toLowerCase(), medicine] as const)),
);

/** Short names of boxes stand inside ordinary words, too: "可定" in "可定期". */
const SHORT = 2;
const BEFORE =
  '(?<=^|[吃喝服用打抹涂滴喷含贴补的了着过是把和跟与、，。；！？\\s配加停忘漏片粒颗在买开换有对叫点种瓶盒支天敢想])';
const AFTER =
  '(?=$|[能可会要和跟与配加一两半几多少吃喝服用忘漏停的了是怎有对、，。；！？\\s吗呢行还也都每早晚饭空什哪啥副孕哺开怀过片胶颗伤治管属贵针药会汤粉茶昨今没])';

const escaped = (name: string) => name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
const NAMES = new RegExp(
  [...BY_NAME.keys()]
    .sort((one, other) => other.length - one.length)
    .map((name) => (name.length > SHORT ? escaped(name) : `${BEFORE}${escaped(name)}${AFTER}`))
    .join('|'),
  'gi',
);

const IS_SWALLOWED = /[吃服][^，。]?$/;

/** The medicines that a text names, each once; "吃特比萘芬" names the tablet and no cream. */
export function medicinesNamed(text: string): NamedMedicine[] {
  const named = [...text.matchAll(NAMES)].map(({ 0: called, index }) => {
    const name = called.toLowerCase();
    const tablet = IS_SWALLOWED.test(text.slice(0, index)) ? BY_NAME.get(`${name}片`) : undefined;
    return { called, ...(tablet ?? BY_NAME.get(name)!) };
  });
  return named.filter(({ row }, at) => named.findIndex((one) => one.row === row) === at);
}

/** What is left of a text without their names. */
export const withoutMedicines = (text: string): string => text.replace(NAMES, '＿');
