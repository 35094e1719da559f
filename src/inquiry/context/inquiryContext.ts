import { zh } from '@/i18n/zh';

/** The texts are shown as the service sends them. */
export type InquiryContext = {
  profile: {
    /** None before the user has told when they were born. */
    birthInfo?: { date: string; gender?: string } | null;
    bazi?: { pillars: readonly { label: string; ganZhi: string }[] } | null;
    wuxing?: { radar: readonly { element: string; value: number }[]; analysis: string } | null;
    persona?: { code: string; name: string; title: string } | null;
    constitution?: { fullName?: string } | null;
    genetic?: { geneType: string; riskScore: number | string; traits?: string } | null;
    familyHistory?: {
      hasFamilyDisease?: boolean;
      diseases?: readonly { relation?: string; name: string }[];
    } | null;
  };
  spacetime: {
    weather: Record<'temperature' | 'humidity' | 'wind' | 'aqi', string | number>;
    jieqi: { name: string; order: number; feature: string; next: { name: string; days: number } };
    wuyun: Record<'year' | 'zhuqi' | 'keqi', string>;
    astronomy: Record<'moonPhase' | 'constellation' | 'beidou', string>;
  };
  realtime: {
    lifeIndex: { value: number; level: string };
    jingQiShen: readonly { key: 'jing' | 'qi' | 'shen'; name: string; value: number }[];
    /** In per cent. */
    emotions: { items: readonly { name: string; value: number }[] };
    checkup?: { hasData: boolean; measuredAt?: string; summary?: string } | null;
    vitalScore?: { source: string; score: number } | null;
  };
  devices?: readonly InquiryDevice[];
  meta?: { identity?: string; degraded?: readonly unknown[] };
};

export type InquiryDevice = {
  id: string;
  name: string;
  model?: string;
  status: string;
  last_sync_at?: string | null;
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Whether it holds what the inquiry cannot do without. */
export function isInquiryContextUsable(value: unknown): value is InquiryContext {
  if (!isRecord(value) || !isRecord(value.profile)) return false;
  const { spacetime, realtime } = value;
  if (!isRecord(spacetime) || !isRecord(spacetime.weather) || !isRecord(realtime)) return false;
  return isRecord(realtime.lifeIndex) && typeof realtime.lifeIndex.value === 'number';
}

/** Whether the service did not know who was asking. */
export const isAnonymousContext = (value: unknown): boolean =>
  isRecord(value) && isRecord(value.meta) && value.meta.identity === 'anonymous';

/** The same while it may only be that the session was not known yet. */
export const isColdStartAnonymous = (value: unknown, isColdStart: boolean): boolean =>
  isColdStart && isAnonymousContext(value);

/** The user's own, complete. Nothing else is shown, kept or handed on. */
export const isOwnContext = (value: unknown): value is InquiryContext =>
  isInquiryContextUsable(value) && !isAnonymousContext(value);

/** The sources that the service could not read and has taken as neutral. */
export function degradedSources(value: unknown): string[] {
  const meta = isRecord(value) && isRecord(value.meta) ? value.meta : {};
  return Array.isArray(meta.degraded) ? meta.degraded.filter((source) => typeof source === 'string') : [];
}

const DAMP = 75;
const DRY = 40;

/** What the assistant learns from a context. */
export function lifeStateOf({ profile, spacetime, realtime }: InquiryContext) {
  const valueOf = (wanted: string) => realtime.jingQiShen.find(({ key }) => key === wanted)?.value as number;
  const strongest = realtime.emotions.items.reduce<{ name: string; value: number } | undefined>(
    (top, emotion) => (top && top.value >= emotion.value ? top : emotion),
    undefined,
  );
  const humidity = parseInt(String(spacetime.weather.humidity), 10) || 0;
  return {
    lifeIndex: realtime.lifeIndex.value,
    jing: valueOf('jing'),
    qi: valueOf('qi'),
    shen: valueOf('shen'),
    emotionTop: strongest?.name ?? '',
    jieqi: spacetime.jieqi.name,
    zhuqi: spacetime.wuyun.zhuqi,
    moonPhase: spacetime.astronomy.moonPhase,
    // Of a place that nobody told there is no weather. It is kept, and read in whatever language comes.
    weatherKey: !humidity ? '' : zh(humidity >= DAMP ? '湿重天' : humidity < DRY ? '干燥天' : '晴和天'),
    ...(humidity > 0 && { humidity }),
    constitution: profile.constitution?.fullName ?? '',
  };
}
