import { entryIn } from '@/almanac/entryIn';

/** Ways to stimulate a point; the longer name stands before the shorter that it holds. */
const METHODS: readonly [RegExp, string][] = [
  [/依次点按/, 'Yi Ci Dian An'],
  [/张口点按/, 'Zhang Kou Dian An'],
  [/搓擦或(温和|艾)灸/, 'Cuo Ca Huo Wen He Jiu'],
  [/按揉或(温和|艾)灸/, 'An Rou Huo Wen He Jiu'],
  [/掌揉或(温和|艾)灸/, 'Zhang Rou Huo Wen He Jiu'],
  [/点刺或掐按/, 'Dian Ci Huo Qia An'],
  [/按揉或叩击/, 'An Rou Huo Kou Ji'],
  [/轻按或艾灸/, 'Qing An Huo Ai Jiu'],
  [/搓擦/, 'Cuo Ca'],
  [/掌揉/, 'Zhang Rou'],
  [/按揉/, 'An Rou'],
  [/点按|点刺/, 'Dian An'],
  [/轻按/, 'Qing An'],
  [/拿按/, 'Na An'],
  [/掐按/, 'Qia An'],
  [/叩击/, 'Kou Ji'],
  [/隔姜灸/, 'Ge Jiang Jiu'],
  [/温和灸|艾灸/, 'Wen He Jiu'],
];

const UNITS: Readonly<Record<string, string>> = { 分钟: ' fen zhong', 秒: ' miao' };

/** A method with its duration for those who do not read Chinese. */
export function pinyinMethod(method: string): string {
  const name = METHODS.find(([words]) => words.test(method))?.[1] ?? 'An Rou';
  const [, duration, unit = ''] = /([0-9–~-]+)\s*(分钟|秒)?/.exec(method) ?? [];
  return duration ? `${name} ${duration}${entryIn(UNITS, unit) ?? ''}` : name;
}
