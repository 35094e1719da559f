import { NO_DWELLING, wrongDwelling, type DwellingRecord } from '@/analyses/forms/dwellingRecord';
import { textOf } from '@/core/requests/replyFields';
import { toldBy } from '../../archive/told';
import type { Area } from '../../core/area';
import { refuse } from '../../core/refuse';

const LONGEST = 500;

export default {
  'GET /': ({ mine }) => toldBy(mine, 'dwelling').read() ?? { source: 'none' },

  'POST /'({ mine, body }) {
    const texts = Object.keys(NO_DWELLING).map((key) => [key, textOf(body[key]).trim().slice(0, LONGEST)]);
    const dwelling = Object.fromEntries(texts) as DwellingRecord;
    const wrong = wrongDwelling(dwelling);
    if (wrong) refuse(400, wrong);
    toldBy(mine, 'dwelling').write({ source: 'user', ...dwelling });
    return null;
  },
} satisfies Area;
