import type { AppMode } from '@/core/preferences/userPrefs';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

export type AppForm = { icon: IconName; title: string; sub: string; points: readonly string[] };

/** What the app can be to its user. */
export const APP_FORMS: Record<AppMode, AppForm> = zh({
  standard: {
    icon: 'sparkles-outline',
    title: '标准版',
    sub: '完整功能，适合自己和家人日常使用',
    points: ['全部功能与页面', '正常字号', '个性化推荐与商品推荐'],
  },
  elder: {
    icon: 'leaf-outline',
    title: '老人版',
    sub: '大字版、傻瓜式操作，专为长辈设计',
    points: [
      '超大字号 + 少按钮',
      '主打音视频实时通话辨证',
      '拍照识别，方案语音播放',
      '健康档案可以给家人看',
      '绑定戒指等可穿戴设备',
    ],
  },
  child: {
    icon: 'balloon-outline',
    title: '儿童版',
    sub: '与老人版同样简化，并开启儿童隐私保护',
    points: [
      '简化交互 + 大字',
      '不收集行为画像',
      '关闭个性化推荐与商品推荐',
      '没有社交功能（气场社区不可见）',
      '建议由家长设置',
    ],
  },
});
