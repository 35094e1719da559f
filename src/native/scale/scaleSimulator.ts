import { EventEmitter } from 'expo';

import { createTicker } from '../ring/simulator/ticker';
import type { ScaleEvents, ScaleModule } from './bodyScaleModule';

export const SIMULATED_SCALE = { address: '02:59:48:53:00:01', name: 'Volai FG2508WB' };

/** For whoever tries the app out. */
interface ScaleControls {
  fault: 'no-permission' | 'out-of-range' | null;
  /** Of whoever steps on it, in kilograms. */
  weight: number;
}

/** Parts of the weight that the scale shows while somebody steps on it and comes to rest. */
const STEPPING_ON = [0, 0, 0, 0.28, 0.66, 0.93, 1.02, 0.99, 1];

/** A scale that somebody steps on once, as soon as the app listens. */
export function createScaleSimulator(): ScaleModule & ScaleControls {
  const events = new EventEmitter<ScaleEvents>();
  const weighing = createTicker((ms, work) => setTimeout(work, ms));
  const isAllowed = async () => simulator.fault !== 'no-permission';

  async function weigh() {
    if (simulator.fault === 'out-of-range') return false;
    weighing.start(400, (round) => {
      const stabilized = round > STEPPING_ON.length;
      if (stabilized) weighing.stop();
      const weight = Math.round(simulator.weight * (STEPPING_ON[round - 1] ?? 1) * 10) / 10;
      events.emit('onScaleData', { address: SIMULATED_SCALE.address, weight, stabilized, rssi: -60 });
    });
    return true;
  }
  async function rest() {
    weighing.stop();
    return true;
  }

  const simulator: ScaleModule & ScaleControls = {
    fault: null,
    weight: 56.4,
    isSupported: async () => true,
    hasPermissions: isAllowed,
    requestPermissions: isAllowed,
    startScan: weigh,
    stopScan: rest,
    connectScale: (address) =>
      address.toUpperCase() === SIMULATED_SCALE.address ? weigh() : Promise.resolve(false),
    disconnectScale: rest,
    addListener: (name, listener) => events.addListener(name, listener),
  };
  return simulator;
}
