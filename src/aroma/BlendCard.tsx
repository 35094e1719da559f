/*
 * Shows one blend in full, either the day's or one the user has made, and lets the user post it.
 * Whether a purpose is given decides between the two: it changes the badges, the line under the
 * name and what is sent along with the post. The composition itself is left to BlendBody, and the
 * posting sheet opens on a flag held here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { latePart } from '@/core/screen/frame/latePart';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { tpl } from '@/i18n/tpl';
import { shareAromaToZoderer } from '@/social/sharing/creationShare';

import type { AromaBlend, AromaPurpose } from './aromaRecords';
import { BlendBody } from './BlendBody';

/**
 * The posting sheet's module comes in by a dynamic import, so it is not part of what the card
 * needs to draw.
 */
const ShareToZodererSheet = latePart(
  async () => (await import('@/social/sharing/ShareToZodererSheet')).ShareToZodererSheet,
);

type BlendCardProps = {
  blend: AromaBlend;
  /** The day that it is for; a blend of the user's own has its purpose instead. */
  date: string;
  /**
   * Its presence marks the blend as the user's own. The date is then still passed but not shown.
   */
  purpose?: AromaPurpose;
  /**
   * Called from the link that appears beside a purpose. The card holds no blend itself, so the
   * parent has to put the day's one back.
   */
  onToday: () => void;
};

export function BlendCard({ blend, date, purpose, onToday }: BlendCardProps) {
  const { t } = useSettings();
  const [isPosting, setIsPosting] = useState(false);
  const { name, element, totalDrops, reason } = blend;
  // The draft for the post is filled from the blend, for example its name, its element and 共 8 滴
  // for eight drops, followed by the reason. The blend goes along as a whole beside the user's
  // caption. Spreading an undefined purpose adds nothing, so a post of the day's blend carries no
  // purposeLabel key at all.
  return (
    <Pane>
      <View style={styles.badges}>
        <TintedBadge>
          {blend.narrativeBy === 'llm' ? t('气味大模型 · 定制叙事') : t('气味引擎 · 量化配伍')}
        </TintedBadge>
        <TintedBadge element={element}>{tpl(t, '{el}行主调', { el: t(element) })}</TintedBadge>
        {purpose && <TintedBadge isSolid>{t('自调香方')}</TintedBadge>}
      </View>
      <View>
        <Text role="heading" size="display" weight="700">
          {name}
        </Text>
        {purpose ? (
          <View style={styles.badges}>
            <Text size="detail" tone="sub">
              {tpl(t, '智能调香台合成{purpose}', { purpose: ` · ${t(purpose.label)}` })}
            </Text>
            <TextLink size="detail" label={t('回到今日香方 ›')} onPress={onToday} />
          </View>
        ) : (
          <Text size="detail" tone="sub">
            {tpl(t, '{date} · 今日香方', { date })}
          </Text>
        )}
      </View>
      <BlendBody blend={blend} />
      <Button icon="planet-outline" label={t('分享到气场')} onPress={() => setIsPosting(true)} />
      <ShareToZodererSheet
        visible={isPosting}
        hint={t('香气无形，方子有形——把这方配比留给同修参考')}
        defaultContent={tpl(t, '调了一方「{name}」，{el}行主调，共 {n} 滴。\n{reason}', {
          name: t(name),
          el: t(element),
          n: totalDrops,
          reason,
        })}
        onSubmit={(caption, visibility) =>
          shareAromaToZoderer(blend, visibility, {
            caption,
            ...(purpose && { purposeLabel: t(purpose.label) }),
          })
        }
        onClose={() => setIsPosting(false)}
      />
    </Pane>
  );
}

const styles = StyleSheet.create({
  badges: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
