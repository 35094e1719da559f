import { zh } from '@/i18n/zh';

/** A task that the user has taught the assistant. */
export interface Skill {
  id: string;
  name: string;
  summary?: string;
  /** The wording that calls for it. */
  trigger_text?: string;
  /** One that was just made is a draft until the user has agreed to it. */
  status: 'draft' | 'enabled' | 'disabled' | 'archived';
  /** When it was switched on last. */
  enabled_at?: string;
  created_at?: string;
  category?: string;
  origin?: string;
  keywords?: string[];
  agent?: SkillAgent;
  thought_chain?: SkillThought[];
  steps?: SkillStep[];
  run_count?: number;
  success_count?: number;
  fail_count?: number;
}

export interface SkillAgent {
  role?: string;
  goal?: string;
  tools?: string[];
  constraints?: string[];
}

export interface SkillThought {
  step?: number;
  thought?: string;
  action?: string;
  args?: unknown;
}

export interface SkillStep {
  type: string;
  /** What it acts on. */
  ref: string;
  args?: unknown;
  /** It orders, pays or shares to the outside. */
  needConfirm?: boolean;
}

export interface SkillTraceEntry {
  step: number;
  thought: string;
  action: string;
  args?: unknown;
  observation: string;
}

export interface SkillRun {
  id: string;
  /** "success", "failed", or not known yet. */
  status?: string;
  created_at?: string;
  latency_ms?: number;
  trace?: SkillTraceEntry[];
}

export interface SkillRunFinish {
  status: string;
  trace: SkillTraceEntry[];
  result: { executed: number; at: string };
  latency_ms: number;
}

export interface SkillMemory {
  id: string;
  kind?: string;
  content: string;
}

type Labels = Partial<Record<string, string>>;

export const CATEGORY_LABEL: Labels = zh({
  health: '健康',
  life: '生活',
  shopping: '采买',
  music: '音乐',
  social: '社交',
  custom: '自定义',
});

export const ORIGIN_LABEL: Labels = zh({ auto: '澄岚自学', manual: '手工创建', market: '技能市场' });

export const MEMORY_KIND_LABEL: Labels = zh({
  fact: '事实',
  preference: '偏好',
  episode: '经验',
  tool: '工具参数',
});

/** How many of its finished runs went well, or that there was none. */
export function successRate({ success_count = 0, fail_count = 0 }: Partial<Skill>): string {
  const total = success_count + fail_count;
  return total === 0 ? zh('暂无') : `${Math.round((success_count / total) * 100)}%`;
}
