import { entryIn } from '@/almanac/entryIn';
import type { FiveElement } from '@/almanac/fiveElements';

interface Tone {
  element: FiveElement;
  organ: string;
  virtue: string;
  freqHz: number;
  scene: string;
}

export const WUYIN: Readonly<Record<string, Tone>> = {
  角: { element: '木', organ: '肝', virtue: '仁', freqHz: 396, scene: '疏肝解郁 · 晨起/焦虑时' },
  徵: { element: '火', organ: '心', virtue: '礼', freqHz: 639, scene: '养心安神 · 午后/心烦时' },
  宫: { element: '土', organ: '脾', virtue: '信', freqHz: 528, scene: '健脾和中 · 餐前/思虑重时' },
  商: { element: '金', organ: '肺', virtue: '义', freqHz: 432, scene: '润肺降气 · 傍晚/悲忧时' },
  羽: { element: '水', organ: '肾', virtue: '智', freqHz: 417, scene: '补肾藏精 · 夜间/恐惧不安时' },
};

/** To what an instrument may be tuned, in hertz. */
export const TUNINGS: readonly number[] = [432, 440, 528, 415];

const TONE_OF_CONSTITUTION: Readonly<Record<string, string>> = {
  气虚: '宫',
  阳虚: '羽',
  阴虚: '商',
  痰湿: '宫',
  湿热: '羽',
  血瘀: '角',
  气郁: '角',
  特禀: '宫',
  平和: '宫',
};

export interface WuyinPrescription extends Tone {
  wuyin: string;
  tuningHz: number;
  tunings: readonly number[];
  binaural: { beatHz: number; label: string };
  durationSec: number;
  title: string;
  prescription: string;
  source: string;
}

interface WuyinRequest {
  wuyin?: string;
  constitution?: string;
  tuning?: number;
  durationSec?: number;
}

/** The tone to listen to: the one asked for, else the one for a constitution. */
export function wuyinHeal({
  wuyin: asked,
  constitution = '',
  tuning,
  durationSec = 900,
}: WuyinRequest = {}): WuyinPrescription {
  const wuyin = asked || entryIn(TONE_OF_CONSTITUTION, constitution) || '宫';
  const tone = entryIn(WUYIN, wuyin) ?? WUYIN.宫;
  const tuningHz = tuning ?? (tone.freqHz >= 500 ? 528 : 432);
  return {
    wuyin,
    ...tone,
    tuningHz,
    tunings: TUNINGS,
    binaural: { beatHz: 6, label: 'θ波 6Hz 双耳节拍（深度放松）' },
    durationSec,
    title: `${wuyin}音疗愈 · ${tone.element}行养${tone.organ}`,
    prescription: `主音${wuyin}（${tone.freqHz}Hz 基频）· ${tuningHz}Hz 调音 · ${tone.scene} · 每次 15 分钟，日 1-2 次`,
    source: '澄岚专属算法·五音疗愈v1',
  };
}
