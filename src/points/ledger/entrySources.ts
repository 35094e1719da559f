import { entryIn } from '@/almanac/entryIn';
import { zh } from '@/i18n/zh';

type SourceMeta = { label: string; icon: string };

const FUBAO_SOURCE_META: Partial<Record<string, SourceMeta>> = zh({
  sign_in: { label: '签到', icon: 'calendar-check' },
  share: { label: '分享积福', icon: 'share-nodes' },
  invite: { label: '邀请亲友', icon: 'user-plus' },
  invite_welcome: { label: '邀请新人礼', icon: 'gift' },
  practice: { label: '修炼完成', icon: 'spa' },
  moment: { label: '留印记', icon: 'pen-to-square' },
  weekly_practice: { label: '连续修炼', icon: 'fire' },
  exchange: { label: '福气兑换', icon: 'gift' },
  scan: { label: '守护万物', icon: 'camera' },
});

/** A source that is none of these comes as the word to be shown. */
export const getSourceMeta = (source: string): SourceMeta =>
  entryIn(FUBAO_SOURCE_META, source) ?? {
    label: source || zh('福气变动'),
    icon: 'envelope-open-text',
  };
