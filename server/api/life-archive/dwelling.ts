import { NO_DWELLING, wrongDwelling, type DwellingRecord } from '@/analyses/forms/dwellingRecord';
import { textOf } from '@/core/requests/replyFields';
import { toldBy } from '../../archive/told';
import type { Area } from '../../core/area';
import { laidOver } from '../../core/laidOver';
import { refuse } from '../../core/refuse';

const LONGEST = 500;

export default {
  'GET /': ({ mine }) => toldBy(mine, 'dwelling').read() ?? { source: 'none' },

  'POST /'({ mine, body }) {
    const texts = Object.keys(NO_DWELLING).map((key) => [key, textOf(body[key]).trim().slice(0, LONGEST)]);
    const record = toldBy<DwellingRecord & { source?: string }>(mine, 'dwelling');
    const dwelling = laidOver(record.read(), Object.fromEntries(texts) as DwellingRecord, body.before);
    const wrong = wrongDwelling(dwelling);
    if (wrong) refuse(400, wrong);
    record.write({ ...dwelling, source: 'user' });
    return null;
  },
} satisfies Area;
