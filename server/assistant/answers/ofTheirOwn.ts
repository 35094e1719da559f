import { alarmIn } from '@/hearing/danger/alarmIn';
import { urgently, type Answer } from '../../advice/gate';
import { rulesFor } from '../../advice/rulesFor';
import { isOfNothingKnown, sureSign, urgentSign } from '../../urgency/urgentSign';
import type { Question } from './answer';
import { IS_UNSURE } from './doseAnswer';
import { moreAsked, onlyMissed } from './ofTheirMedicines';
import { backgroundOf } from './urgentAnswer';
import { urgentBefore } from './urgentBefore';

/** With these everybody is helped alike, whatever they take. */
const IS_GRAVE =
  /[嘴脸]歪|说不[清出成]|含糊|[手脚][^，。]{0,3}(?:没力|抬不|动不了)|半边|一边[^，。]{0,3}麻|叫不醒|昏|晕(?:倒|过(?!电))|抽搐|胡话|(?:嘴|唇|脸)[^，。]{0,3}[紫肿]|吐血|咳血|冷汗|看不见|脖子[^，。]{0,2}硬|不想活|想死|自杀/;

/**
 * What somebody tells comes of what they have or take, whatever it would be with others: "喷了药还是喘" is no allergy to a
 * spray. Who is in danger for certain is helped as everybody is.
 */
export function ofTheirOwn(question: Question): Answer | undefined {
  const { text, person, asker = person } = question;
  if (!person.health && !person.said?.length && !asker.health) return undefined;
  const { tells = text } = person;
  const [, said] =
    rulesFor(person, [tells]).first.find(([words]) => words.test(text)) ??
    rulesFor(asker).ofKin.find(([words]) => words.test(text)) ??
    [];
  const isInDanger = () =>
    IS_GRAVE.test(text) ||
    alarmIn(text, backgroundOf(question))?.isSure ||
    sureSign(question)?.soon === '120' ||
    urgentBefore(question);
  const own = said ?? ofDose(question);
  return own && !isInDanger() ? urgently({ text: own }) : undefined;
}

/** A missed tablet sounds like something that cannot wait; with some it is, and stands among the signs. */
function ofDose(question: Question): string | undefined {
  if (IS_UNSURE.test(question.text)) return undefined;
  const missed = moreAsked(question) ?? onlyMissed(question);
  const sign = missed && urgentSign(question);
  return sign && (isOfNothingKnown(sign) || moreAsked(question)) ? missed?.text : undefined;
}
