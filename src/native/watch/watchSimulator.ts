import { EventEmitter } from 'expo';

import { createTicker } from '../ring/simulator/ticker';
import { SIMULATED_SCALE } from '../scale/scaleSimulator';
import { absentWatch } from './absentWatch';
import type { VeepooModule, WatchEvents } from './veepooModule';

/** For whoever tries the app out. */
interface WatchControls {
  fault: 'no-permission' | 'bluetooth-off' | 'out-of-range' | null;
}

const NEAR_BY = [
  { address: '02:59:48:57:00:01', name: 'Watch GT 46', rssi: -58 },
  { address: '02:59:48:57:00:02', name: 'Smart Band 8', rssi: -71 },
  { ...SIMULATED_SCALE, rssi: -62 },
];

/** Two wearables and a scale within reach. The app finds them here and measures nothing with them. */
export function createWatchSimulator(): VeepooModule & WatchControls {
  const events = new EventEmitter<WatchEvents>();
  const scan = createTicker((ms, work) => setTimeout(work, ms));
  const mayScan = async () => simulator.fault !== 'no-permission';

  const simulator: VeepooModule & WatchControls = {
    ...absentWatch,
    fault: null,
    hasPermissions: mayScan,
    requestPermissions: mayScan,
    async startScan(nameFragments) {
      if (simulator.fault === 'bluetooth-off') throw new Error('手机蓝牙未开启，请在系统设置中开启后重试');
      const isMeant = ({ name }: { name: string }) =>
        nameFragments.some((fragment) => name.toLowerCase().includes(fragment));
      const found = NEAR_BY.filter(isMeant);
      scan.start(1500, (round) => {
        if (simulator.fault === 'out-of-range') return;
        for (const { rssi, ...device } of found.slice(0, round)) {
          events.emit('onScanResult', { ...device, rssi: rssi + (round % 3) });
        }
      });
    },
    stopScan: async () => scan.stop(),
    addListener: (name, listener) => events.addListener(name, listener),
  };
  return simulator;
}
