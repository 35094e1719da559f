import type { FiveElement } from '@/almanac/fiveElements';
import { isFit, type Unfit } from '@/core/unfit/unfitFor';
import type {
  WellnessAdviceCategory,
  WellnessAdviceData,
  WellnessAdviceItem,
} from '@/devices/advice/adviceRecords';

/** What goes with each element, for those who read no Chinese. */
const ELEMENTS: Record<
  FiveElement,
  {
    name: string;
    organs: string;
    task: string;
    mood: string;
    relations: string;
    dish: [name: string, materials: string, how: string];
    point: [name: string, where: string];
    move: string;
    sound: string;
    /** What the dish holds and the movement asks for, in the words by which it is known what is unfit. */
    holds: string;
    asks: string;
  }
> = {
  木: {
    name: 'Wood',
    organs: 'liver and gallbladder',
    task: 'keep things flowing: appetite, sleep and temper all follow',
    mood: 'Anger and things left unsaid tighten the flanks and the side of the head first.',
    relations:
      'Water feeds Wood: rested kidneys carry the liver. Metal restrains it: tired lungs make it stiff.',
    dish: [
      'Rose and Tangerine Peel Tea',
      'dried rose buds 6 g, tangerine peel 5 g',
      'Simmer the peel in 800 ml of water for 15 minutes, add the roses, cover for 5',
    ],
    point: ['Taichong (LR3)', 'on the back of the foot, where the first two toe bones meet'],
    move: 'Baduanjin: Drawing the Bow',
    sound: 'Xu',
    holds: '玫瑰、陈皮、茶',
    asks: '八段锦，左右开弓',
  },
  火: {
    name: 'Fire',
    organs: 'heart and small intestine',
    task: 'move the blood and house the mind',
    mood: 'Too much excitement scatters the mind; a quiet evening gathers it again.',
    relations:
      'Wood feeds Fire: an easy liver lightens the heart. Water restrains it: enough sleep keeps it cool.',
    dish: [
      'Lotus Seed and Lily Congee',
      'lotus seeds 20 g, lily bulb 15 g, rice 60 g',
      'Soak the seeds, then simmer everything in a liter of water for 40 minutes',
    ],
    point: ['Shenmen (HT7)', 'at the wrist crease, on the side of the little finger'],
    move: 'Baduanjin: Shaking the Head and Tail',
    sound: 'Ke',
    holds: '莲子、百合、粥',
    asks: '八段锦，摇头摆尾',
  },
  土: {
    name: 'Earth',
    organs: 'spleen and stomach',
    task: 'turn food into strength',
    mood: 'Worry knots the stomach: think it through once, then eat in peace.',
    relations: 'Fire feeds Earth: warmth helps digestion. Wood restrains it: an angry meal sits heavily.',
    dish: [
      'Yam and Millet Congee',
      'Chinese yam 80 g, millet 60 g',
      'Simmer in a liter of water for 30 minutes until thick',
    ],
    point: ['Zusanli (ST36)', 'four fingers below the outer dimple of the knee, one finger beside the shin'],
    move: 'Baduanjin: Raising One Arm',
    sound: 'Hu',
    holds: '山药、小米、粥',
    asks: '八段锦，单举',
  },
  金: {
    name: 'Metal',
    organs: 'lungs and large intestine',
    task: 'breathe, guard the skin and let go',
    mood: 'Grief shortens the breath; a long breath out loosens both.',
    relations:
      'Earth feeds Metal: a good meal carries the breath. Fire restrains it: late nights dry the lungs.',
    dish: [
      'Pear and White Fungus Soup',
      'one pear, white fungus 10 g',
      'Soak the fungus, simmer for an hour, add the pear for the last 20 minutes',
    ],
    point: ['Taiyuan (LU9)', 'at the wrist crease, below the thumb'],
    move: 'Baduanjin: Holding Up the Sky',
    sound: 'Si',
    holds: '雪梨、银耳',
    asks: '八段锦，托天',
  },
  水: {
    name: 'Water',
    organs: 'kidneys and bladder',
    task: 'store what you live on: bones, hearing and depth of sleep',
    mood: 'Fear draws strength downward; warmth and a steady routine bring it back.',
    relations:
      'Metal feeds Water: deep breaths reach the kidneys. Earth restrains it: heavy food weighs on it.',
    dish: [
      'Walnut and Black Bean Congee',
      'walnuts 20 g, black beans 30 g, rice 50 g',
      'Soak the beans overnight, then simmer everything for 50 minutes',
    ],
    point: ['Taixi (KI3)', 'between the inner ankle and the heel tendon'],
    move: 'Baduanjin: Hands to the Feet',
    sound: 'Chui',
    holds: '核桃、黑豆、粥',
    asks: '八段锦，攀足',
  },
};

type Practice = {
  name: string;
  effect: string;
  brief: string;
  time: string;
  minutes: number;
  how: readonly string[];
  materials?: string;
  taboo: string;
  /** What it holds or asks for, in the words by which the table of what is unfit knows it. */
  asks?: string;
};

type Known = (typeof ELEMENTS)[FiveElement];
type Categories = Record<WellnessAdviceCategory['category'], [string, Practice[]]>;

function practicesOf(element: FiveElement, { foods, strains }: Unfit): Categories {
  const { point, sound } = ELEMENTS[element];
  // The element's own, else the first of another one that this person can have.
  const fitting = (isFine: (one: Known) => boolean): Known =>
    [ELEMENTS[element], ...Object.values(ELEMENTS)].find(isFine) ?? ELEMENTS[element];
  const { dish, holds } = fitting((one) => isFit(one.holds, foods));
  const { move, asks } = fitting((one) => isFit(one.asks, strains));
  const practices = allPractices({ dish, holds, move, asks, point, sound });
  const isFine = (practice: Practice) => isFit(practice.asks ?? '', [...foods, ...strains]);
  return Object.fromEntries(
    Object.entries(practices).map(([key, [name, items]]) => {
      const fine = items.filter(isFine);
      return [key, [name, fine.length ? fine : [SEATED]]];
    }),
  ) as Categories;
}

/** For those who should do none of the others. */
const SEATED: Practice = {
  name: 'Loosen Up, Seated',
  effect: 'Ease',
  brief: 'Shoulders and hands, twice a day',
  time: '10:00',
  minutes: 5,
  how: [
    'Sit well, your back against the chair',
    'Roll your shoulders back ten times',
    'Open and close your hands ten times',
  ],
  taboo: 'Leave a sore side alone, and stop if you feel dizzy.',
};

function allPractices({
  dish,
  holds,
  move,
  asks,
  point,
  sound,
}: Omit<Known, 'name' | 'organs' | 'task' | 'mood' | 'relations'>): Categories {
  return {
    diet: [
      'Food',
      [
        {
          name: dish[0],
          effect: 'Nourishing',
          brief: 'Warm, in small portions, three times a week',
          time: '07:30',
          minutes: 30,
          how: [dish[2], 'Drink or eat it warm'],
          materials: dish[1],
          taboo:
            'Ask a doctor first during pregnancy or while taking blood thinners. Leave out what you are allergic to.',
          asks: holds,
        },
        {
          name: 'A Balanced Plate',
          effect: 'Digestion',
          brief: 'Vegetables first, rice last, and stop a little before you are full',
          time: 'Every meal',
          minutes: 20,
          how: ['Half the plate vegetables', 'A quarter protein', 'A quarter grains'],
          taboo: 'A diet that your doctor has set comes first.',
        },
      ],
    ],
    lifestyle: [
      'Daily Rhythm',
      [
        {
          name: 'Fixed Hours of Sleep',
          effect: 'Rest',
          brief: 'Asleep before 23:00, up at the same time every day',
          time: '21:30',
          minutes: 30,
          how: [
            'Dim the lights at half past nine',
            'Put the phone out of reach',
            'Get up at the same time at weekends',
          ],
          taboo: 'If you sleep badly for more than two weeks, see a doctor.',
        },
      ],
    ],
    emotion: [
      'Emotions',
      [
        {
          name: 'Three Written Lines',
          effect: 'Ease',
          brief: 'Ten minutes a day for what weighs on you',
          time: '18:00',
          minutes: 10,
          how: ['Write what happened', 'Write what you felt', 'Close the notebook'],
          taboo:
            'If you feel low for more than two weeks or think of harming yourself, tell someone and get help today.',
        },
      ],
    ],
    breath: [
      'Breathing',
      [
        {
          name: `The Healing Sound “${sound}”`,
          effect: 'Balance',
          brief: 'Six long breaths out, hardly audible',
          time: '07:00',
          minutes: 8,
          how: [
            'Stand with soft knees',
            'Breathe in through the nose',
            `Breathe out slowly on “${sound}”`,
            'Repeat six times',
          ],
          taboo: 'Stop if you feel dizzy. Do not hold your breath during pregnancy.',
          asks: '六字诀，站着',
        },
      ],
    ],
    meridian: [
      'Acupressure',
      [
        {
          name: `Press ${point[0]}`,
          effect: 'Flow',
          brief: 'Two minutes on each side',
          time: '10:00',
          minutes: 5,
          how: [`Find the point ${point[1]}`, 'Press in small circles until it aches pleasantly'],
          taboo: 'Not on broken skin, and not during pregnancy without asking your doctor.',
          asks: '按揉穴位',
        },
        {
          name: 'Warm Foot Bath',
          effect: 'Warmth',
          brief: 'Twelve minutes at 40 °C before bed',
          time: '21:00',
          minutes: 15,
          how: ['Fill the basin to above the ankles', 'Stop when your back feels warm', 'Dry your feet well'],
          materials: 'a basin, warm water',
          taboo: 'Not with diabetes, varicose veins or broken skin.',
          asks: '泡脚',
        },
      ],
    ],
    exercise: [
      'Movement',
      [
        {
          name: move,
          effect: 'Strength',
          brief: 'Eight slow repetitions a day',
          time: '06:30',
          minutes: 5,
          how: [
            'Stand with feet as wide as your shoulders',
            'Move as slowly as you breathe',
            'Rest when you are out of breath',
          ],
          taboo: 'Not with fever, dizziness or an aching joint.',
          asks,
        },
      ],
    ],
  };
}

export function adviceInEnglish(element: FiveElement, isFull: boolean, unfit: Unfit): WellnessAdviceData {
  const { name, organs, task, mood, relations } = ELEMENTS[element];
  const item = (categoryName: string, practice: Practice): WellnessAdviceItem => {
    const { how, materials = '', minutes } = practice;
    return {
      name: practice.name,
      taskType: categoryName,
      effectLabel: practice.effect,
      brief: practice.brief,
      practiceTime: practice.time,
      related: `The ${organs}`,
      taboo: practice.taboo,
      sections: isFull
        ? []
        : [
            { label: 'How', value: how.join('\n') },
            ...(materials ? [{ label: 'You need', value: materials }] : []),
          ],
      ...(isFull && { steps: how, materials, durationMin: minutes }),
    };
  };
  return {
    tcmAnalysis: {
      overview: `This goes with the ${organs}, which belong to ${name}. Their work is to ${task}.`,
      aspects: [
        { title: 'Feelings', summary: 'What stirs it', detail: mood },
        { title: 'The Five Elements', summary: 'What feeds and what restrains it', detail: relations },
      ],
    },
    categories: Object.entries(practicesOf(element, unfit)).map(([category, [categoryName, practices]]) => ({
      category: category as WellnessAdviceCategory['category'],
      categoryName,
      items: practices.map((practice) => item(categoryName, practice)),
    })),
  };
}
