import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { T } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import type { FubaoInviteCode, FubaoShareStatus } from '@/points/pointsApi';

import { GlassSheet } from '../look/GlassLook';

type ShareRulesProps = { shares: FubaoShareStatus; invite?: FubaoInviteCode };

/** What earns points here. */
export function ShareRules({ shares, invite }: ShareRulesProps) {
  const { t } = useSettings();
  const { perReward = 50, todayMax = 5, welcomeReward = 20 } = invite ?? {};
  return (
    <GlassSheet style={styles.card}>
      <Text role="heading" size="heading" weight="700">
        {t('积福规则')}
      </Text>
      <Rule
        icon="share-social"
        title={t('分享积福')}
        text={t('分享澄岚APP给好友，每次 +10 福气（每日限 3 次）')}
      >
        <View style={styles.left}>
          <View aria-hidden style={styles.dots}>
            {Array.from({ length: shares.max }, (_, place) => (
              <View key={place} style={[styles.dot, place < shares.used && styles.used]} />
            ))}
          </View>
          <Text size="mark" tone="sub">
            {tpl(t, '今日剩余 {n} 次', { n: shares.remaining })}
          </Text>
        </View>
      </Rule>
      <Rule
        icon="person-add"
        title={t('邀请亲友注册')}
        text={tpl(
          t,
          '亲友注册时填写您的邀请码，您得 +{per} 福气/人（每日限 {max} 人），亲友得 +{welcome} 新人礼',
          { per: perReward, max: todayMax, welcome: welcomeReward },
        )}
      />
    </GlassSheet>
  );
}

type RuleProps = { icon: IconName; title: string; text: string; children?: ReactNode };

const Rule = ({ icon, title, text, children }: RuleProps) => (
  <View style={styles.rule}>
    <View style={styles.disc}>
      <Icon name={icon} size={18} tone="primary" />
    </View>
    <View style={styles.words}>
      <View style={styles.line}>
        <Text size="body" weight="600" style={styles.title}>
          {title}
        </Text>
        {children}
      </View>
      <Text size="note" tone="sub">
        {text}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 16 },
  rule: { flexDirection: 'row', gap: 12 },
  disc: {
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(T.gold, 0.1),
  },
  words: { flex: 1, gap: 2 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  title: { flexShrink: 1 },
  left: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dots: { flexDirection: 'row', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: hexToRgba(T.gold, 0.2) },
  used: { backgroundColor: T.gold },
});
