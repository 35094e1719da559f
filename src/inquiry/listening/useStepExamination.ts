import { useState } from 'react';

import { useIsShown } from '@/core/screen/presence/useIsShown';

import type { CollectedFindings, ExaminationStepProps } from '../wizard/inquiryState';

import type { WenDiagnosisResult } from './wenDiagnosisApi';

/** Nothing is what a failed analysis comes to, whatever the reason. */
export type Analyse<Request> = (request: Request) => Promise<WenDiagnosisResult | null | undefined>;

type StepView =
  | { kind: 'intro' | 'analyzing' | 'error' }
  | { kind: 'result'; result: WenDiagnosisResult; collected: CollectedFindings };

type StepExamination<Request> = {
  analyse: Analyse<Request>;
  linesOf: (result: WenDiagnosisResult, request: Request) => string[];
  onCollected: ExaminationStepProps['onCollected'];
};

/** One diagnosis of a step after the other. An answer that arrives after the step has gone is dropped. */
export function useStepExamination<Request>({ analyse, linesOf, onCollected }: StepExamination<Request>) {
  const [view, setView] = useState<StepView>({ kind: 'intro' });
  const isShown = useIsShown();

  const examine = async (request: Request) => {
    setView({ kind: 'analyzing' });
    const result = await analyse(request).catch(() => null);
    if (!isShown()) return;
    if (!result) return setView({ kind: 'error' });
    const findings = linesOf(result, request);
    const collected = { findings, summary: findings.join('\n') };
    setView({ kind: 'result', result, collected });
    onCollected(collected);
  };
  return { view, examine, startAgain: () => setView({ kind: 'intro' }) };
}
