import type { Area } from '../../core/area';
import { refuse } from '../../core/refuse';
import { readChoices } from '../../archive/readChoices';

type NotifySettings = { settings: Record<string, boolean> };

/** What is not named is on. */
export default {
  'GET /': ({ mine }) => mine.one<NotifySettings>('archive-notifications').read() ?? { settings: {} },

  'PUT /'({ mine, body }) {
    const settings = readChoices(body.settings, [true, false]) ?? refuse(400, '没有收到要保存的设置');
    mine.one<NotifySettings>('archive-notifications').write({ settings });
  },
} satisfies Area;
