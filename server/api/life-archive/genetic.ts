import { textOf } from '@/core/requests/replyFields';
import {
  GENETIC_FIELDS,
  geneticTexts,
  wrongGenetic,
  type GeneticTexts,
} from '@/family/genetic/geneticRecord';
import { toldBy } from '../../archive/told';
import type { Area } from '../../core/area';
import { taking } from '../../core/intake';
import { laidOver } from '../../core/laidOver';
import { refuse } from '../../core/refuse';
import { fieldsInReport } from '../../family/fieldsInReport';

const LONGEST = 500;

export default {
  'GET /': ({ mine }) => toldBy(mine, 'genetic').read() ?? null,

  'POST /'({ mine, body }) {
    const sent = GENETIC_FIELDS.map(({ key }) => [key, textOf(body[key]).slice(0, LONGEST)]);
    const stored = toldBy<GeneticTexts>(mine, 'genetic');
    const texts = geneticTexts(laidOver(stored.read(), Object.fromEntries(sent), body.before));
    const wrong = wrongGenetic(texts);
    if (wrong) return refuse(400, wrong);
    const record = { source: 'user', ...texts };
    stored.write(record);
    return record;
  },

  /** The report is read and forgotten. */
  'POST /recognize': taking({ from: 'members', file: { mostMb: 10 } }, async ({ file }) => ({
    fields: await fieldsInReport(file),
    fileName: file.name,
  })),
} satisfies Area;
