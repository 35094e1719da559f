import { API } from '@/core/config/deployment';
import type { DeviceRecord } from '@/core/devices/deviceRecords';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

import { INSTRUCTIONS } from './deviceInstructions';

export type DeviceCategory = 'chenglan' | 'wearable' | 'third_party' | 'medical';

/** A device, or the health app of another maker, that can be bound. */
export type DeviceCatalogEntry = {
  key: string;
  /** It is registered under this name, so it is the same in every language, like brand and model. */
  name: string;
  category: DeviceCategory;
  brand: string;
  model: string;
  /** Found by Bluetooth, paired by a code that it shows, or linked by an account. */
  mode: 'bluetooth' | 'scan' | 'app';
  image: { uri: string } | null;
  icon: IconName;
  tagline: string;
  activation: string;
  guide: readonly [string, string, string];
  /** What an app shares once it is linked. */
  scopes?: readonly string[];
  /** Which account an app is linked by. */
  accountHint?: string;
  /** Found by Bluetooth, it can be bound by its QR code as well. */
  qrBind?: true;
  /** Other makers whose devices are bound as this one. */
  brands?: readonly string[];
  supports?: readonly string[];
  listed?: false;
};

export const CATEGORY_SECTIONS: readonly { key: DeviceCategory; title: string; desc: string }[] = zh([
  { key: 'chenglan', title: '生态硬件', desc: '澄岚生态智能穿戴设备' },
  { key: 'wearable', title: '智能穿戴', desc: '智能戒指/手表/手环 · 蓝牙直连或厂商应用同步' },
  { key: 'third_party', title: '健康应用', desc: '授权同步第三方健康数据' },
  { key: 'medical', title: '医疗器械', desc: '专业医疗级监测设备' },
]);

const picture = (file: string) => ({ uri: `${API}/assets/devices/${file}` });

/** Where several rows would do, the first one holds. */
export const DEVICE_CATALOG: readonly DeviceCatalogEntry[] = [
  {
    key: 'yaoheng-ring',
    name: '曜衡智能戒指',
    category: 'chenglan',
    brand: '澄岚',
    model: 'YaoHeng-R1',
    mode: 'bluetooth',
    image: picture('device-ring.png'),
    icon: 'ellipse-outline',
    tagline: '全天候体征监测 · 心率/血氧/睡眠',
    ...INSTRUCTIONS['yaoheng-ring'],
  },
  {
    key: 'muchuan-band',
    name: '沐川智能手环',
    category: 'chenglan',
    brand: '澄岚',
    model: 'MuChuan-B1',
    mode: 'bluetooth',
    image: picture('device-band.png'),
    icon: 'watch-outline',
    tagline: '智能织物手环 · 呼吸/睡眠无感监测',
    ...INSTRUCTIONS['muchuan-band'],
  },
  {
    key: 'apple-health',
    name: 'Apple 健康',
    category: 'third_party',
    brand: 'Apple',
    model: 'HealthKit',
    mode: 'app',
    image: null,
    icon: 'logo-apple',
    tagline: '同步步数、睡眠、心率等数据',
    scopes: zh(['步数与步行距离', '睡眠分析记录', '心率与血氧数据']),
    accountHint: zh('Apple ID（邮箱）'),
    ...INSTRUCTIONS['apple-health'],
  },
  {
    key: 'huawei-health',
    name: '华为运动健康',
    category: 'third_party',
    brand: '华为',
    model: 'HuaweiHealth',
    mode: 'app',
    image: null,
    icon: 'phone-portrait-outline',
    tagline: '同步运动记录与睡眠数据',
    scopes: zh(['运动记录', '睡眠数据', '心率数据']),
    accountHint: zh('华为账号（手机号/邮箱）'),
    ...INSTRUCTIONS['huawei-health'],
  },
  {
    key: 'wechat-sport',
    name: '微信运动',
    category: 'third_party',
    brand: '腾讯',
    model: 'WeRun',
    mode: 'app',
    image: null,
    icon: 'logo-wechat',
    tagline: '同步每日步数数据',
    scopes: zh(['每日步数', '运动里程']),
    accountHint: zh('微信号 / 手机号'),
    ...INSTRUCTIONS['wechat-sport'],
  },
  {
    key: 'volai-scale',
    name: '智能体脂秤',
    category: 'medical',
    brand: '沃莱科技',
    model: zh('FG2508WB / 主流体脂秤全系'),
    mode: 'bluetooth',
    image: picture('device-scale.png'),
    icon: 'scale-outline',
    tagline: '统一接口连接主流体脂秤 · 蓝牙广播自动识别品牌',
    qrBind: true,
    brands: ['沃莱科技', '小米', '华为', '云麦', 'Keep', '荣耀'],
    supports: ['体重', '体脂率', '品牌自动识别', '扫码绑定（沃莱）'],
    ...INSTRUCTIONS['volai-scale'],
  },
  {
    key: 'omron-bp',
    name: '智能血压计',
    category: 'medical',
    brand: '欧姆龙',
    model: 'HEM-7320',
    mode: 'bluetooth',
    image: picture('device-bp.png'),
    icon: 'pulse-outline',
    tagline: '医疗级血压监测 · 数据自动存档',
    ...INSTRUCTIONS['omron-bp'],
  },
  {
    key: 'lepu-ecg',
    name: '便携心电仪',
    category: 'medical',
    brand: '乐普',
    model: 'ER1',
    mode: 'bluetooth',
    image: picture('device-ecg.png'),
    icon: 'heart-outline',
    tagline: '单导联心电采集 · 30 秒出报告',
    ...INSTRUCTIONS['lepu-ecg'],
  },
  {
    key: 'sannuo-glucose',
    name: '智能血糖仪',
    category: 'medical',
    brand: '三诺',
    model: 'GA-3',
    mode: 'scan',
    image: picture('device-glucose.png'),
    icon: 'water-outline',
    tagline: '血糖监测 · 空腹/餐后自动分类',
    ...INSTRUCTIONS['sannuo-glucose'],
  },
  {
    key: 'ble-watch',
    name: '标准蓝牙手表/手环',
    category: 'wearable',
    brand: '通用标准 BLE',
    model: '支持标准健康服务的品牌手表/手环',
    mode: 'bluetooth',
    image: picture('device-watch.png'),
    icon: 'watch-outline',
    tagline: '扫描周边手表手环 · 蓝牙直连实时体征',
    supports: ['心率', '步数', '电量', '实时体征同步'],
    ...INSTRUCTIONS['ble-watch'],
  },
  {
    key: 'xiaomi-health',
    name: '小米运动健康',
    category: 'third_party',
    brand: '小米',
    model: 'Mi Fitness',
    mode: 'app',
    image: null,
    icon: 'phone-portrait-outline',
    tagline: '小米手环 / Watch 全系 · 步数心率睡眠同步',
    scopes: zh(['步数', '心率', '睡眠', '运动记录']),
    ...INSTRUCTIONS['xiaomi-health'],
  },
  {
    key: 'samsung-health',
    name: '三星健康',
    category: 'third_party',
    brand: '三星',
    model: 'Samsung Health',
    mode: 'app',
    image: null,
    icon: 'phone-portrait-outline',
    tagline: 'Galaxy Watch 全系 · 健康数据授权同步',
    scopes: zh(['步数', '心率', '睡眠', '运动记录', '压力']),
    ...INSTRUCTIONS['samsung-health'],
  },
  {
    key: 'keep-app',
    name: 'Keep',
    category: 'third_party',
    brand: 'Keep',
    model: 'Keep App',
    mode: 'app',
    image: null,
    icon: 'phone-portrait-outline',
    tagline: '运动课程记录 · 手环手表数据同步',
    scopes: zh(['运动记录', '体重', '体脂率', '训练时长']),
    listed: false,
    ...INSTRUCTIONS['keep-app'],
  },
  {
    key: 'codoon',
    name: '咕咚',
    category: 'third_party',
    brand: '咕咚',
    model: 'Codoon',
    mode: 'app',
    image: null,
    icon: 'phone-portrait-outline',
    tagline: '跑步骑行记录 · 运动手环数据同步',
    scopes: zh(['运动记录', '步数', '心率']),
    listed: false,
    ...INSTRUCTIONS['codoon'],
  },
  {
    key: 'zepp-life',
    name: 'Zepp Life（华米）',
    category: 'third_party',
    brand: '华米 Amazfit',
    model: 'Zepp Life',
    mode: 'app',
    image: null,
    icon: 'phone-portrait-outline',
    tagline: 'Amazfit 手表手环全系 · 数据授权同步',
    scopes: zh(['步数', '心率', '睡眠', '运动记录']),
    listed: false,
    ...INSTRUCTIONS['zepp-life'],
  },
  {
    key: 'garmin',
    name: 'Garmin Connect',
    category: 'third_party',
    brand: '佳明',
    model: 'Garmin Connect',
    mode: 'app',
    image: null,
    icon: 'phone-portrait-outline',
    tagline: '佳明手表全系 · 专业运动数据同步',
    scopes: zh(['运动记录', '心率', 'HRV', '睡眠', '训练负荷']),
    listed: false,
    ...INSTRUCTIONS['garmin'],
  },
];

/** Whether the app gets readings of it. The others can be registered, and wait until their makers let it. */
export const isReadable = ({ key }: Pick<DeviceCatalogEntry, 'key'>): boolean =>
  key === 'yaoheng-ring' || key === 'volai-scale';

export const findCatalogDevice = (key: string): DeviceCatalogEntry | null =>
  DEVICE_CATALOG.find((row) => row.key === key) ?? null;

const packed = (text: string) => text.replace(/\s/g, '');

/** What a bound device is, told by its brand and model, else by its name. */
export function matchCatalogByRecord({
  brand,
  model,
  name,
}: Pick<DeviceRecord, 'brand' | 'model' | 'name'>): DeviceCatalogEntry | null {
  if (brand?.trim()) {
    const isBrand = (other: string) => other === brand || packed(other).includes(packed(brand));
    const found =
      DEVICE_CATALOG.find((row) => isBrand(row.brand) && (!model || row.model === model)) ??
      DEVICE_CATALOG.find(({ brands = [] }) => brands.some(isBrand));
    if (found) return found;
  }
  const called = name?.trim();
  if (!called) return null;
  return (
    DEVICE_CATALOG.find((row) => row.name === called) ??
    DEVICE_CATALOG.find((row) => called.includes(row.name) || row.name.includes(called)) ??
    null
  );
}
