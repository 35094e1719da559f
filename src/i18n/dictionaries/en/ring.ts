import type { UiDictionary } from '../uiDictionary';

export const RING_EN: UiDictionary = {
  '手机蓝牙未开启，请在系统设置中开启后重试':
    'Bluetooth is off. Turn it on in the system settings and try again.',
  '未获得蓝牙与定位权限，无法搜索戒指，请在系统设置中授权后重试':
    'Searching needs Bluetooth and location. Allow them in the system settings and try again.',
  '智能戒指已连接，可直接进行测量': 'Your ring is connected and ready to measure.',
  '智能戒指未连接，请佩戴戒指后重试或到设备管理重新连接':
    'Your ring isn’t connected. Put it on and try again, or reconnect it under Devices.',

  心率变异性: 'Heart rate variability',
  压力指数: 'Stress index',
  紧急: 'Urgent',
  提醒: 'Notice',
  '【{level}】{metric}{direction}：{value}（阈值 {threshold}）':
    '{level}: {metric} {direction}, {value} (threshold {threshold})',
  澄岚健康预警: 'Chenglan health alert',
  '【澄岚健康预警】{name} 体征异常': 'Chenglan health alert: {name} has an abnormal vital sign',
  '（结果仅供参考，如感不适请及时就医或联系家人）':
    '(For reference only. If you feel unwell, see a doctor or call your family.)',
  体征异常紧急预警: 'Urgent: abnormal vital sign',
  '仅供参考，不构成诊断': 'For reference only, not a diagnosis',
  立即通知家人: 'Tell my family now',
  '有家人未能收到预警，请直接联系他们': 'The alert didn’t reach everyone. Please call them.',
  '尚未设置预警接收人，可在预警页添加':
    'Nobody hears of your alerts yet. Add your family under Health Alerts.',
  我已知悉: 'Got it',
};
