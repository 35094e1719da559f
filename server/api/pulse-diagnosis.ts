import type { Area } from '../core/area';
import { speakerOf } from '../assistant/talk/conversations';

export default {
  'GET /latest': (call) => speakerOf(call).many('pulse-diagnoses').list({ limit: 1 }).at(0),
} satisfies Area;
