import type { ScreenPath, Screens } from '@/core/navigation/screens';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

export type SimpleCard = {
  key: string;
  icon: IconName;
  title: string;
  desc: string;
  route: ScreenPath;
  params?: Screens['/device-bind'] | Screens['/chat'];
  /** Without one in the theme's own colour. */
  tint?: string;
};

/** The first card of each mode is drawn large. */
export const CHILD_CARDS: readonly SimpleCard[] = zh([
  {
    key: 'call',
    icon: 'videocam',
    title: '和澄岚聊一聊',
    desc: '视频或语音，说出哪里不舒服',
    route: '/voice-call',
  },
  {
    key: 'photo',
    icon: 'camera-outline',
    title: '拍照问一问',
    desc: '拍张照，让澄岚看一看',
    route: '/viroza',
    tint: '#4CAF7D',
  },
  {
    key: 'family',
    icon: 'people-outline',
    title: '我的家人',
    desc: '和爸爸妈妈说说话',
    route: '/family-chats',
    tint: '#E8A33D',
  },
]);

export const ELDER_CARDS: readonly SimpleCard[] = zh([
  {
    key: 'call',
    icon: 'videocam',
    title: '和澄岚面对面',
    desc: '视频通话辨证，不用打字',
    route: '/voice-call',
  },
  {
    key: 'photo',
    icon: 'camera-outline',
    title: '拍照看看',
    desc: '拍张脸，看看气色怎么样',
    route: '/viroza',
    tint: '#4CAF7D',
  },
  {
    key: 'voice',
    icon: 'volume-high-outline',
    title: '听我的方案',
    desc: '语音念给你听，不用看小字',
    route: '/chat',
    params: { tasksAloud: '1' },
    tint: '#5B8DEF',
  },
  {
    key: 'archive',
    icon: 'document-text-outline',
    title: '我的档案',
    desc: '体检、报告、历史记录',
    route: '/life-archive-family',
    tint: '#E8A33D',
  },
  {
    key: 'ring',
    icon: 'watch-outline',
    title: '我的戒指',
    desc: '连接手环、戒指等设备',
    route: '/device-bind',
    params: { key: 'yaoheng-ring' },
    tint: '#9B6BFF',
  },
  {
    key: 'share',
    icon: 'people-outline',
    title: '给家人看',
    desc: '让家人看到我的健康',
    route: '/family-invite',
    tint: '#E8615A',
  },
]);

/** By the hour from which each is said. */
export const GREETING_PARTS = zh([
  { from: 18, greeting: '晚上好', tip: '晚饭吃七分饱就好' },
  { from: 14, greeting: '下午好', tip: '喝口水，歇一歇眼睛' },
  { from: 11, greeting: '中午好', tip: '饭后走一走，别急着躺' },
  { from: 5, greeting: '早上好', tip: '今天也要照顾好自己' },
  { from: 0, greeting: '夜深了', tip: '早点休息，身体最重要' },
]);

export const greetingAt = (hour: number) => GREETING_PARTS.find(({ from }) => hour >= from)!;
