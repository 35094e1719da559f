import type { Area } from '../core/area';
import { modelSet } from '../core/modelSet';

/** Texts, "1" and "0": an app that is offline goes on with the last ones it read. */
const REMOTE_CONFIG = {
  MAINTENANCE_MODE: '0',
  SIGNUP_ENABLED: '1',
  /** Whether anything is recognised in photos and scans; a service that says nothing of it does so. */
  READS_PHOTOS: '0',
  /** Whether the web version shows a code to sign in by. */
  SIGNS_IN_WEB: '0',
  /** Whether genetic data count in what is judged and advised. */
  HEEDS_GENES: '0',
};

/** Whether what people say also goes to a language model, and to which. */
function modelTold() {
  const model = modelSet();
  return {
    HAS_MODEL: model ? '1' : '0',
    MODEL_NAME: model?.name ?? '',
    /** Whether the scanner recognises plants, animals, things and food. */
    KNOWS_THINGS: model?.sees ? '1' : '0',
  };
}

export default {
  'GET /config': () => ({ ...REMOTE_CONFIG, ...modelTold() }),
} satisfies Area;
