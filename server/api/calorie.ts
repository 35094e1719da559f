import { fmtDate } from '@/almanac/calendarDays';
import { calorieSummary, noteIntake, removeIntake, setGoal } from '../archive/calories';
import { foodInPhoto } from '../archive/foodInPhoto';
import { inTransaction } from '../tables/inTransaction';
import type { Area } from '../core/area';
import { dayAsked } from '../core/dayAsked';
import { typeOfBytes } from '../core/fileTypes';
import { refuse } from '../core/refuse';

const MOST_MB = 10;

export default {
  'GET /summary': (call) => calorieSummary(call.mine, fmtDate(dayAsked(call))),

  'POST /intakes': (call) => inTransaction(call.db, () => noteIntake(call.mine, call.body)),

  'DELETE /intakes/:id': ({ mine, params }) => removeIntake(mine, params.id),

  'PUT /goal': ({ mine, body }) => setGoal(mine, body),

  /** The photo is looked at and not kept. */
  async 'POST /recognize'({ userId, body: { file } }) {
    if (!userId || !(file instanceof File) || !file.size) return refuse(400, '没有收到照片');
    if (file.size > MOST_MB * 1024 * 1024) refuse(413, `照片不能超过 ${MOST_MB} MB`);
    if (typeOfBytes(await file.bytes()).category !== 'image') refuse(415, '这不是一张照片，请重拍');
    return foodInPhoto(file);
  },
} satisfies Area;
