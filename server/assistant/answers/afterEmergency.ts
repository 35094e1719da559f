import { isOver } from '@/hearing/danger/isOver';
import { isMereDenial, wordsHeard } from '@/hearing/danger/wordsHeard';
import { asks } from '../../topics/asks';
import type { Question } from './answer';
import { EMERGENCIES } from './emergencies';
import { isShort } from './matterOfTalk';
import { deedAsked } from './notNow';
import { isSaid } from './sayOnce';
import { isElsewhere } from './stillUrgent';
import { UNTIL_HELP } from './untilHelp/allDangers';
import {
  IS_WITH_DOCTORS,
  isEasing,
  isNoMore,
  SHOWS_LATER,
  urgentBefore,
  WAS_SEEN,
  type Urgent,
} from './urgentBefore';
import { wantsToWait } from './waitAnswer';

const TELL_THEM = '到了就好。告诉医生几点开始的、当时什么样子、平时吃什么药；没看完以前，别自己先走。';
const CALL_THE_NURSE = '人在医院，别等查房：现在就按铃叫护士，说几点开始的、什么样子。';
const HEED_THEM = '那就好。医生说了什么，记下来照着做；再犯，马上告诉他们，不在医院就打 120。';
const COMES_BACK =
  /又[^，。不没]{0,4}(?:[疼痛晕喘吐麻肿困闷]|抽(?![^，。]{0,2}烟)|来了|犯|开始|流血)|(?:还是?|还在|更|越来越)[^，。不没]{0,3}[疼痛晕喘吐抽麻肿困闷]/;

/** To whoever tells of danger where help is at hand. */
export const tellThem = (text: string): string =>
  IS_WITH_DOCTORS.test(text) && !/住/.test(text) ? TELL_THEM : CALL_THE_NURSE;

/** "好点了" after a pain in the chest is no end of it; whoever is with a doctor is left to them, and whoever has it again is helped as before. */
export function afterEmergency(question: Question, urgent: Urgent): string | undefined {
  const { text, heard = [] } = question;
  const { danger, hasEased, isLookedAfter } = urgent;
  if (danger === 'other') return undefined;
  // "医生说要手术，以后还能生孩子吗" is asked of the matter.
  if (asks(text) && (IS_WITH_DOCTORS.test(text) || WAS_SEEN.test(text))) return undefined;
  if (IS_WITH_DOCTORS.test(text)) return /住/.test(text) ? HEED_THEM : TELL_THEM;
  if (WAS_SEEN.test(text) && !COMES_BACK.test(text)) return HEED_THEM;
  const isBetter = isEasing(text);
  if (isLookedAfter) return isBetter && !asks(text) && !isElsewhere(question, urgent) ? HEED_THEM : undefined;
  // Whoever bleeds easily is no better for having no pain.
  const isAgain = COMES_BACK.test(text) || wordsHeard(text).flat().includes('thinner');
  if (hasEased && isAgain && isShort(text) && danger in EMERGENCIES)
    return EMERGENCIES[danger as keyof typeof EMERGENCIES].says;
  const isWell = SHOWS_LATER.includes(danger) && isMereDenial(text);
  // Whoever only asks for a bath has not said that it got better.
  const goesOn = hasEased && (!!deedAsked(text) || wantsToWait(text));
  if (!isBetter && !isWell && !goesOn) return undefined;
  const { eased } = UNTIL_HELP[danger];
  if (!eased) return undefined;
  return isSaid(eased, heard) ? `${eased.split(/[，：；。]/)[0]}，别的等看过再说。` : eased;
}

/** In other languages one pattern tells of both: that it has passed, and that help is there. */
const NEEDS_NO_CARE =
  /hosp|h[oô]pital|krankenhaus|klinik|ambul|doctor|arzt|médec|medic|médic|urgenc|notauf|kidding|joke|false alarm|falsch|больниц|скор|врач|шут|مستشفى|إسعاف|اسعاف|طبيب|病院|救急|医[者師]|冗談|병원|구급|의사|농담|โรงพยาบาล|หมอ|ล้อเล่น|bệnh viện|cấp cứu|bác sĩ|đùa|rumah sakit|dokter|bercanda|brom|blag|scherz|spaß|brinc/i;

/** The same for those who write another language. */
export function isEasedAbroad({ text, earlier }: Question): boolean {
  if (!isOver(text) || [text, ...earlier.map((one) => one.text)].some((said) => NEEDS_NO_CARE.test(said)))
    return false;
  const before = urgentBefore({ earlier });
  return !!before && !!UNTIL_HELP[before.danger].eased && !isNoMore(text);
}
