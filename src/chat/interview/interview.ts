import { showAlert } from '@/core/dialogs/showAlert';
import { isMissing, ServerError } from '@/core/requests/callServer';
import { SessionExpiredError } from '@/core/session/identityHeaders';
import { trackSignal } from '@/core/telemetry/signals';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { takeInquiryQuestions, type InquiryQuestion } from '@/inquiry/preparedQuestions';

import type { ChatMessage, InquiryReportSummary } from '../conversation/chatMessage';
import type { Conversation } from '../conversation/conversation';
import { mergeHistory } from '../conversation/history';
import { inquirySummaryOf } from '../conversation/inquirySummary';
import { nextMsgId } from '../conversation/messageIds';
import { until } from '../conversation/openInTurn';
import { say } from '../conversation/say';

import { analyse, fetchRound, type InquiryAnswer, type InquiryRoundReply } from './interviewApi';
import {
  interruptedInterview,
  interviewKeeper,
  newInterview,
  type InterviewKeeper,
  type InterviewProgress,
} from './interviewProgress';
import { introductionOf, type InterviewStart } from './interviewStart';

const ROUNDS = 3;
const MOST_COVERED = 20;
/** The status with which the service refuses a report out of nothing. */
const NOTHING_TO_GO_BY = 422;

type Begun = { conversation: Conversation; start: InterviewStart; signal: AbortSignal };
type Interview = Begun & { keeper: InterviewKeeper };

/**
 * Asks what the inquiry still wants to know and ends with its report, or without one when the signal aborts. An inquiry
 * that found the same and was left before its end goes on in its own conversation.
 */
export async function beginInquiryInterview(begun: Begun): Promise<void> {
  const { conversation, start } = begun;
  const left = await interruptedInterview();
  const isSame = !!start.questionsKey && left?.start.questionsKey === start.questionsKey;
  const isThere = isSame && (await isReachable(conversation, left.conversationId));
  await holdInterview(begun, isThere ? left.progress : newInterview());
}

/** Whoever has deleted the conversation wants nothing more of it. */
async function isReachable(conversation: Conversation, id: string | undefined): Promise<boolean> {
  if (!id) return true;
  const { token } = conversation.getState().asker;
  return mergeHistory(conversation, { id, token }).then(
    () => true,
    (error) => !isMissing(error),
  );
}

/** Goes on with the interview that was left in this conversation, if there is one. */
export async function resumeInterview({ conversation, signal }: Omit<Begun, 'start'>): Promise<void> {
  const left = await interruptedInterview();
  const isHere = () => !!left?.conversationId && conversation.getState().id === left.conversationId;
  if (!isHere()) return;
  await until(conversation, ({ history }) => history === 'here' || history === 'gone');
  if (left && isHere() && !signal.aborted) {
    await holdInterview({ conversation, start: left.start, signal }, left.progress);
  }
}

/** Those that are being interviewed. */
const interviewed = new WeakSet<Conversation>();

async function holdInterview(begun: Begun, from: InterviewProgress): Promise<void> {
  const { conversation, start } = begun;
  // Another screen shows the same conversation, and asks.
  if (interviewed.has(conversation)) return;
  interviewed.add(conversation);
  const keeper = interviewKeeper(conversation, start);
  const interview = { ...begun, keeper };
  keeper.goOn(from);
  bringBack(interview);
  while ((await askRounds(interview)) === 'answered') {
    keeper.goOn({ round: ROUNDS, open: [] });
    if ((await runInquiryAnalysis(interview)) !== 'ask again') break;
    keeper.goOn(newInterview());
  }
  interviewed.delete(conversation);
}

/** Says what the conversation lacks of the interview so far: at its beginning all of it. */
function bringBack({ conversation, start, keeper }: Interview) {
  const { messages } = conversation.getState();
  if (!messages.length) {
    const content = introductionOf(start);
    tell(conversation, content);
    void keeper.store({ role: 'assistant', content });
  }
  for (const answer of keeper.progress.answers) {
    if (messages.some(({ content }) => content === answer.q)) continue;
    conversation.add({ ...questionMessage({ text: answer.q }), inquiryAnswered: true });
    conversation.add({ id: nextMsgId('user-inq'), role: 'user', content: answer.a });
    void keeper.store(...exchangeOf(answer));
  }
}

const exchangeOf = ({ q, a }: InquiryAnswer) =>
  [
    { role: 'assistant', content: q },
    { role: 'user', content: a },
  ] as const;

/** Until all is answered, or somebody leaves. */
async function askRounds(interview: Interview): Promise<'answered' | 'left'> {
  const { conversation, signal, keeper } = interview;
  for (;;) {
    while (keeper.progress.open.length) {
      const [question, ...open] = keeper.progress.open;
      const a = await ask(interview, question);
      if (a === undefined) return 'left';
      const answer = { q: question.text, a };
      keeper.goOn({ answers: [...keeper.progress.answers, answer], open });
      void keeper.store(...exchangeOf(answer));
    }
    const { round, answers, covered } = keeper.progress;
    if (round === ROUNDS) return 'answered';
    const asked = await requestInquiryRound(interview, { round: round + 1, answers, covered });
    if (signal.aborted) return 'left';
    if (!asked) return 'answered';
    if (asked.shouldStop || !asked.questions.length) {
      tell(conversation, tg('已采集到足够的辨证依据，正在做多源交叉验证与综合辨证…'));
      return 'answered';
    }
    if (asked.roundSummary) tell(conversation, asked.roundSummary);
    keeper.goOn({
      round: round + 1,
      covered: [...new Set([...covered, ...asked.covered])].slice(0, MOST_COVERED),
      open: asked.questions,
    });
  }
}

const tell = (conversation: Conversation, content: string) =>
  conversation.add({ id: nextMsgId('ai-inq'), role: 'assistant', content });

/** Shows what is being done for as long as it takes. */
async function during<T>(conversation: Conversation, doing: string, work: Promise<T>): Promise<T> {
  const id = nextMsgId('ai-inq-doing');
  conversation.add({ id, role: 'assistant', content: '', doing });
  try {
    return await work;
  } finally {
    conversation.remove(id);
  }
}

type RoundStart = { round: number; answers: readonly InquiryAnswer[]; covered: readonly string[] };

/** Nothing when the user would rather have the report at once. */
async function requestInquiryRound(
  interview: Interview,
  asking: RoundStart,
): Promise<InquiryRoundReply | undefined> {
  const { conversation, start, signal } = interview;
  const { findings, voiceFindings, smellFindings, contextSummary, questionsKey } = start;
  const bring = async (): Promise<InquiryRoundReply> => {
    const prepared = asking.round === 1 ? await takeInquiryQuestions(questionsKey) : null;
    if (prepared) return { questions: prepared, roundSummary: '', shouldStop: false, covered: [] };
    const lang = getRuntimeLanguage();
    return fetchRound({ ...asking, findings, contextSummary, voiceFindings, smellFindings, lang }, signal);
  };
  const doing = tpl(tg, '澄岚问诊AI正在综合分析已采集数据，生成第 {round}/3 轮探询问题…', {
    round: asking.round,
  });
  while (!signal.aborted) {
    try {
      return await during(conversation, doing, bring());
    } catch (error) {
      if (signal.aborted) break;
      console.warn('inquiry questions error:', error);
      if (!(await wantsAnotherTry())) break;
    }
  }
  return undefined;
}

const wantsAnotherTry = () =>
  new Promise<boolean>((resolve) =>
    showAlert(tg('提示'), tg('问诊问题生成失败'), [
      { text: tg('重试'), onPress: () => resolve(true) },
      { text: tg('跳过问诊，直接辨证'), onPress: () => resolve(false) },
    ]),
  );

const questionMessage = ({ text, hint, options }: Partial<InquiryQuestion>): ChatMessage => ({
  id: nextMsgId('ai-inq-q'),
  role: 'assistant',
  content: text ?? '',
  msgType: 'inquiry-question',
  inquiryHint: hint,
  inquiryOptions: options,
});

/** Resolves to the answer, or to none when somebody leaves. Whoever takes the question away wants no more of them. */
function ask({ conversation, signal, keeper }: Interview, question: InquiryQuestion) {
  const message = questionMessage(question);
  const { id } = message;
  conversation.add(message);
  return new Promise<string | undefined>((resolve) => {
    const end = (answer?: string) => {
      ignore();
      signal.removeEventListener('abort', leave);
      conversation.setState({ interviewer: undefined });
      resolve(answer);
    };
    const leave = () => {
      end();
      conversation.remove(id);
    };
    const ignore = conversation.subscribe(({ messages }) => {
      if (messages.some((other) => other.id === id)) return;
      end();
      keeper.end();
    });
    signal.addEventListener('abort', leave);
    conversation.setState({
      interviewer: (answer) => {
        end(answer);
        conversation.patch(id, { inquiryAnswered: true });
        conversation.add({ id: nextMsgId('user-inq'), role: 'user', content: answer });
      },
    });
  });
}

async function runInquiryAnalysis({
  conversation,
  start,
  signal,
  keeper,
}: Interview): Promise<'ask again' | undefined> {
  const { answers } = keeper.progress;
  const { questionsKey: _, contextSummary: __, ...found } = start;
  const { token } = conversation.getState().asker;
  const request = {
    ...found,
    answers,
    voiceNote: start.voiceFindings.join('\n'),
    smellNote: start.smellFindings.join('\n'),
    lang: getRuntimeLanguage(),
  };
  const doing = tg('多源数据交叉验证中，澄岚问道大模型正在为您生成生命状态分析报告…');
  try {
    const {
      id,
      report,
      constitution = null,
    } = await during(conversation, doing, analyse(request, { token, signal }));
    if (report.reportComplete === false) {
      say(tg('本次辨证内容较多，个别板块已由系统智能补齐，可重新发起一次探询获取完整分析'));
    }
    keeper.end();
    const reportId = String(id ?? '');
    const summary = inquirySummaryOf(report, constitution);
    const content = reportText(summary);
    conversation.add({
      id: nextMsgId('ai-inq-report'),
      role: 'assistant',
      content,
      msgType: 'inquiry-report',
      inquiryReportId: reportId,
      inquiryReport: summary,
    });
    trackSignal(
      'inquiry_done',
      {
        constitution: constitution?.fullName || constitution?.name || '',
        syndrome: summary.syndromeMain,
      },
      token,
    );
    await keeper.store({
      role: 'assistant',
      content,
      msgType: 'inquiry-report',
      blocks: [{ type: 'inquiry-report', reportId, report, constitution }],
    });
  } catch (error) {
    if (signal.aborted) return undefined;
    if (error instanceof ServerError && error.status === NOTHING_TO_GO_BY) {
      tell(conversation, tg('从所见和回答里还听不出体质的线索，这次不能辨证。哪里不舒服，请直接去看医生。'));
      if (await wantsQuestions()) return 'ask again';
      keeper.end();
      return undefined;
    }
    console.warn('inquiry analysis error:', error);
    tell(
      conversation,
      tg(
        error instanceof SessionExpiredError
          ? '登录已过期，本次 AI 探询未能保存。请重新登录后再次发起，报告不会丢失。'
          : '综合辨证服务暂时繁忙，请稍后再试。您也可以重新发起一次 AI 探询。',
      ),
    );
  }
  return undefined;
}

const wantsQuestions = () =>
  new Promise<boolean>((resolve) =>
    showAlert(tg('还不能出报告'), tg('回答几个问题，就能为你辨证。'), [
      { text: tg('稍后再说'), style: 'cancel', onPress: () => resolve(false) },
      { text: tg('开始回答'), onPress: () => resolve(true) },
    ]),
  );

/** How the report reads where its card is not shown. */
function reportText({ lifeIndex, level, riskLevel, syndromeMain, syndromeMinor }: InquiryReportSummary) {
  const text = tpl(tg, '生命状态分析报告\n生命指数 {idx}分｜{level}｜风险 {risk}\n辨证结论：{syn}', {
    idx: lifeIndex,
    level: tg(level),
    risk: tg(riskLevel),
    syn: tg(syndromeMain),
  });
  return syndromeMinor ? `${text}${tg('·兼')}${tg(syndromeMinor)}` : text;
}
