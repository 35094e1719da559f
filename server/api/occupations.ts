import type { Area } from '../core/area';
import { OCCUPATIONS } from '../occupations/occupations';

export default { 'GET /': () => OCCUPATIONS } satisfies Area;
