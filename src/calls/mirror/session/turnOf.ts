import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import { DIAGNOSTIC_DOMAINS, OBSERVATION_ORDER, type CaptureKind, type DiagnosticDomain } from '../observing';
import type { StoredLine, VirozaScene, VirozaTurnRequest } from '../virozaApi';

/** Tells the model how to lead the conversation; it reads this in any language. */
const CLINICAL_DIRECTIVE = [
  '你是澄岚radu中的中医健康沟通助手。像有经验的中医师一样主动完成望、闻、问、切四诊合参。',
  '每轮先用一句话回应用户，再主动追问一个最关键的问题或给出一个清晰的镜头/动作指引；不要连续抛出多个问题。',
  '优先观察面色、舌象、眼象、手象和整体体态；结合用户声音特征、既往脉象记录与问诊回答思考。',
  '回复要快、短、自然、口语化，先说看见或听见的客观现象，再说明仅供健康参考；不做确定性诊断。',
].join('');

type Known = {
  userName: string;
  cameraGranted: boolean;
  diagnosticCompleted: readonly CaptureKind[];
  diagnosticDomains: readonly DiagnosticDomain[];
};

/** What the mirror is asked with, and all that it should know. */
export function turnOf(
  { userName, diagnosticCompleted, diagnosticDomains }: Known,
  history: StoredLine[],
  fields: VirozaScene & Partial<VirozaTurnRequest>,
): VirozaTurnRequest {
  return {
    ttsAsync: true,
    userName: userName || undefined,
    history,
    lang: getRuntimeLanguage(),
    clinicalDirective: CLINICAL_DIRECTIVE,
    proactive: true,
    responseStyle: 'fast_concise',
    diagnosticCompleted,
    diagnosticDomains,
    pendingFourDiagnostics: DIAGNOSTIC_DOMAINS.filter((domain) => !diagnosticDomains.includes(domain)),
    ...fields,
  };
}

/** What it would like to see next. One that may not look is not asked to. */
export const nextLook = ({ cameraGranted, diagnosticCompleted }: Known): CaptureKind | undefined =>
  cameraGranted ? OBSERVATION_ORDER.find((kind) => !diagnosticCompleted.includes(kind)) : undefined;
