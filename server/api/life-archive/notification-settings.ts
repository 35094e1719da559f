import type { Area } from '../../core/area';
import { laidOver } from '../../core/laidOver';
import { refuse } from '../../core/refuse';
import { notifySettingsOf } from '../../archive/notifySettings';
import { readChoices } from '../../archive/readChoices';

export default {
  'GET /': ({ mine }) => notifySettingsOf(mine).read() ?? { settings: {} },

  'PUT /'({ mine, body }) {
    const sent = readChoices(body.settings, [true, false]) ?? refuse(400, '没有收到要保存的设置');
    const stored = notifySettingsOf(mine);
    stored.write({ settings: laidOver(stored.read()?.settings, sent, body.before) });
  },
} satisfies Area;
