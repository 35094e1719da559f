import type { Area } from '../../core/area';
import { laidOver } from '../../core/laidOver';
import { refuse } from '../../core/refuse';
import { readArchiveSwitches, writeArchiveSwitches } from '../../archive/notifySettings';
import { readChoices } from '../../archive/readChoices';

export default {
  'GET /': ({ mine }) => ({ settings: readArchiveSwitches(mine) }),

  'PUT /'({ mine, body }) {
    const sent = readChoices(body.settings, [true, false]) ?? refuse(400, '没有收到要保存的设置');
    writeArchiveSwitches(mine, laidOver(readArchiveSwitches(mine), sent, body.before));
  },
} satisfies Area;
