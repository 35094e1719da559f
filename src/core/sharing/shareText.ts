import { setStringAsync } from 'expo-clipboard';
import { Linking } from 'react-native';

import { zh } from '@/i18n/zh';

import { openSystemShare } from './systemShare';

export type ShareResult = 'shared' | 'copied' | 'cancelled' | 'failed';

type SharePage = (link: string, text: string) => string;

const page =
  (address: string, query: (link: string, text: string) => Record<string, string>): SharePage =>
  (link, text) => {
    const pairs = Object.entries(query(link, text)).map(
      ([name, value]) => `${name}=${encodeURIComponent(value)}`,
    );
    return `https://${address}?${pairs.join('&')}`;
  };

/** Where a text can go outside the app, in the order of display. The icons are those of FontAwesome. */
export const SHARE_PLATFORMS = [
  // It has no page for this: the text is taken along.
  { id: 'wechat', label: zh('微信'), icon: 'wechat', color: '#07C160', scheme: undefined },
  {
    id: 'weibo',
    label: zh('新浪微博'),
    icon: 'weibo',
    color: '#E6162D',
    scheme: page('service.weibo.com/share/share.php', (url, title) => ({ url, title })),
  },
  {
    id: 'qzone',
    label: zh('QQ空间'),
    icon: 'qq',
    color: '#12B7F5',
    scheme: page('sns.qzone.qq.com/cgi-bin/qzshare/cgi_qzshare_onekey', (url, summary) => ({ url, summary })),
  },
  {
    id: 'twitter',
    label: zh('X（推特）'),
    icon: 'twitter',
    color: '#111111',
    scheme: page('twitter.com/intent/tweet', (url, text) => ({ text, url })),
  },
  {
    id: 'facebook',
    label: 'Facebook',
    icon: 'facebook',
    color: '#1877F2',
    scheme: page('www.facebook.com/sharer/sharer.php', (u) => ({ u })),
  },
  {
    id: 'telegram',
    label: 'Telegram',
    icon: 'telegram',
    color: '#229ED9',
    scheme: page('t.me/share/url', (url, text) => ({ url, text })),
  },
  {
    id: 'whatsapp',
    label: 'WhatsApp',
    icon: 'whatsapp',
    color: '#25D366',
    scheme: page('wa.me/', (link, text) => ({ text: `${text} ${link}` })),
  },
] as const satisfies readonly {
  id: string;
  label: string;
  icon: string;
  color: string;
  scheme: SharePage | undefined;
}[];

export type SharePlatform = (typeof SHARE_PLATFORMS)[number]['id'];

/** Opens a platform's page for new posts. Where nothing can open it, the text is on the clipboard. */
export async function shareToPlatform(platform: string, text: string, link = ''): Promise<ShareResult> {
  const row = SHARE_PLATFORMS.find(({ id }) => id === platform);
  if (!row) return 'failed';
  const copy = async () => ((await copyShareText(text)) ? 'copied' : 'failed');
  if (!row.scheme) return copy();
  try {
    const address = row.scheme(link, text);
    if (!(await Linking.canOpenURL(address))) return copy();
    await Linking.openURL(address);
    return 'shared';
  } catch {
    return 'failed';
  }
}

/** Hands a text to the system's share sheet. */
export async function shareViaSystem(text: string): Promise<Exclude<ShareResult, 'copied'>> {
  try {
    return (await openSystemShare({ message: text, title: text.split('\n')[0] })) ? 'shared' : 'cancelled';
  } catch {
    return 'failed';
  }
}

export const shareText = shareViaSystem;

export const copyShareText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
