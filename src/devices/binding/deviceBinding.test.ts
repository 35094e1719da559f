import type { RingScanResult } from '@/native/ring/chipletRing';
import { forgetRing } from '@/ring/link/reconnectRing';
import { RingApi } from '@/ring/link/ringApi';

import { findCatalogDevice } from '../catalogue/deviceCatalogue';
import { createDeviceBinding, type DeviceBindMethod } from './deviceBinding';

jest.mock('@/ring/link/reconnectRing', () => ({ forgetRing: jest.fn() }));
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  callServer: (path: string, { method, body }: { method?: string; body?: unknown } = {}) =>
    mockAnswer(`${method ?? 'POST'} ${path}`, body),
}));

const mockAnswer = jest.fn();
const ring: RingScanResult = { address: 'aa:bb:cc:00:11:22', name: 'R1', rssi: -50 };
let find: (found: RingScanResult) => void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(RingApi, 'isRingSupported').mockReturnValue(true);
  jest.spyOn(RingApi, 'requestPermissions').mockResolvedValue(true);
  jest.spyOn(RingApi, 'isConnected').mockResolvedValue(false);
  jest.spyOn(RingApi, 'startScan').mockResolvedValue();
  jest.spyOn(RingApi, 'stopScan').mockResolvedValue();
  jest.spyOn(RingApi, 'flashLed').mockResolvedValue();
  jest.spyOn(RingApi, 'connect').mockResolvedValue();
  jest.spyOn(RingApi, 'getBattery').mockResolvedValue(81.6);
  jest.spyOn(RingApi, 'onScanResult').mockImplementation((listener) => {
    find = listener;
    return { remove() {} };
  });
  mockAnswer.mockReset().mockResolvedValue({ id: 'd1' });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const bindingOf = (key: string, method: DeviceBindMethod) =>
  createDeviceBinding(findCatalogDevice(key)!, method);
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test('a ring is found, paired, registered and shows its battery', async () => {
  const binding = bindingOf('yaoheng-ring', 'bluetooth');
  void binding.startSearch({ isBound: false });
  await pass(100);
  find({ ...ring, rssi: -80 });
  find({ ...ring, address: 'AA:BB:CC:00:11:33', rssi: -60 });
  binding.showFinds(false);
  find(ring);
  expect(binding.state.getState()).toMatchObject({ finds: [ring, { rssi: -60 }], isListOpen: false });
  binding.pick(ring);
  await pass(1400);
  expect(mockAnswer).toHaveBeenCalledWith('POST devices', {
    name: '曜衡智能戒指',
    brand: '澄岚',
    model: 'YaoHeng-R1',
    category: 'chenglan',
    address: 'AA:BB:CC:00:11:22',
  });
  await pass(1200);
  expect(binding.state.getState()).toMatchObject({ phase: 'success', battery: 82 });
});

test('what cannot be read yet is registered by its number or its account, and counts as connected nowhere', async () => {
  const monitor = bindingOf('omron-bp', 'bluetooth');
  await monitor.startSearch({ isBound: false });
  expect(monitor.state.getState()).toMatchObject({
    phase: 'confirm',
    failure: expect.stringMatching(/输入信息添加/),
  });
  monitor.enterBy('manual');
  const app = bindingOf('huawei-health', 'app');
  app.authorize();
  for (const binding of [monitor, app]) {
    void binding.match();
    await pass(2600);
    expect(binding.state.getState()).toMatchObject({ phase: 'success' });
  }
  expect(mockAnswer.mock.calls.map(([call]) => call)).toEqual(['POST devices', 'POST devices']);
});

test('each failure leads back to where another try begins', async () => {
  const binding = bindingOf('yaoheng-ring', 'bluetooth');
  const failsWith = async (failure: RegExp) => {
    void binding.startSearch({ isBound: true });
    await pass(12_000);
    expect(binding.state.getState()).toMatchObject({
      phase: 'confirm',
      failure: expect.stringMatching(failure),
    });
  };
  await failsWith(/未发现戒指/);
  jest.mocked(RingApi.isConnected).mockResolvedValueOnce(true);
  await failsWith(/戒指已连接/);
  jest.mocked(RingApi.requestPermissions).mockResolvedValueOnce(false);
  await failsWith(/未获得蓝牙/);
  jest.mocked(RingApi.startScan).mockRejectedValueOnce(new Error('[ringQueue] startScan 超时'));
  await failsWith(/蓝牙搜索失败/);

  mockAnswer.mockResolvedValue({});
  binding.pick(ring);
  await pass(1400);
  expect(binding.state.getState()).toMatchObject({ phase: 'confirm', failure: '绑定失败' });
  expect(forgetRing).toHaveBeenCalled();
});

test('whoever leaves before the registration registers nothing', async () => {
  const binding = bindingOf('volai-scale', 'manual');
  void binding.match();
  await pass(1300);
  binding.leave();
  await pass(5000);
  expect(mockAnswer).not.toHaveBeenCalled();
});
