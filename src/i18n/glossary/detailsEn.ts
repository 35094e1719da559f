import { BASIS_EN } from './details/en/basis';
import { BRAND_EN } from './details/en/brand';
import { CLASSIC_EN } from './details/en/classic';
import { CONSTITUTION_EN } from './details/en/constitution';
import { CULTURE_EN } from './details/en/culture';
import { HERB_EN } from './details/en/herb';
import { ORGAN_EN } from './details/en/organ';
import { PRACTICE_EN } from './details/en/practice';
import { SOLAR_EN } from './details/en/solar';
import { SYNDROME_EN } from './details/en/syndrome';
import { TIME_EN } from './details/en/time';
import { WUXING_EN } from './details/en/wuxing';
import { WUYIN_EN } from './details/en/wuyin';

/** Long explanations in English, by the term as the glossary writes it. */
export const GLOSSARY_DETAIL_EN: Readonly<Record<string, string>> = {
  ...BASIS_EN,
  ...WUXING_EN,
  ...CONSTITUTION_EN,
  ...ORGAN_EN,
  ...SYNDROME_EN,
  ...PRACTICE_EN,
  ...SOLAR_EN,
  ...WUYIN_EN,
  ...HERB_EN,
  ...TIME_EN,
  ...CLASSIC_EN,
  ...BRAND_EN,
  ...CULTURE_EN,
};
