import { askRules, type ColourFindings } from '@/almanac/askRules';
import { zh } from '@/i18n/zh';

/** The four examinations: looking, listening, asking and the pulse. */
export const DIAGNOSTIC_DOMAINS = ['observe', 'listen', 'ask', 'pulse'] as const;
export type DiagnosticDomain = (typeof DIAGNOSTIC_DOMAINS)[number];

export type CaptureKind = 'face' | 'tongue' | 'hand' | 'eye' | 'hair' | 'posture';

/** In this order the mirror wants to see somebody. Hair it looks at when it is asked to. */
export const OBSERVATION_ORDER: readonly CaptureKind[] = ['face', 'tongue', 'eye', 'hand', 'posture'];

/** What stands below the frame. */
export const CAPTURE_GUIDE: Record<CaptureKind, string> = zh({
  face: '正对镜头，让我看清你的脸',
  tongue: '伸出舌头，凑近一点',
  hand: '手掌摊开，伸向镜头',
  eye: '靠近镜头，让我看看眼睛',
  hair: '低下头，让我看看头发',
  posture: '退后一些，让全身从头到脚进入画面，自然站立',
});

/** What the mirror says when it was asked to look. */
export const CAPTURE_CONFIRM: Record<CaptureKind, string> = zh({
  face: '好嘞，正脸看我，让我仔细端详端详',
  tongue: '来，把舌头伸出来我瞧瞧',
  hand: '好嘞，把手掌摊开伸向镜头',
  eye: '靠近一点，让我看看你的眼睛',
  hair: '来，低下头让我看看你的头发',
  posture: '请退后一些，让我从头到脚看看你的整体体态和站姿',
});

/** Ways to ask for a look; the first that fits decides. */
const COMMAND_PATTERNS: readonly (readonly [RegExp, CaptureKind])[] = [
  [/[看瞧瞅拍照].{0,4}手/, 'hand'],
  [/[看瞧瞅拍照].{0,4}舌/, 'tongue'],
  [/(舌头|舌苔).{0,3}(怎么|如何|正常|看看)/, 'tongue'],
  [/[看瞧瞅].{0,4}眼/, 'eye'],
  [/[看瞧瞅].{0,4}(脸|面色|气色)/, 'face'],
  [/(气色|面色).{0,3}(怎么|如何|看看)/, 'face'],
  [/[看瞧瞅].{0,4}(头发|发质|发量)/, 'hair'],
  [/头发.{0,3}(怎么|如何|干枯|毛躁)/, 'hair'],
  [/[看瞧瞅拍].{0,5}(体态|站姿|身形|姿势|全身)/, 'posture'],
  [/(体态|站姿|身形).{0,4}(怎么|如何|看看|分析)/, 'posture'],
];

/** What the user wants to have looked at, if anything. */
export const matchCommand = (text: string): CaptureKind | undefined =>
  COMMAND_PATTERNS.find(([pattern]) => pattern.test(text))?.[1];

const SIGNS = [
  ['red', 0.8, /红赤|潮红|偏红|发红/],
  ['yellow', 0.7, /萎黄|偏黄|面黄/],
  ['pale', 0.8, /淡白|苍白|偏白/],
  ['dark', 0.7, /晦暗|暗沉|发黑|青暗/],
  ['purple', 0.7, /紫暗|青紫/],
  ['coatThick', 0.8, /苔厚|厚腻/],
  ['coatYellow', 0.7, /黄苔|苔黄/],
] as const satisfies readonly (readonly [keyof ColourFindings, number, RegExp])[];

/** The colours that an observation speaks of. */
export const findingsFromObservation = (text: string): ColourFindings =>
  Object.fromEntries(SIGNS.map(([sign, weight, words]) => [sign, words.test(text) ? weight : 0]));

/** What to ask somebody after this was seen. */
export function followupsOf(kind: CaptureKind, observation: string): string[] {
  const findings = findingsFromObservation(observation);
  if (kind === 'face') return askRules(findings);
  return kind === 'tongue' ? askRules(null, findings) : [];
}
