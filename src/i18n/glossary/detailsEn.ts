import { BASIS_EN } from './details/en/basis';
import { CONSTITUTION_EN } from './details/en/constitution';
import { HERB_EN } from './details/en/herb';
import { ORGAN_EN } from './details/en/organ';
import { PRACTICE_EN } from './details/en/practice';
import { SYNDROME_EN } from './details/en/syndrome';
import { WUXING_EN } from './details/en/wuxing';

/** Long explanations in English, by the term as the glossary writes it. */
export const GLOSSARY_DETAIL_EN: Readonly<Record<string, string>> = {
  ...BASIS_EN,
  ...WUXING_EN,
  ...CONSTITUTION_EN,
  ...ORGAN_EN,
  ...SYNDROME_EN,
  ...PRACTICE_EN,
  ...HERB_EN,
};
