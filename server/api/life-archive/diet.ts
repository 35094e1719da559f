import { MOST_TASTES, wrongDiet, type DietRecord } from '@/analyses/forms/dietRecord';
import { textOf, textsOf } from '@/core/requests/replyFields';
import { toldBy } from '../../archive/told';
import type { Area } from '../../core/area';
import { laidOver } from '../../core/laidOver';
import { refuse } from '../../core/refuse';
import { tellAndKeepFit } from '../../cultivation/keepCalendarFit';

const LONGEST = 300;

export default {
  'GET /': ({ mine }) => toldBy(mine, 'diet').read() ?? { source: 'none' },

  'POST /'({ mine, body }) {
    const told = (text: unknown) => textOf(text).trim().slice(0, LONGEST);
    const sent = {
      staples: told(body.staples),
      taste: textsOf(body.taste).map(told),
      hometown: told(body.hometown),
      avoid: told(body.avoid),
      description: told(body.description),
    };
    const record = toldBy<DietRecord & { source?: string }>(mine, 'diet');
    const { taste, ...texts } = laidOver<DietRecord>(record.read(), sent, body.before);
    const diet = { ...texts, taste: taste.slice(0, MOST_TASTES) };
    const wrong = wrongDiet(diet);
    if (wrong) refuse(400, wrong);
    tellAndKeepFit(mine, () => record.write({ ...diet, source: 'user' }));
    return null;
  },
} satisfies Area;
