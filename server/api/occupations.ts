import type { Area } from '../core/area';
import { speakerOf } from '../core/speaker';
import { OCCUPATIONS_IN_ENGLISH } from '../english/occupations';
import { OCCUPATIONS } from '../occupations/occupations';

export default {
  'GET /': (call) => speakerOf(call, OCCUPATIONS_IN_ENGLISH).all(OCCUPATIONS),
} satisfies Area;
