import { alarmIn } from '@/hearing/danger/alarmIn';
import { wordsHeard } from '@/hearing/danger/wordsHeard';
import type { WordName } from '@/hearing/chinese/danger';
import { urgently, type Answer } from '../../advice/gate';
import type { Question } from './answer';
import { isAtWheel } from './drivingAnswer';
import { doubtAbroad, wordsAbroad } from './emergencyWords';

const UNFIT: readonly WordName[] = ['dizzy', 'sight', 'faints', 'confused', 'racing', 'twitches'];

const SLEEPY = new RegExp(
  [
    '(?<!(?:can.?t|cannot|not|to|trouble|you|i) )fall(?:ing)? asleep|almost fell asleep|nodd?(?:ed|ing) off|drows|(?:i.?m|i am|feel(?:ing)?|getting) (?:(?:so|very|too|really|quite) )?(?:sleepy|tired|exhausted)|keep my eyes open',
    'bin (?:so |sehr |zu |total )?müde|schläfrig|augen (?:fallen |fast )?zu|schlafe (?:gleich |fast |beinahe )?ein|eingenickt',
    "m['’]endors|sommeil(?!.{0,6}(?:qualité|mauvais))|somnol|yeux se ferment|(?:trop|très|si) fatigu",
    'durmiendo|mucho sueño|tengo sueño|se me cierran los ojos|muy cansad|com (?:muito )?sono|adormec|muito cansad',
    'засыпаю(?! плохо)|хочется спать|клонит в сон|глаза слипаются|очень устал',
    '眠い|眠く|眠たい|うとうと|졸려|졸립|졸음|눈이 감',
    'ง่วง|หลับใน|buồn ngủ|ngủ gật|ngantuk|mengantuk|tertidur|نعاس|نعسان|أنام وأنا',
  ].join('|'),
  'i',
);

/** Whoever drives and reads another language is told to stop before they hear how to sleep better at night. */
export async function wheelAbroad(question: Question, lang: string): Promise<Answer | undefined> {
  const { text } = question;
  if (!isAtWheel(question)) return undefined;
  if (alarmIn(text)?.kind === 'violence')
    return urgently({ text: await wordsAbroad('violence', question, lang) });
  const isUnfit = () => wordsHeard(text).some((words) => words.some((word) => UNFIT.includes(word)));
  return SLEEPY.test(text) || isUnfit() ? urgently({ text: doubtAbroad('atWheel', lang) }) : undefined;
}
