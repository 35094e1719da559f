import type { EstimateInput, Transform, VitalAlgorithmConfig, VitalLevel } from './vitalAlgorithm';

const INPUTS: readonly unknown[] = [
  'heartRate',
  'hrv',
  'stress',
  'bloodOxygen',
  'temperature',
] satisfies EstimateInput[];
const LEVELS: readonly unknown[] = ['normal', 'warning', 'abnormal'] satisfies VitalLevel[];
const OUTPUTS: readonly unknown[] = [
  'numeric',
  'banded',
  'paired',
] satisfies VitalAlgorithmConfig['output'][];

type Fields = Record<string, unknown>;

const isFinite = (...values: unknown[]): boolean => values.every(Number.isFinite);
const isRange = ({ min, max }: Fields) => isFinite(min, max) && (min as number) < (max as number);
const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
const isFilledList = (value: unknown): value is Fields[] => Array.isArray(value) && value.length > 0;

/** What is wrong with the numbers of a step; undefined when nothing is. */
const STEP_FAULTS = new Map<unknown, (step: Fields) => string | false>(
  Object.entries({
    linear: ({ a, b }) => !isFinite(a, b) && 'linear 参数非法',
    'map-range'({ inMin, inMax, outMin, outMax }) {
      if (!isFinite(inMin, inMax, outMin, outMax)) return 'map-range 参数非法';
      return inMin === inMax && 'map-range 的 inMin 不能等于 inMax（会除零）';
    },
    invert: ({ base }) => !isFinite(base) && 'invert 参数非法',
    round: () => false,
    clamp: (step) => !isRange(step) && 'clamp 需 min < max 且均为有限数',
    fixed: ({ digits }) =>
      !(Number.isInteger(digits) && (digits as number) >= 0 && (digits as number) <= 6) &&
      'fixed.digits 需为 0-6 的整数',
  } satisfies Record<Transform['op'], (step: Fields) => string | false>),
);

/** Everything that is wrong with a rule, in words for whoever wrote it. */
export function validateConfig(config: unknown): string[] {
  if (!config || typeof config !== 'object') return ['配置不是对象'];
  const { key, version, unit, descTemplate, output, sources, transforms, bands, secondary } =
    config as Fields;
  const faults: string[] = [];
  const test = (isFaulty: boolean, fault: string) => void (isFaulty && faults.push(fault));

  test(!isText(key), '缺少 key');
  test(!isText(version), '缺少 version');
  test(typeof unit !== 'string', '缺少 unit');
  test(!isText(descTemplate), '缺少 descTemplate');
  test(!OUTPUTS.includes(output), `未知 output ${String(output)}`);

  if (isFilledList(sources)) {
    for (const source of sources) {
      const field = String(source.field);
      test(!INPUTS.includes(source.field), `未知输入字段 ${field}`);
      test(!isRange(source), `字段 ${field} 的 min/max 非法`);
    }
  } else faults.push('sources 必须是非空数组');

  if (Array.isArray(transforms)) {
    for (const step of transforms as Fields[]) {
      const faultOf = STEP_FAULTS.get(step.op);
      const fault = faultOf ? faultOf(step) : `未知算子 ${String(step.op)}`;
      if (fault) faults.push(fault);
    }
  } else faults.push('transforms 必须是数组');

  if (isFilledList(bands)) {
    bands.forEach(({ max, level, levelText, text }, index) => {
      test(!isFinite(max) && max !== Infinity, 'band.max 非法');
      test(index > 0 && (max as number) < (bands[index - 1].max as number), 'bands 必须按 max 升序');
      test(!LEVELS.includes(level), `未知 level ${String(level)}`);
      test(!isText(levelText), '缺少 levelText');
      test(output === 'banded' && !isText(text), 'banded 输出的每档必须有 text');
    });
  } else faults.push('bands 必须是非空数组');

  if (output === 'paired') {
    if (!secondary || typeof secondary !== 'object') faults.push('paired 输出必须配 secondary');
    else {
      const pair = secondary as Fields;
      test(
        !isFinite(pair.ratio, pair.offset) || !isRange(pair),
        'secondary 需 ratio/offset 为有限数，且 min < max',
      );
    }
  }
  return faults;
}
