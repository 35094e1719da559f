import { textOf } from '@/core/requests/replyFields';
import { VISION_SLOTS } from '@/store/console/session/visionSlots';
import type { Area } from '../../core/area';
import { taking } from '../../core/intake';
import { refuse } from '../../core/refuse';
import { storeOf } from '../../stores/storeSessions';
import { customerOf, keepVisitPhoto } from '../../stores/visitPhotos';

/** No eye is at hand here: a photo is kept for the report, and what it shows counts for nothing. */
const UNREAD = { valid: true, observation: '', signs: [], quality: 'good' };

export default {
  'POST /': taking({ from: 'anybody', file: { only: ['image'] } }, async (call) => {
    const store = storeOf(call);
    const { file, body } = call;
    const known = VISION_SLOTS.find(({ key }) => key === body.slot) ?? refuse(400, '请上传一张照片');
    const key = await keepVisitPhoto(call, customerOf(store.id, textOf(body.customer)), file);
    const { part, label } = known;
    const picture = { imageUrl: call.uploads.addressOf(key, call), imageKey: key };
    return { ...UNREAD, slot: known.key, part, label, ...picture };
  }),
} satisfies Area;
