import type { DeviceRecord } from '@/settings/hub/devices';
import type { Area } from '../core/area';

export default {
  'GET /': ({ mine }) => mine.many<Omit<DeviceRecord, 'id'>>('devices').list(),
} satisfies Area;
