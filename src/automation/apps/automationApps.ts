import { entryIn } from '@/almanac/entryIn';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

export type AutomationRisk = 'low' | 'medium' | 'high';

/** One thing that the user can let the assistant do in other apps. */
export type AutomationCapability = {
  key: string;
  label: string;
  desc: string;
  risk: AutomationRisk;
  /** The service decides at each run whether it waits for a confirmation. */
  needConfirm: boolean;
};

export type AutomationApp = {
  key: string;
  name: string;
  group: string;
  icon: IconName;
  brand: string;
  capabilities: readonly AutomationCapability[];
};

export const AUTOMATION_APPS: readonly AutomationApp[] = [
  {
    key: 'ecommerce',
    name: '电商（京东 / 淘宝）',
    group: 'shopping',
    icon: 'cart-outline',
    brand: '#E1251B',
    capabilities: zh([
      {
        key: 'shopping.search',
        label: '搜索商品',
        desc: '按关键词打开商品搜索结果页',
        risk: 'low',
        needConfirm: false,
      },
      {
        key: 'shopping.cart',
        label: '加入购物车',
        desc: '打开商品页由你确认加购',
        risk: 'medium',
        needConfirm: true,
      },
      {
        key: 'shopping.order',
        label: '下单购买',
        desc: '打开结算页，付款永远由你自己完成',
        risk: 'high',
        needConfirm: true,
      },
    ]),
  },
  {
    key: 'music',
    name: '音乐（QQ音乐 / 网易云）',
    group: 'music',
    icon: 'musical-notes-outline',
    brand: '#31C27C',
    capabilities: zh([
      { key: 'music.play', label: '播放音乐', desc: '按关键词/曲目播放', risk: 'low', needConfirm: false },
      {
        key: 'music.playlist',
        label: '播放歌单',
        desc: '播放五音疗疾 / 情志歌单',
        risk: 'low',
        needConfirm: false,
      },
      { key: 'music.control', label: '暂停 / 切歌', desc: '媒体会话控制', risk: 'low', needConfirm: false },
    ]),
  },
  {
    key: 'video',
    name: '视频（抖音 / 小红书 / B站）',
    group: 'video',
    icon: 'play-circle-outline',
    brand: '#FE2C55',
    capabilities: zh([
      {
        key: 'video.follow',
        label: '跟练视频',
        desc: '按关键词打开跟练内容',
        risk: 'low',
        needConfirm: false,
      },
    ]),
  },
  {
    key: 'reminder',
    name: '系统提醒',
    group: 'efficiency',
    icon: 'alarm-outline',
    brand: '#7954FF',
    capabilities: zh([
      {
        key: 'reminder.write',
        label: '写入提醒',
        desc: '回访 / 打卡 / 喝水提醒（澄岚自有能力）',
        risk: 'low',
        needConfirm: false,
      },
    ]),
  },
  {
    key: 'smarthome',
    name: '智能家居',
    group: 'home',
    icon: 'home-outline',
    brand: '#F5A623',
    capabilities: zh([
      {
        key: 'home.scene',
        label: '场景联动',
        desc: '给出灯光、加湿、音乐和香薰的搭配，由你动手调',
        risk: 'medium',
        needConfirm: true,
      },
    ]),
  },
];

export const RISK_LABEL: Record<AutomationRisk, string> = zh({
  low: '低风险',
  medium: '中风险',
  high: '高风险（需二次确认）',
});

const RISK_COLOR: Partial<Record<string, string>> = { high: '#E5484D', medium: '#F5A623' };

export const riskColor = (risk: string): string => entryIn(RISK_COLOR, risk) ?? '#30A46C';

export const findApp = (key: string): AutomationApp | undefined =>
  AUTOMATION_APPS.find((app) => app.key === key);

export const findCapability = (appKey: string, capabilityKey: string): AutomationCapability | undefined =>
  findApp(appKey)?.capabilities.find(({ key }) => key === capabilityKey);
