import { BASIS_ZH } from './details/zh/basis';
import { BRAND_ZH } from './details/zh/brand';
import { CLASSIC_ZH } from './details/zh/classic';
import { CONSTITUTION_ZH } from './details/zh/constitution';
import { CULTURE_ZH } from './details/zh/culture';
import { HERB_ZH } from './details/zh/herb';
import { ORGAN_ZH } from './details/zh/organ';
import { PRACTICE_ZH } from './details/zh/practice';
import { SOLAR_ZH } from './details/zh/solar';
import { SYNDROME_ZH } from './details/zh/syndrome';
import { TIME_ZH } from './details/zh/time';
import { WUXING_ZH } from './details/zh/wuxing';
import { WUYIN_ZH } from './details/zh/wuyin';

/** Long explanations in Simplified Chinese, by the term as the glossary writes it. */
export const GLOSSARY_DETAIL_ZH: Readonly<Record<string, string>> = {
  ...BASIS_ZH,
  ...WUXING_ZH,
  ...CONSTITUTION_ZH,
  ...ORGAN_ZH,
  ...SYNDROME_ZH,
  ...PRACTICE_ZH,
  ...SOLAR_ZH,
  ...WUYIN_ZH,
  ...HERB_ZH,
  ...TIME_ZH,
  ...CLASSIC_ZH,
  ...BRAND_ZH,
  ...CULTURE_ZH,
};
