import { create } from 'zustand';

import { fieldsOf, textOf } from '@/core/requests/replyFields';
import { onPersonChange, readPersonal, writePersonal } from '@/core/storage/personalKv';
import { randomUuid } from '@/core/storage/randomUuid';

import type { CultivationPlan, PlanId } from './cultivationPlan';
import { makePlan, type PlanRun } from './planRun';
import type { PlanGenerateRequest } from './planStream';

/** A plan with the name under which the server keeps it. */
export type KeptPlan = { plan: CultivationPlan; planId: PlanId };

/** What was asked for last, until its plan is applied: the app may be closed before. */
type Asked = {
  request: PlanGenerateRequest;
  /** The user's own, without the settings that the request adds. */
  words: string;
  /** By it the service knows the request again. */
  key: string;
  at: number;
  isMade?: boolean;
};

type PlanRunner = {
  /** The newest run; there is none before the first start. */
  run?: PlanRun;
  /** What the last run that came to its end has made. */
  made?: KeptPlan;
  /** What is typed and not sent, or was said in a run that failed or was stopped: nobody types it twice. */
  words: string;
  asked?: Asked;
  type: (words: string) => void;
  start: (request: PlanGenerateRequest, words: string) => Promise<void>;
  /** Finds again what an earlier run of the app, or a lost connection, has left. `isAskedAnew`: only what is not made yet. */
  resume: (isAskedAnew: boolean) => Promise<void>;
  /** The plan is on the calendar, from where it is read from now on. */
  settle: () => void;
};

const KEPT = 'cultivation_plan_asked_v1';
const KEPT_FOR_MS = 24 * 60 * 60_000;
const TYPING_MS = 400;

/** The making of plans goes on while its screen is hidden or gone. */
export const usePlanRunner = create<PlanRunner>((set, get) => {
  const keep = (changes: Partial<Pick<PlanRunner, 'words' | 'asked'>>) => {
    clearTimeout(typing);
    set(changes);
    const { words, asked } = get();
    void writePersonal(KEPT, { words, asked });
  };

  async function follow(asked: Asked) {
    let newest: PlanRun | undefined;
    const { plan, planId, isLost } = await makePlan(
      asked.request,
      (run) => {
        // The person may have changed in between.
        if (newest && get().run !== newest) return;
        newest = run;
        set({ run });
      },
      asked.key,
    );
    if (get().run !== newest) return;
    if (plan && planId !== undefined) {
      set({ made: { plan, planId } });
      keep({ asked: { ...asked, isMade: true } });
    } else keep({ words: get().words || asked.words, asked: isLost ? asked : undefined });
  }

  return {
    words: '',
    type(words) {
      set({ words });
      clearTimeout(typing);
      typing = setTimeout(() => keep({}), TYPING_MS);
    },
    async start(request, said) {
      const { run, asked: last, words } = get();
      if (run?.stop) return;
      const isSame = last && !last.isMade && JSON.stringify(last.request) === JSON.stringify(request);
      const asked = isSame ? last : { request, words: said, key: randomUuid(), at: Date.now() };
      keep({ asked, words: words.trim() === said ? '' : words });
      await follow(asked);
    },
    async resume(isAskedAnew) {
      await (reading ??= readPersonal(KEPT, keptOf).then((kept) =>
        set({ ...kept, words: get().words || (kept?.words ?? '') }),
      ));
      const { run, asked, words } = get();
      if (!asked || (run && !run.isLost) || (asked.isMade && isAskedAnew)) return;
      if (Date.now() - asked.at < KEPT_FOR_MS) {
        if (words === asked.words) set({ words: '' });
        void follow(asked);
      } else keep({ asked: undefined, words: words || (asked.isMade ? '' : asked.words) });
    },
    settle: () => keep({ asked: undefined }),
  };
});

let typing: ReturnType<typeof setTimeout> | undefined;
let reading: Promise<unknown> | undefined;

function keptOf(value: unknown): Pick<PlanRunner, 'words' | 'asked'> {
  const { words, asked } = fieldsOf(value);
  return { words: textOf(words), asked: asked ? (asked as Asked) : undefined };
}

onPersonChange(() => {
  clearTimeout(typing);
  reading = undefined;
  usePlanRunner.setState({ run: undefined, made: undefined, words: '', asked: undefined });
});
