import type { DeviceRecord } from '@/devices/deviceRecords';
import { daysAgo, type Sample } from '../household/fillSamples';

type Device = Omit<DeviceRecord, 'id'>;

const fill: Sample = ({ records, userId }) => {
  const devices = records.of(userId).many<Device>('devices');
  devices.put(
    { name: '曜衡戒指', category: 'chenglan', model: 'yaoheng-r1', status: 'connected', battery: 82 },
    { at: daysAgo(32, '20:10') },
  );
  devices.put(
    { name: '沃莱体脂秤', category: 'third_party', model: 'i31', status: 'connected' },
    { at: daysAgo(20, '07:30') },
  );
};

export default fill;
