import { isZhLang } from '@/i18n/languageGroups';
import { digitalAvatarByKey } from '@/persona/avatars';
import { digitalAvatarDisplayName } from '@/persona/avatarNames';
import { unlockByCode } from '@/persona/avatarUnlocks';

import type { PairingResult } from './pairingApi';

type Speaking = { t: (text: string) => string; language?: string };

/** Adds the figures of both to the collection; resolves to what there is to say of it. */
export async function unlockPair({ a, b }: PairingResult, { t, language }: Speaking): Promise<string> {
  const isChinese = isZhLang(language);
  const keys = [...(await unlockByCode(a.code)), ...(await unlockByCode(b.code))];
  const names = keys.flatMap((key) => {
    const avatar = digitalAvatarByKey(key);
    return avatar ? digitalAvatarDisplayName(t, avatar) : [];
  });
  if (!names.length) return '';
  const [colon, comma] = isChinese ? ['：', '、'] : [': ', ', '];
  const list = [...new Set(names)].join(comma);
  return `${t('已解锁气质形象')}${colon}${list}${t('，已收录至「气质图鉴」（真我 · 收藏）')}`;
}
