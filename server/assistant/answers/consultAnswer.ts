import { ELEMENTS, type FiveElement } from '@/almanac/fiveElements';
import { NINE_TYPES } from '@/almanac/nineTypes';
import type { Unfit } from '@/hearing/unfit/unfitFor';
import type { WellnessAdviceCategory } from '@/devices/advice/adviceRecords';
import { isZhLang } from '@/i18n/languageGroups';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { answerThrough, urgently, type Answer } from '../../advice/gate';
import { adviceAbroad } from '../../life/advice/adviceAbroad';
import { subjectElement } from '../../life/advice/subjectElement';
import { adviceFor } from '../../life/advice/wellnessAdvice';
import { languageOf, speakerOf, type Say } from '../../core/speaker';
import { ADVICE_IN_ENGLISH } from '../../english/advice';
import { CARE } from '../../inquiry/care';
import { isCycleMetric } from '../../metric/cycleMetrics';
import { metricTitled, PAGE_TITLES } from '../../metric/pageTitles';
import { unfitOf } from '../../person/person';
import { findTopic } from '../../topics/findTopic';
import type { CareKind, Topic } from '../../topics/topic';
import { adviceText, listOf } from './adviceText';
import type { Question } from './answer';
import { readingsAnswer } from './readingsAnswer';
import { wordsAbroad } from './emergencyWords';

/** How somebody would ask who has too much of an emotion. */
const ASKED_OF: Readonly<Record<string, string>> = {
  喜: '太兴奋了睡不着',
  怒: '容易发火怎么办',
  思: '想太多，脑子停不下来',
  悲: '总是难过想哭',
  忧: '总是担心',
  恐: '心里害怕，很紧张',
  惊: '心里害怕，很紧张',
};

const CARE_OF: Record<WellnessAdviceCategory['category'], CareKind> = {
  diet: 'diet',
  lifestyle: 'lifestyle',
  emotion: 'emotion',
  meridian: 'acupoint',
  exercise: 'exercise',
  breath: 'breath',
};
const OF_EACH = 2;

type Page = {
  /** "心率", "怒志". */
  title: string;
  /** How it stands, in the page's own words. */
  state: string;
  element: FiveElement;
  isEmpty: boolean;
  /** Nothing is wrong: whoever asks is told so, without the words for those who suffer. */
  isWell: boolean;
  topic?: Topic;
  /** What else the page has told, by its label. */
  told: (label: RegExp) => string;
};

/** A page's own data, and what is known of its subject. */
function readPage({ text, person: { constitution } }: Question, heard: (title: string) => string): Page {
  const [head, state = '', ...lines] = text.split('\n');
  const named = heard(head.split('·').at(-1)!.trim());
  const title = named.replace(/详情$/, '');
  const ofEmotion = ELEMENTS.find((element) => state.includes(`（${element}行）`));
  const own = constitution && CARE[constitution].element;
  // What stands before it are figures, such as how far from the ideal.
  const verdict = state.split('状态：').at(-1)!;
  const isEmpty = IS_EMPTY.test(state);
  const metric = metricTitled(named) ?? '';
  // A day of the cycle is neither good nor bad.
  const isWell = isEmpty || ((isCycleMetric(metric) || WELL.test(verdict)) && !UNWELL.test(verdict));
  return {
    title,
    isEmpty,
    isWell,
    state,
    element: ofEmotion ?? subjectElement('metric', metric) ?? own ?? '土',
    topic: isWell ? undefined : findTopic(ASKED_OF[title[0]] ?? title)?.topic,
    told: (label) => lines.find((line) => label.test(line))?.replace(/^[^：]+：/, '') ?? '',
  };
}

/** Nothing was measured: the page says nothing of its reader. */
const IS_EMPTY = /^[^：:]{1,20}[：:]\s*--/;

const WELL = /平和|正常|良好|平稳|安定|理想|well|normal|good|balanced|calm/i;
const UNWELL = /[偏过太]|不|异常|失衡|警|欠|low|high|not |un(?:well|balanced)/i;

const WHEN_TO_SEE_A_DOCTOR =
  '连着两周往坏的方向走，或身上真的不舒服，就带着这一页去看医生。胸口疼、喘不上气、说话不清，马上叫救护车。';

/** A page hands over its data and asks for four things: where it comes from, where it leads, what to do, what to heed. */
export async function consultAnswer(question: Question, lang: string): Promise<Answer> {
  const { person, now } = question;
  const reader = { header: () => lang };
  if (!isZhLang(lang)) await loadLanguage(languageOf(reader));
  const { say, heard } = speakerOf(reader, ADVICE_IN_ENGLISH);
  const page = readPage(question, (title) => heard(title, PAGE_TITLES) ?? title);
  const { title, state, element, isEmpty, isWell, topic, told } = page;
  const [causesOf, aheadOf] = isWell ? ['它从哪里来', '以后留意什么'] : ['根本原因', '不调整会怎样'];
  // A value that cannot wait is no subject for four questions.
  const reading = readingsAnswer({ text: `${title} ${state}`, person });
  if (reading?.isForAll) {
    return urgently(
      isZhLang(lang)
        ? reading
        : { text: await wordsAbroad('reading', { text: `${title} ${state}`, person }, lang) },
    );
  }
  const unfit = unfitOf(person);
  // Whoever is asked about has told nothing by what the page says.
  const asked = { text: title, person: { ...person, tells: '' } };

  if (!isZhLang(lang)) {
    return answerThrough(asked, {
      text: careAbroad({ state, element, unfit, say, titles: [causesOf, aheadOf] }),
    });
  }

  const own = person.constitution && CARE[person.constitution].element;
  const { tcmAnalysis, categories } = adviceFor({
    element,
    person: { element: own, unfit },
    day: now,
    isFull: true,
  });
  const verdict = isEmpty
    ? '还没有记录，我不替你猜；有了几天的数，再来问我。'
    : isWell
      ? '这样就好，照现在的样子过。'
      : (topic?.says ?? '');
  const aspect = (name: string) => tcmAnalysis.aspects.find((one) => one.title === name)?.detail ?? '';
  const causes = [told(/^(经典论述|中医关联速览|当前值分析)/), tcmAnalysis.overview, aspect('脏腑与经络')];
  const ahead = [told(/^表现特征/), aspect('情志的牵动'), aspect('五行的生克')];
  const care = categories.map(({ category, items }) => [
    CARE_OF[category],
    items.slice(0, OF_EACH).map(({ name, brief }) => `${name}：${brief}`),
  ]);
  return answerThrough(asked, {
    text: adviceText({
      opening: `「${title}」这一页我看过了。${state.replace(/[。；]?$/, '。')}${verdict}`,
      more: [
        `## ${causesOf}\n${listOf(causes.filter(Boolean))}`,
        `## ${aheadOf}\n${listOf(ahead.filter(Boolean))}`,
      ],
      care: Object.fromEntries(care),
      doctor: topic?.doctor ?? WHEN_TO_SEE_A_DOCTOR,
    }),
  });
}

type CareAbroad = {
  /** How it stands, in the reader's words. */
  state: string;
  element: FiveElement;
  unfit: Unfit;
  say: Say;
  titles: readonly [causes: string, ahead: string];
};

function careAbroad({ state, element, unfit, say, titles: [causesOf, aheadOf] }: CareAbroad): string {
  const { tcmAnalysis, categories } = adviceAbroad(element, { isFull: false, unfit, say });
  const [feelings, relations] = tcmAnalysis.aspects;
  return [
    state,
    `## ${say(causesOf)}\n${tcmAnalysis.overview}`,
    `## ${say(aheadOf)}\n${feelings.detail} ${relations.detail}`,
    `## ${say('六条调养的路')}`,
    ...categories.map(
      ({ categoryName, items }) =>
        `### ${categoryName}\n${items
          .slice(0, OF_EACH)
          .map(({ name, brief }) => `- **${name}**: ${brief}`)
          .join('\n')}`,
    ),
    `## ${say('什么时候该看医生')}\n${say(WHEN_TO_SEE_A_DOCTOR)}`,
  ].join('\n\n');
}

/** A store's report in another language is known by what it has found: its reader's constitution. */
export async function reportAbroad(question: Question, lang: string): Promise<Answer | undefined> {
  const { text, said, person } = question;
  const [, summary = '', ...others] = text.split('\n');
  if (said === undefined || !others.length) return undefined;
  const reader = { header: () => lang };
  await loadLanguage(languageOf(reader));
  const { say } = speakerOf(reader, ADVICE_IN_ENGLISH);
  const type = NINE_TYPES.find(
    (one) => text.includes(one) || text.toLowerCase().includes(say(one).toLowerCase()),
  );
  if (!type) return undefined;
  const { element } = CARE[type];
  const unfit = unfitOf(person);
  return answerThrough(
    { text: say(type), person: { ...person, tells: '' } },
    { text: careAbroad({ state: summary, element, unfit, say, titles: ['根本原因', '以后留意什么'] }) },
  );
}
