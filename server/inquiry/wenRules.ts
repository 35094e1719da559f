import type { WenDiagnosisResult } from '@/inquiry/listening/wenDiagnosisApi';

export type FiveOrgan = '肝' | '心' | '脾' | '肺' | '肾';

/** What the signs of one examination come to; when it was and what it goes with is added as it is kept. */
export type Reading = Required<
  Pick<
    WenDiagnosisResult,
    | 'type'
    | 'dominantZangfu'
    | 'syndrome'
    | 'healthScore'
    | 'healthLevel'
    | 'confidence'
    | 'feature'
    | 'zangfuScores'
    | 'evidence'
    | 'recommendations'
  >
>;

export const ORGAN_CARE: Record<FiveOrgan, { syndrome: string; care: readonly string[] }> = {
  肝: { syndrome: '肝气不舒', care: ['说话前先呼一口长气', '每天伸展两胁 8 次', '十一点前睡'] },
  心: {
    syndrome: '心火略旺',
    care: ['午间闭目 15 分钟', '下午两点后不喝浓茶和咖啡', '睡前按揉神门 1 分钟'],
  },
  脾: { syndrome: '脾气略虚', care: ['三餐定时，吃热的', '饭后慢走 15 分钟', '话说多了就喝两口温水'] },
  肺: { syndrome: '肺气略虚', care: ['清晨深呼吸 10 次', '少说半小时话，多喝温水', '屋里湿度保持五成'] },
  肾: { syndrome: '肾气略虚', care: ['今晚早睡一小时', '温水泡脚 12 分钟', '护住后腰，别受凉'] },
};

/** When advice from here is no longer enough. */
export const AFTER_LONG = {
  voice: '歇着也喘，马上打 120；一动就喘，今天去医院；痰里带血，或咳嗽、嘶哑超过两周，这两天去看',
  smell: '气味持续两周不退，或伴有发热、疼痛、出血，请去医院看',
} as const;

const AT_REST = 0.2;

/** Adds up what speaks for each organ; without any sign the spleen leads, which feeds the others. */
export function leading(pulls: readonly (Partial<Record<FiveOrgan, number>> | false | undefined)[]) {
  const scores: Record<FiveOrgan, number> = {
    肝: AT_REST,
    心: AT_REST,
    脾: AT_REST + 0.02,
    肺: AT_REST,
    肾: AT_REST,
  };
  for (const pull of pulls) {
    for (const [organ, weight] of Object.entries(pull || {}) as [FiveOrgan, number][]) {
      scores[organ] = Math.min(0.95, Math.round((scores[organ] + weight) * 100) / 100);
    }
  }
  const [organ] = (Object.entries(scores) as [FiveOrgan, number][]).reduce((most, next) =>
    next[1] > most[1] ? next : most,
  );
  return { organ, scores };
}

export const gradeOf = (healthScore: number) =>
  healthScore >= 80 ? '平稳' : healthScore >= 70 ? '尚可' : '待养';
