import { entryIn } from '@/almanac/entryIn';
import { validateConfig } from './checkAlgorithm';
import { DEFAULT_ALGORITHMS } from './defaultAlgorithms';
import {
  ALGORITHM_SCHEMA_VERSION,
  estimateBy,
  type DerivedVitalResult,
  type VitalAlgorithmConfig,
  type VitalEstimateInputs,
} from './vitalAlgorithm';

/** Rules that take the place of the built-in ones, indicator by indicator. */
export type VitalAlgorithmBundle = {
  schemaVersion: number;
  bundleVersion: string;
  algorithms: Readonly<Record<string, readonly VitalAlgorithmConfig[]>>;
};

let accepted: VitalAlgorithmBundle | null = null;

const configsFor = (key: string): readonly VitalAlgorithmConfig[] =>
  entryIn(accepted?.algorithms, key) ?? entryIn(DEFAULT_ALGORITHMS, key) ?? [];

/** Estimates an indicator from what was measured; null when that is not enough. */
export const deriveByKey = (key: string, inputs: VitalEstimateInputs): DerivedVitalResult | null =>
  estimateBy(configsFor(key), inputs);

export const isDerivable = (key: string): boolean => configsFor(key).length > 0;

export const derivableKeys = (): ReadonlySet<string> =>
  new Set([...Object.keys(DEFAULT_ALGORITHMS), ...Object.keys(accepted?.algorithms ?? {})]);

export const activeBundleInfo = (): string => (accepted ? `remote:${accepted.bundleVersion}` : 'builtin');

/** Everything that is wrong with a bundle. */
export function validateBundle(bundle: unknown): string[] {
  if (!bundle || typeof bundle !== 'object') return ['配置包不是对象'];
  const { schemaVersion, bundleVersion, algorithms } = bundle as Partial<VitalAlgorithmBundle>;
  if (schemaVersion !== ALGORITHM_SCHEMA_VERSION) {
    return [`schemaVersion 不匹配（收到 ${String(schemaVersion)}，本端 ${ALGORITHM_SCHEMA_VERSION}）`];
  }
  if (typeof bundleVersion !== 'string' || !bundleVersion) return ['缺少 bundleVersion'];
  if (!algorithms || typeof algorithms !== 'object') return ['缺少 algorithms'];
  return Object.entries(algorithms).flatMap(([key, rules]) => {
    if (!Array.isArray(rules) || rules.length === 0) return [`${key}: 必须是非空数组`];
    return (rules as VitalAlgorithmConfig[]).flatMap((rule) => {
      const faults = validateConfig(rule);
      if (faults.length) return [`${key}: ${faults.join('; ')}`];
      return rule.key === key ? [] : [`${key}: 配置内 key 为 ${rule.key}，不一致`];
    });
  });
}

/** False leaves the rules as they are. */
export function applyBundle(bundle: unknown): boolean {
  const faults = validateBundle(bundle);
  if (faults.length) {
    console.warn(`[vitalAlgorithm] 远程配置校验未通过：${faults.join(' | ')}`);
    return false;
  }
  accepted = bundle as VitalAlgorithmBundle;
  console.warn(`[vitalAlgorithm] 已启用远程算法配置 ${accepted.bundleVersion}`);
  return true;
}

export function resetToDefaults(): void {
  accepted = null;
}
