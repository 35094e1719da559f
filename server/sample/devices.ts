import type { DeviceRecord } from '@/core/devices/deviceRecords';
import { takeOver } from '../devices/deviceOwners';
import { daysAgo, type Sample } from '../household/household';

type Device = Omit<DeviceRecord, 'id'>;

/** As the app registers them. The addresses are those of the simulated ring and scale. */
const fill: Sample = (household) => {
  const devices = household.records.of(household.userId).many<Device>('devices');
  const bind = (device: Device, at: number) => devices.put(takeOver(household, device, at), { at });
  bind(
    {
      name: '曜衡智能戒指',
      category: 'chenglan',
      brand: '澄岚',
      model: 'YaoHeng-R1',
      address: '02:59:48:52:00:01',
      status: 'connected',
      battery: 82,
    },
    daysAgo(32, '20:10'),
  );
  bind(
    {
      name: '智能体脂秤 · Volai FG2508WB',
      category: 'medical',
      brand: '沃莱科技',
      model: 'FG2508WB',
      address: '02:59:48:53:00:01',
      status: 'connected',
    },
    daysAgo(20, '07:30'),
  );
};

export default fill;
