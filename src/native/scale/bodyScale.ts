import type { ScaleModule, ScaleReading } from './bodyScaleModule';
import { scaleModule } from './scaleModule';

const no = async () => false;
const refuse = async (): Promise<never> => {
  throw new Error('ERR_SCALE_UNSUPPORTED');
};

/** The app's one way to a body-fat scale, also in a build without its module. */
export const BodyScale: Omit<ScaleModule, 'addListener'> = {
  isSupported: () => (scaleModule?.isSupported ?? no)(),
  hasPermissions: () => (scaleModule?.hasPermissions ?? no)(),
  requestPermissions: () => (scaleModule?.requestPermissions ?? refuse)(),
  startScan: () => (scaleModule?.startScan ?? refuse)(),
  stopScan: () => (scaleModule?.stopScan ?? no)(),
  connectScale: (address) => (scaleModule?.connectScale ?? refuse)(address),
  disconnectScale: () => (scaleModule?.disconnectScale ?? no)(),
};

/** Hears every reading while a scan runs or a scale is connected. */
export const subscribeScaleData = (listener: (reading: ScaleReading) => void): { remove(): void } =>
  scaleModule?.addListener('onScaleData', listener) ?? { remove() {} };
