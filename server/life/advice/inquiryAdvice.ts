import { POINTS_ARE_NOT_FOR } from '@/hearing/expecting/noPoints';
import { constitution25 } from '@/almanac/constitutions25';
import { FIVE_ELEMENTS } from '@/almanac/fiveElements';
import { isFit, type Unfit } from '@/hearing/unfit/unfitFor';
import type {
  TcmAspect,
  WellnessAdviceCategory,
  WellnessAdviceData,
  WellnessAdviceItem,
} from '@/devices/advice/adviceRecords';
import { CARE, usualCause, type Care } from '../../inquiry/care';
import type { Inquiry } from '../../archive/inquiries';
import { adviceFor } from './wellnessAdvice';

type Asked = {
  inquiry: Inquiry;
  unfit: Unfit;
  day: Date;
};

/** How the syndrome of an inquiry hangs together with the body, and what does it good, in six parts. */
export function inquiryAdvice({ inquiry, unfit, day }: Asked): WellnessAdviceData {
  const care = CARE[inquiry.constitution];
  const own = constitution25(inquiry.typeKey)?.element;
  const { element } = care;
  const { categories } = adviceFor({ element, person: { element: own, unfit }, day, isFull: false });
  const cause = usualCause(inquiry.constitution, { ofChild: unfit.grounds.includes('是孩子') });
  const first = firstItems(care, { unfit, cause });
  return {
    tcmAnalysis: {
      overview: `${inquiry.report.syndromeMain}：${care.reason}。${cause}`,
      aspects: aspectsOf(inquiry, care),
    },
    categories: categories.map((category) => {
      const item = first[category.category];
      return item
        ? { ...category, items: [{ ...item, taskType: category.categoryName }, ...category.items] }
        : category;
    }),
  };
}

function aspectsOf({ constitution, typeKey, report }: Inquiry, care: Care): TcmAspect[] {
  const { organ, viscera } = organsOf(care);
  const { yin, yang, state, advice } = report.yinYang;
  const type = constitution25(typeKey);
  return [
    {
      title: '脏腑关联',
      summary: `病位主要在${organ}`,
      detail: `${care.reason}。${organ}与${viscera}互为表里，${organ}一弱，${viscera}也跟着受累，所以调养要两头一起照看。`,
    },
    {
      title: '气血关联',
      summary: `阴 ${yin}% · 阳 ${yang}%，${state}`,
      detail: `${report.qi.note}${report.jing.note}${advice}`,
    },
    {
      title: '经络关联',
      summary: care.acupoint.map(({ name }) => name).join('、'),
      detail: `${care.acupoint.map(({ name, effect }) => `${name}${effect}`).join('；')}。每天按一遍，按到酸胀而不痛。`,
    },
    {
      title: '体质关联',
      summary: type ? `${constitution}，${type.element}形之人` : constitution,
      detail: type
        ? `这次的回答最接近${constitution}。你的五行气质是${type.name}，平时容易${type.tendency}；适合${type.nourish}。`
        : `这次的回答最接近${constitution}。${care.advice}`,
    },
  ];
}

function organsOf({ element }: Care) {
  const { organ } = FIVE_ELEMENTS[element];
  const viscera = { 肝: '胆', 心: '小肠', 脾: '胃', 肺: '大肠', 肾: '膀胱' }[organ];
  return { organ, viscera };
}

type FirstItems = Partial<Record<WellnessAdviceCategory['category'], Omit<WellnessAdviceItem, 'taskType'>>>;

/** What goes with this constitution alone stands before what goes with its element. */
function firstItems(care: Care, { unfit, cause }: { unfit: Unfit; cause: string }): FirstItems {
  const isEaten = (food: string) => isFit(food, unfit.foods);
  const dish = care.recipes.find(isEaten);
  const [, name, rhythm] = dish?.match(/^([^（]+)（(.+)）$/) ?? [undefined, dish, ''];
  const points = care.acupoint;
  return {
    ...(name && {
      diet: {
        name,
        effectLabel: '对证',
        brief: `${care.minor}的人可以常吃`,
        practiceTime: rhythm || '三餐',
        related: care.main,
        taboo: '正在服药、怀孕或有慢性病的人，先问过医师再吃。',
        sections: [
          {
            label: '做法',
            value: `常吃：${care.yi.filter(isEaten).join('、')}\n少吃：${care.ji.join('、')}`,
          },
        ],
      },
    }),
    lifestyle: {
      name: care.living[0],
      effectLabel: '对证',
      brief: cause,
      practiceTime: '每日',
      related: care.main,
      taboo: care.avoid.join('；'),
      sections: [{ label: '一起做', value: care.living.slice(1).join('\n') }],
    },
    ...(isFit('按揉穴位', unfit.strains) && {
      meridian: {
        name: `按揉${points.map((point) => point.name).join(' · ')}`,
        effectLabel: '对证',
        brief: points[0].effect,
        practiceTime: '睡前',
        related: care.main,
        taboo: POINTS_ARE_NOT_FOR,
        sections: [
          {
            label: '做法',
            value: points.map(({ name, effect, duration }) => `${name}：${duration}，${effect}`).join('\n'),
          },
        ],
      },
    }),
  };
}
