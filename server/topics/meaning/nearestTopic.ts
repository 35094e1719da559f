import type { Guess } from '@/hearing/learning/guess';
import { askedAbout } from '../askedAbout';
import { asks } from '../asks';
import type { Place } from '../places';
import { kinNamed, type Group } from '../../person/person';
import { nameOf } from '../topic';
import { inWhole, likest, type Said } from './likest';
import { likeness, meaningOf, ofEachTopic } from './meaningOf';

/** How much each tells of what a question is about: its words, the likest that others ask, and what is written on it. */
const TELLS = { words: 0.5, asked: 5.5, written: 3.5, same: 4, complaint: 0.7 };
/** So much does weigh what is written on none of them. */
const NONE = 4.25;
/** From this likeness on somebody has asked the very same. */
const SAME = 0.98;
/** What is less likely by its words is not looked at. */
const MOST = 40;

type Known = { asked: readonly Said[]; written: Float32Array };

const known = ofEachTopic<Known>();
const asked = new Map<string, ReadonlyMap<string, readonly string[]>>();

const askedOn = ({ shelf, topic }: Place): readonly string[] => {
  const all = asked.get(shelf) ?? new Map(askedAbout(shelf).map(({ name, questions }) => [name, questions]));
  asked.set(shelf, all);
  return all.get(nameOf(topic)) ?? [];
};

const knownOf = (place: Place): Known =>
  known(place.topic, () => {
    const { topic } = place;
    return {
      asked: [...askedOn(place), ...topic.words.split(' ')].map(inWhole),
      written: meaningOf([topic.words, topic.says, ...Object.values(topic.replies ?? {})].join('，')),
    };
  });

/** Many words are heard of one matter alone by chance: among the likeliest those go first that mean the same. */
export function byMeaning(
  question: string,
  heard: readonly Guess<Place | undefined>[],
  group?: Group,
): Guess<Place | undefined>[] {
  const meaning = meaningOf(question);
  const likely = heard.filter(({ label }) => label).slice(0, MOST);
  // "膝盖疼" is a grown-up's, though a row for children has just that name.
  const isOfNobody = !group && !kinNamed(question);
  const isTold = !asks(question);
  const tells = likely.map(({ label, share }) => {
    const { asked, written } = knownOf(label!);
    const { likeness: like } = likest(asked, meaning)!;
    const isSame = like >= SAME && !(label!.group === 'child' && isOfNobody);
    return Math.exp(
      TELLS.words * Math.log(share) +
        TELLS.asked * like +
        TELLS.written * likeness(meaning, written) +
        (isSame ? TELLS.same : 0) +
        // Whoever asks nothing tells of what troubles them: "脸肿了，昨晚吃了火锅".
        (label!.isComplaint && isTold ? TELLS.complaint : 0),
    );
  });
  const nothing = Math.exp(NONE);
  const whole = tells.reduce((sum, one) => sum + one, nothing);
  return [
    ...likely.map(({ label }, at) => ({ label, share: tells[at] / whole })),
    { label: undefined, share: nothing / whole },
  ].sort((one, other) => other.share - one.share);
}
