import { MOST_TASTES, wrongDiet } from '@/analyses/forms/dietRecord';
import { textOf, textsOf } from '@/core/requests/replyFields';
import { toldBy } from '../../archive/told';
import type { Area } from '../../core/area';
import { refuse } from '../../core/refuse';

const LONGEST = 300;

export default {
  'GET /': ({ mine }) => toldBy(mine, 'diet').read() ?? { source: 'none' },

  'POST /'({ mine, body }) {
    const told = (text: unknown) => textOf(text).trim().slice(0, LONGEST);
    const diet = {
      staples: told(body.staples),
      taste: textsOf(body.taste).map(told).slice(0, MOST_TASTES),
      hometown: told(body.hometown),
      avoid: told(body.avoid),
      description: told(body.description),
    };
    const wrong = wrongDiet(diet);
    if (wrong) refuse(400, wrong);
    toldBy(mine, 'diet').write({ source: 'user', ...diet });
    return null;
  },
} satisfies Area;
