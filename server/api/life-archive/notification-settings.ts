import type { Area } from '../../core/area';
import { laidOver } from '../../core/laidOver';
import { refuse } from '../../core/refuse';
import { readChoices } from '../../archive/readChoices';

type NotifySettings = { settings: Record<string, boolean> };

/** What is not named is on. */
export default {
  'GET /': ({ mine }) => mine.one<NotifySettings>('archive-notifications').read() ?? { settings: {} },

  'PUT /'({ mine, body }) {
    const sent = readChoices(body.settings, [true, false]) ?? refuse(400, '没有收到要保存的设置');
    const stored = mine.one<NotifySettings>('archive-notifications');
    stored.write({ settings: laidOver(stored.read()?.settings, sent, body.before) });
  },
} satisfies Area;
