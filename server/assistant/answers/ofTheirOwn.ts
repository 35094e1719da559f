import { alarmIn } from '@/hearing/danger/alarmIn';
import { urgently, type Answer } from '../../advice/gate';
import { rulesFor } from '../../advice/rulesFor';
import type { Question } from './answer';
import { backgroundOf } from './urgentAnswer';
import { urgentBefore } from './urgentBefore';

/**
 * What somebody tells comes of what they have or take, whatever it would be with others: "喷了药还是喘" is no allergy to a
 * spray. Who is in danger for certain is helped as everybody is.
 */
export function ofTheirOwn(question: Question): Answer | undefined {
  const { text, person, asker = person } = question;
  if (!person.health && !person.said?.length && !asker.health) return undefined;
  const { tells = text } = person;
  const said =
    rulesFor(person, [tells]).first.find(([words]) => words.test(text)) ??
    rulesFor(asker).ofKin.find(([words]) => words.test(text));
  const isInDanger = () => alarmIn(text, backgroundOf(question))?.isSure || urgentBefore(question);
  return said && !isInDanger() ? urgently({ text: said[1] }) : undefined;
}
