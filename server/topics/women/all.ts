import { AFTER_BIRTH } from './afterBirth';
import { BREASTS } from './breasts';
import { CERVIX_AND_VAGINA } from './cervixAndVagina';
import { GETTING_PREGNANT } from './gettingPregnant';
import { LOVE_AND_CONTRACEPTION } from './loveAndContraception';
import { MENOPAUSE } from './menopause';
import { NURSING } from './nursing';
import { PERIODS } from './periods';
import { WOMB } from './womb';
import type { Topic } from '../topic';

export const WOMEN: readonly Topic[] = [
  ...PERIODS,
  ...MENOPAUSE,
  ...BREASTS,
  ...WOMB,
  ...CERVIX_AND_VAGINA,
  ...LOVE_AND_CONTRACEPTION,
  ...GETTING_PREGNANT,
  ...AFTER_BIRTH,
  ...NURSING,
];
