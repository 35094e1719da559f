import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

export type PermissionLevel = 'none' | 'basic' | 'full';

/** How much of each item of an archive others may see. What is missing counts as "none". */
export type ArchivePermissionMap = Partial<Record<string, PermissionLevel>>;

/** "basic" shows whether there is something, and since when. */
export const PERMISSION_LEVELS: readonly { value: PermissionLevel; label: string }[] = zh([
  { value: 'none', label: '不可见' },
  { value: 'basic', label: '基础可见' },
  { value: 'full', label: '完整可见' },
]);

type PermissionItem = { id: string; name: string; sensitivity: 'high' | 'low' };
export type PermissionGroup = {
  id: string;
  title: string;
  description: string;
  icon: IconName;
  items: readonly PermissionItem[];
};

export const ARCHIVE_PERMISSION_GROUPS: readonly PermissionGroup[] = zh([
  {
    id: 'basic',
    title: '基本信息',
    description: '个人基础档案资料',
    icon: 'person-outline',
    items: [
      { id: 'profile', name: '个人档案（姓名/性别/身高/体重）', sensitivity: 'low' },
      { id: 'medical', name: '就医资料（既往史/个人史/就医卡/急救卡）', sensitivity: 'high' },
      { id: 'family', name: '家族病史', sensitivity: 'high' },
    ],
  },
  {
    id: 'astronomy',
    title: '天文运气',
    description: '先天命理与体质分析',
    icon: 'planet-outline',
    items: [
      { id: 'astronomy', name: '天文星象（月相/星宿/节气）', sensitivity: 'low' },
      { id: 'wuyun', name: '五运六气（主运/客运/主气/客气）', sensitivity: 'low' },
      { id: 'bazi', name: '先天命理·八字命盘', sensitivity: 'high' },
      { id: 'wuxing', name: '先天五行能量', sensitivity: 'low' },
      { id: 'constitution', name: '先天体质倾向', sensitivity: 'low' },
      { id: 'genetic', name: '基因数据', sensitivity: 'high' },
    ],
  },
  {
    id: 'geography',
    title: '地理水土',
    description: '居住环境与地域分析',
    icon: 'earth-outline',
    items: [
      { id: 'region', name: '地域方位与气候分区', sensitivity: 'low' },
      { id: 'climate', name: '气候类型与季节特征', sensitivity: 'low' },
      { id: 'terrain', name: '地势高下与海拔', sensitivity: 'low' },
      { id: 'water', name: '水文水土与水质', sensitivity: 'low' },
      { id: 'dwelling', name: '居处场所（住宅/朝向/楼层）', sensitivity: 'high' },
      { id: 'diet', name: '物产饮食与口味习惯', sensitivity: 'low' },
    ],
  },
  {
    id: 'person',
    title: '心身人事',
    description: '实时健康与情绪数据',
    icon: 'heart-outline',
    items: [
      { id: 'emotions', name: '七情五志（情绪指数）', sensitivity: 'high' },
      { id: 'wwq', name: '望闻问切（面诊/舌诊/脉诊）', sensitivity: 'high' },
      { id: 'inquiry', name: '问询记录与AI分析', sensitivity: 'high' },
      { id: 'vitals', name: '实时体征监测（心率/血压/血氧等）', sensitivity: 'high' },
      { id: 'meridian', name: '经络穴位能量', sensitivity: 'low' },
    ],
  },
  {
    id: 'grace',
    title: '气质修养',
    description: '养生方案与打卡记录',
    icon: 'flower-outline',
    items: [
      { id: 'yangsheng', name: '五行人养生方案', sensitivity: 'low' },
      { id: 'plan', name: '养生计划执行进度', sensitivity: 'low' },
      { id: 'checkin', name: '留印记打卡记录', sensitivity: 'low' },
    ],
  },
  {
    id: 'dashboard',
    title: '健康仪表盘',
    description: '智能设备健康数据',
    icon: 'bar-chart-outline',
    items: [
      { id: 'body', name: '身材管理（体重/BMI/体脂率）', sensitivity: 'low' },
      { id: 'sleep', name: '睡眠数据', sensitivity: 'low' },
      { id: 'diet_record', name: '饮食记录', sensitivity: 'low' },
      { id: 'exercise', name: '运动数据', sensitivity: 'low' },
      { id: 'heart_rate', name: '心率监测', sensitivity: 'high' },
      { id: 'blood_pressure', name: '血压监测', sensitivity: 'high' },
      { id: 'blood_sugar', name: '血糖监测', sensitivity: 'high' },
    ],
  },
]);

/** What holds for a whole group; one whose items differ is "basic". */
export function getGroupLevel({ items }: PermissionGroup, levels: ArchivePermissionMap): PermissionLevel {
  const [first, ...others] = new Set(items.map(({ id }) => levels[id] || 'none'));
  return others.length ? 'basic' : first;
}

/** The same level for every item of a group. */
export const groupAt = ({ items }: PermissionGroup, level: PermissionLevel): ArchivePermissionMap =>
  Object.fromEntries(items.map(({ id }) => [id, level]));
