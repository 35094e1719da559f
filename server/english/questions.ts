import { entryIn } from '@/almanac/entryIn';
import type { InquiryRecord } from '../inquiry/inquiryRecord';
import { inSentence } from '../inquiry/inSentence';
import type { nextQuestions } from '../inquiry/nextQuestions';
import { QUESTION_BANK } from '../inquiry/questionBank';

type Asked = {
  text: string;
  hint: string;
  /** In the order of the Chinese ones. A report quotes them, so each is clear by itself. */ options: readonly string[];
};

/** By topic. */
const ENGLISH: Readonly<Record<string, Asked | undefined>> = {
  complaint: {
    text: 'What would you most like to take care of these days?',
    hint: 'Choose what troubles you most. The rest comes later',
    options: [
      'Poor sleep',
      'Cold hands and feet',
      'An upset stomach',
      'Getting tired easily',
      'A stiff neck',
      'Stress',
      'Allergies of skin or nose',
      'Just staying well',
    ],
  },
  temperature: {
    text: 'Compared with people around you, do you mind cold or heat more?',
    hint: 'Think of air-conditioned rooms, or of a change of season',
    options: ['I feel the cold', 'Hot palms and soles', 'I mind the heat, often a bitter mouth', 'Neither'],
  },
  sleep: {
    text: 'How have you slept these two weeks?',
    hint: 'As on most nights',
    options: [
      'I sleep well',
      'Light sleep, many dreams',
      'I wake early and tired',
      'Too little, sleepy by day',
    ],
  },
  energy: {
    text: 'How is your energy in the afternoon?',
    hint: 'Between working days and days off',
    options: ['Plenty of energy', 'Worn out', 'Heavy and slow', 'Awake but restless'],
  },
  sweat: {
    text: 'How do you usually sweat?',
    hint: 'Leave out exercise and hot days',
    options: ['Sweating even at rest', 'Sweating at night', 'Sticky sweat, oily skin', 'As one should'],
  },
  mouth: {
    text: 'How does your mouth feel when you wake up?',
    hint: 'Before brushing your teeth',
    options: ['A dry mouth, thirst', 'A bitter mouth', 'A sticky mouth, phlegm', 'Fresh'],
  },
  drinks: {
    text: 'How does your stomach take cold drinks?',
    hint: 'Ice water, or fruit straight from the fridge',
    options: ['Badly, I like warm drinks', 'Loose stools', 'Very well, they ease a dry mouth', 'As usual'],
  },
  stool: {
    text: 'How are your stools usually?',
    hint: 'This only tells how you digest',
    options: ['Regular', 'Hard, dry stools', 'Soft, loose stools', 'Sticky stools'],
  },
  mood: {
    text: 'What do you do when things go wrong?',
    hint: 'Choose what comes to mind first',
    options: [
      'A tight chest and sighs',
      'I get angry',
      'I feel low and go quiet',
      'I talk about it, and it is over',
    ],
  },
  pain: {
    text: 'Does anything hurt often?',
    hint: 'Neck, back, head or stomach',
    options: [
      'Stabbing, always in one place',
      'Sore, better with rubbing',
      'A bloated, tight chest',
      'Nothing does',
    ],
  },
  allergy: {
    text: 'How do nose and skin take a change of season?',
    hint: 'Pollen, dust and cold air may all play a part',
    options: ['Sneezing, an itchy nose', 'Itchy skin', 'Allergic to food or medicine', 'Well'],
  },
  skin: {
    text: 'What is the skin of your face like?',
    hint: 'Two hours after washing',
    options: [
      'Oily, with spots',
      'Dry, and the throat too',
      'Dark patches, dark lips',
      'Neither oily nor dry',
    ],
  },
  cold: {
    text: 'How often do you catch a cold in a year?',
    hint: 'Tell me too if speaking tires you',
    options: ['Easily, and short of breath', 'Now and then', 'Seldom, but a heavy head', 'Hardly ever'],
  },
  cycle: {
    text: 'What do you notice most around your period?',
    hint: 'You need not answer this',
    options: ['Low spirits before it', 'A cold belly', 'Stabbing pain and clots', 'Nothing, or it has ended'],
  },
};

type Reply = ReturnType<typeof nextQuestions>;

/** A round for those who read no Chinese. */
export const askedInEnglish = (reply: Reply, round: number): Reply => ({
  ...reply,
  questions: reply.questions.map((question) => ({ ...question, ...entryIn(ENGLISH, question.id) })),
  roundSummary:
    round > 1
      ? 'A first picture is there. The next questions make sure of it.'
      : 'First, how you are in general.',
});

/** What was chosen of an English question, as the rules know it. Words of one's own stay. */
export function answerInChinese(answer: InquiryRecord['answers'][number]): InquiryRecord['answers'][number] {
  const question = QUESTION_BANK.find(({ id }) => entryIn(ENGLISH, id)?.text === answer.q);
  const chosen = question && ENGLISH[question.id]!.options.indexOf(answer.a);
  const option = question?.options[chosen ?? -1];
  return question && option ? { q: question.text, a: option } : answer;
}

/** Every choice as a report quotes it, with its English. */
export const QUOTED_ANSWERS: Readonly<Record<string, string>> = Object.fromEntries(
  QUESTION_BANK.flatMap(({ id, options }) =>
    options.map((option, index) => [inSentence(option), ENGLISH[id]!.options[index]]),
  ),
);
