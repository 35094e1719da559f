import { VISION_SLOTS } from '@/store/console/session/visionSlots';
import type { Area } from '../../core/area';
import { typeOfBytes } from '../../core/fileTypes';
import { refuse } from '../../core/refuse';
import { storeOf } from '../../stores/storeSessions';

/** No eye is at hand here: a photo is kept for the report, and what it shows counts for nothing. */
const UNREAD = { valid: true, observation: '', signs: [], quality: 'good' };

export default {
  async 'POST /'(call) {
    storeOf(call);
    const { slot, file } = call.body;
    const known = VISION_SLOTS.find(({ key }) => key === slot);
    if (!known || !(file instanceof File)) return refuse(400, '请上传一张照片');
    if (typeOfBytes(await file.bytes()).category !== 'image') return refuse(415, '这不是一张照片，请重拍');

    const { key } = await call.uploads.save(file);
    const { part, label } = known;
    const picture = { imageUrl: `${call.origin}/uploads/${key}`, imageKey: key };
    return { ...UNREAD, slot: known.key, part, label, ...picture };
  },
} satisfies Area;
