import type { UiDictionary } from '../uiDictionary';

export const RING_EN: UiDictionary = {
  '手机蓝牙未开启，请在系统设置中开启后重试':
    'Bluetooth is off. Turn it on in the system settings and try again.',
  '未获得蓝牙与定位权限，无法搜索戒指，请在系统设置中授权后重试':
    'Searching needs Bluetooth and location. Allow them in the system settings and try again.',
  '智能戒指已连接，可直接进行测量': 'Your ring is connected and ready to measure.',
  '智能戒指未连接，请佩戴戒指后重试或到设备管理重新连接':
    'Your ring isn’t connected. Put it on and try again, or reconnect it under Devices.',
};
