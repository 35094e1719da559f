import { RingApi } from './ringApi';

// Unit tests run as on a phone whose build lacks the ring's module.
test('without the module nothing is found, nothing is linked, and who asks for more is told why', async () => {
  expect(RingApi.isRingSupported()).toBe(false);
  expect(await RingApi.isConnected()).toBe(false);
  expect(await RingApi.setWaveformStreaming(true)).toBe(false);
  expect(await RingApi.checkWearing()).toEqual({
    connected: false,
    wearing: false,
    reason: 'RING_NOT_CONNECTED',
  });
  await expect(RingApi.connect('02:59:48:52:00:01')).rejects.toThrow(
    '当前环境不支持戒指蓝牙功能，请在真机 App 中使用',
  );
  await expect(RingApi.getBattery()).rejects.toThrow('当前环境不支持戒指蓝牙功能');
  await expect(RingApi.stopMeasure()).resolves.toBeUndefined();
  RingApi.onMeasurement(() => {}).remove();
});
