import { VISION_SLOTS } from '@/store/console/session/visionSlots';
import type { NineType } from '@/almanac/nineTypes';
import type { Area } from '../../core/area';
import { typeOfBytes } from '../../core/fileTypes';
import { observe } from '../../inquiry/observation';
import { refuse } from '../../core/refuse';
import { storeOf } from '../../stores/storeSessions';

export default {
  async 'POST /'(call) {
    const { deviceId, records } = storeOf(call);
    const { slot, file } = call.body;
    const known = VISION_SLOTS.find(({ key }) => key === slot);
    if (!known || !(file instanceof File)) return refuse(400, '请上传一张照片');
    const photo = await file.bytes();
    if (typeOfBytes(photo).category !== 'image') return refuse(415, '这不是一张照片，请重拍');

    const customer = records.one<{ leaning: NineType }>(`inquiry/${deviceId}`);
    const { leaning, finding } = observe(known.key, photo, customer.read()?.leaning);
    customer.write({ leaning });
    const { key } = await call.uploads.save(file);
    return { ...finding, imageUrl: `${call.origin}/uploads/${key}`, imageKey: key };
  },
} satisfies Area;
