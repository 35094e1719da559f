import { remoteFlag } from '@/core/config/remoteConfig';
import { pause } from '@/core/requests/pause';
import { customerBazi, type VirozaCustomer } from '@/store/customers/archive/customer';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';

import { readingMs } from '../speech/readingMs';
import {
  analyzeInquiry,
  askQuestions,
  fetchEnvContext,
  InquiryError,
  type InquiryRecord,
  type RingVitals,
} from './inquiryApi';
import { profileOf } from './inquiryProfile';
import { createInquiryState, takenPhotos, TOTAL_ROUNDS, type SessionTools } from './inquiryState';
import type { LeftInquiry } from './leftInquiry';
import { createPhotoStep } from './photoStep';
import { createQuestionStep } from './questionStep';
import { SLOT_COUNT } from './visionSlots';

/** A line that is still not spoken by then is left behind: speech must not hold up a customer. */
const LONGEST_LINE_MS = 20_000;
/** Long enough to see what the mirror takes into account. */
const MOMENT_MS = 2000;
const SURE = 85;

type InquiryOptions = {
  customer: VirozaCustomer;
  guidance: Pick<SessionTools, 'say' | 'hush'> & { sayWait: (line: string) => Promise<void> };
  hasCamera: () => Promise<boolean>;
  snap: () => Promise<string | null>;
  readRing: () => RingVitals | null;
  isAuto: boolean;
  /** What an earlier session of this customer had gathered when it broke off. */
  left?: LeftInquiry | null;
  onReport: (report: StoreInquiryReport) => void;
};

export type Inquiry = ReturnType<typeof startInquiry>;

/**
 * Leads a customer from the name to the report. A step that fails stops the session where it is, with all
 * photos and answers, until it is resumed.
 */
export function startInquiry(options: InquiryOptions) {
  const { customer, guidance, hasCamera, snap, readRing, isAuto, left, onReport } = options;
  const state = createInquiryState({ isAuto, ...left, pending: null });
  const profile = profileOf(customer, customerBazi(customer));
  const record = (): InquiryRecord => {
    const { findings, answers } = state.getState();
    return { profile, findings, answers };
  };
  const { say, hush } = guidance;
  let isOver = false;

  const tools: SessionTools = {
    state,
    say,
    hush,
    tell: (line) =>
      Promise.race([Promise.all([guidance.sayWait(line), pause(readingMs(line))]), pause(LONGEST_LINE_MS)]),
    live: (work) =>
      new Promise((resolve, reject) => {
        work.then(
          (value) => isOver || resolve(value),
          (error) => isOver || reject(error),
        );
      }),
  };
  const { tell, live } = tools;
  const { takePhotos, skipAll, readRest, ...photoControls } = createPhotoStep({
    ...tools,
    snap,
    customerId: customer.id,
  });
  const { putQuestions, ...questionControls } = createQuestionStep(tools);

  let report: StoreInquiryReport | undefined;

  /** The result waits until the mirror has said what it does. */
  async function analyze(line: string): Promise<StoreInquiryReport> {
    state.setState({ phase: 'analyzing' });
    await readRest();
    const [result] = await live(Promise.all([analyzeInquiry(record(), readRing()), tell(line)]));
    // All that a report says follows from it, unless it says why there is none.
    if (!result.syndromeMain.trim() && !result.intro) throw new InquiryError('没能辨出主证，请重试。');
    return result;
  }

  async function ask(round: number, summary?: string) {
    const { covered } = state.getState();
    const reply = await live(askQuestions({ ...record(), round, covered, summary }));
    state.setState({ covered: [...covered, ...reply.covered] });
    return reply;
  }

  /** Questions that were being put when the earlier session broke off. */
  let open = left?.pending;

  async function interview() {
    state.setState({ phase: 'interview' });
    for (let { round } = state.getState(); round <= TOTAL_ROUNDS; round += 1) {
      state.setState({ round });
      if (!open) {
        const { questions, confidence } = await ask(round);
        state.setState({ confidence });
        if (questions.length === 0) break;
        if (round === 1) say('望诊采集结束，我再问一些问题。');
        open = { questions, index: 0, round };
      }
      await putQuestions(open);
      open = null;
    }
    if (state.getState().confidence >= SURE) say('证据够了，我给你出报告。');
  }

  /** Tests the first result with a few more questions. Whatever fails here, the first result stands. */
  async function check(first: StoreInquiryReport): Promise<StoreInquiryReport> {
    if (!first.syndromeMain) return first;
    state.setState({ phase: 'interview' });
    say('我先核对两处，把辨证再定准一点。');
    try {
      const { questions } = await ask(1, summaryOf(first));
      if (questions.length === 0) {
        say('核对过了，结论可以定下来。');
        return first;
      }
      say('再确认几个细节，点选就行。');
      const last = { questions, index: 0, round: TOTAL_ROUNDS };
      await putQuestions({ ...last, isSpoken: true });
      return await analyze('结合刚才补充的回答，我再合一次。');
    } catch (error) {
      console.warn('[mirror] 核对失败', error);
      say('核对没走通，不影响刚才出的报告。');
      return first;
    }
  }

  const lookUpMoment = () =>
    fetchEnvContext(profile.currentPlace || profile.birthPlace).catch((error) => {
      // Nobody poses for nine photos before a mirror that cannot take them in.
      if (error instanceof InquiryError && error.needsLogin) throw error;
      console.warn('[mirror] 时空信息获取失败', error);
    });

  const steps = [
    () => {
      // The service looks up time and place while the customer hears their name; the next step asks for the same.
      lookUpMoment().catch(() => {});
      return live(tell(`${customer.name}，对吗？`));
    },
    async () => {
      state.setState({ phase: 'env' });
      await live(Promise.all([lookUpMoment(), pause(MOMENT_MS)]));
    },
    async () => {
      state.setState({ phase: 'vision' });
      if (!(await live(hasCamera()))) {
        skipAll();
        await live(tell('没有找到相机，这次不拍照，报告里望诊留空。'));
      } else if (!left)
        await live(
          tell(
            `现在进入望诊，给面部、舌头和手拍 ${SLOT_COUNT} 张照片，${remoteFlag('READS_PHOTOS', true) ? '用来写这次的报告' : '只放进报告留存，不识别，也不计入辨证'}。不想拍的，点「跳过这张」。`,
          ),
        );
    },
    takePhotos,
    async () => {
      state.setState({ phase: 'interview' });
      const begun = takenPhotos(state.getState()).length ? '望诊采完了。接下来' : '接下来';
      await live(Promise.all([tell(`${begun}我问几个问题，你按感觉答就行。`), readRest()]));
    },
    interview,
    async () => {
      report = await analyze('四诊合参中，稍等一会儿。');
    },
    async () => {
      const final = await check(report!);
      state.setState({ phase: 'done' });
      const found = final.syndromeMain ? `辨出来了：${final.syndromeMain}` : '这次没有回答，所以没有辨证';
      say(`${customer.name}，${found}。报告推到镜面上了。`);
      onReport(final);
    },
  ];
  let next = 0;

  async function run() {
    state.setState({ failure: null });
    try {
      // When the service is back, it sees first what it could not see before.
      await readRest();
      for (; next < steps.length; next += 1) await steps[next]();
    } catch (error) {
      fail(error);
    }
  }

  function fail(error: unknown) {
    const isAsking = state.getState().phase === 'interview';
    const { message: hint, needsLogin } =
      error instanceof InquiryError
        ? error
        : new InquiryError(isAsking ? '问题生成失败' : '这一步没走通，请重试。');
    console.warn('[mirror] 探询停在这一步', error);
    state.setState({ failure: { hint, needsLogin } });
    if (!isAsking) say(`出了点问题：${hint}`);
  }

  void run();

  return {
    customer,
    state,
    ...photoControls,
    ...questionControls,
    setAuto: (auto: boolean) => state.setState({ isAuto: auto }),
    /** Goes on with the step that failed. */
    resume() {
      if (state.getState().failure) void run();
    },
    /** Nothing is said or changed any more, whatever is still under way. */
    end() {
      isOver = true;
      state.setState({ unread: {} });
    },
  };
}

function summaryOf({ syndromeMain, syndromeMinor, constitution, advice }: StoreInquiryReport): string {
  return [
    `主证：${syndromeMain}`,
    `兼证：${syndromeMinor || '无'}`,
    `体质：${constitution || '未提供'}`,
    `建议方向：${advice}`,
  ]
    .join('；')
    .slice(0, 400);
}
