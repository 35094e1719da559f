import { findTopic } from '../topics/findTopic';
import type { Area } from '../topics/topic';
import type { Answer, Question } from './answer';
import { emergencyIn } from './urgentAnswer';

type Subject = Area | 'child' | 'urgent' | 'other';

const ASKED: readonly (readonly [Subject, RegExp])[] = [
  ['urgent', /chest pain|can'?t breathe|suicid|kill myself|unconscious|stroke|bleeding|overdose|choking/i],
  ['child', /\b(child|kid|baby|toddler|son|daughter)\b/i],
  ['sleep', /sleep|insomnia|awake|tired|nap|dream|snor/i],
  ['food', /eat|food|diet|stomach|digest|breakfast|drink|tea|weight|constipat|diarrh/i],
  ['mood', /stress|anxi|sad|mood|angry|worr|lonely|depress/i],
  ['movement', /exercise|walk|run|stretch|yoga|tai ?chi|sitting/i],
  ['body', /pain|ache|cold|cough|fever|allerg|skin|head|back|neck|knee|period|pregnan/i],
];

const ANSWERS: Record<Subject, string> = {
  urgent:
    'This cannot wait for advice. Please call your local emergency number now (120 in China), sit or lie down, and do not stay alone. If you are thinking of hurting yourself, call 12356 in China or your local helpline, and tell someone near you.',
  child: [
    'With a child, look at three things first: are they alert, breathing easily, and drinking? If all three are fine, rest at home is usually enough for a day.',
    '- **Drink**: small sips, often; a wet nappy or a visit to the toilet every six hours.\n- **Sleep**: the same quiet half hour every evening, with no screen in it.\n- **Medicine**: one kind at a time, by weight, never two for the same thing.',
    'See a doctor today for a baby under three months with a fever, fast breathing, a stiff neck, or a child who is hard to wake.',
  ].join('\n\n'),
  sleep: [
    'If you are still awake after half an hour, you are probably not short of tiredness, only still at full speed. Tonight, do one thing: dim the lights and put the phone out of reach an hour before bed.',
    '- **Get up at the same time**, whatever the night was like.\n- **No coffee after two** in the afternoon.\n- **Breathe in for four, out for six**, ten times, lying down.',
    'If it happens three nights a week for a month, or you nod off while driving, please see a sleep clinic.',
  ].join('\n\n'),
  food: [
    'Start with less, not with more: for three days, leave a little room at every meal, eat it warm, and finish dinner three hours before bed.',
    '- **Half the plate vegetables**, a quarter protein, a quarter grains.\n- **Vegetables first**, rice or bread last.\n- **Walk for fifteen minutes** after eating.',
    'See a doctor for blood, black stools, weight loss without trying, or pain that wakes you at night.',
  ].join('\n\n'),
  mood: [
    'Before thinking it through, let the body know that it is safe: feet on the floor, and breathe out twice as long as you breathe in, for one minute.',
    '- **Write it down** in two lists: what I can do, and what is not mine to carry.\n- **Ten minutes of daylight** before noon.\n- **One message** to someone you trust.',
    'If it has lasted for two weeks, or life begins to feel pointless, please talk to a doctor. You do not have to carry this alone.',
  ].join('\n\n'),
  movement: [
    'Thirty minutes of brisk walking a day is already very good: fast enough to talk, too fast to sing. If that is too much, begin with ten.',
    '- **Tie it to a habit**: after lunch, off you go.\n- **Stand up every fifty minutes** for two.\n- **Never skip two days in a row.**',
    'Stop and get help at once for tightness in the chest, a numb arm or a dark field of view.',
  ].join('\n\n'),
  body: [
    'First note three things: since when, what makes it worse, and what comes with it. Warmth, rest and water help most everyday aches within a few days; keep moving gently rather than lying still.',
    '- **Warm it for fifteen minutes**, unless it is freshly sprained: then cool it.\n- **Sleep an hour more** for the next three nights.\n- **Painkillers**: one kind, with food, and not for longer than three days.',
    'See a doctor if it gets worse, comes with a fever, numbness or weight loss, or is not better in two weeks.',
  ].join('\n\n'),
  other:
    'I answer from texts that people have written, about sleep, food, mood, exercise and everyday aches. Tell me in a few words what troubles you. In Chinese I can say a good deal more, and look at your archive as well.',
};

/** Those who do not read Chinese get the heart of it in English. */
export function englishAnswer({ text, person }: Question): Answer {
  const asked = ASKED.find(([, words]) => words.test(text))?.[0];
  const inChinese = emergencyIn(text)
    ? 'urgent'
    : person.group === 'child'
      ? 'child'
      : findTopic(text, person.group)?.area;
  return { text: ANSWERS[asked ?? inChinese ?? 'other'] };
}
