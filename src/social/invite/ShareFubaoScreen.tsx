import { setStringAsync } from 'expo-clipboard';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WEB_SITE } from '@/core/config/deployment';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { shareText } from '@/core/sharing/shareText';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import {
  INVITE_CODE,
  POINTS,
  rewardShare,
  SHARE_STATUS,
  type FubaoInviteCode,
  type FubaoShareReward,
  type FubaoShareStatus,
} from '@/points/pointsApi';

import { GlassLook, GlassSheet } from '../look/GlassLook';

import { EarnedCard } from './EarnedCard';
import { ShareRules } from './ShareRules';

/** What holds until the service has said more. */
const USUAL: FubaoShareStatus = { used: 0, max: 3, remaining: 3 };

/** Shares the app, which earns points, also for those who come by it. */
export function ShareFubaoScreen() {
  const { t } = useSettings();
  const { isAuthenticated } = useAuth();
  const router = useSafeRouter();
  const { data: invite, error: inviteError } = useResource(INVITE_CODE);
  const { data: status, error: statusError } = useResource(SHARE_STATUS);
  const error = inviteError ?? statusError;
  const [isSharing, setIsSharing] = useState(false);
  const [earned, setEarned] = useState<FubaoShareReward>();
  const shares = status ?? (earned ? { ...USUAL, used: 1, remaining: earned.remaining } : USUAL);
  const isUsedUp = shares.remaining <= 0;
  const openPoints = () => router.push('/fubao');

  useEffect(() => {
    if (error && !isRefused(error)) console.error('Load share fubao data error:', error);
  }, [error]);

  const handleShareApp = async () => {
    if (isSharing) return;
    setIsSharing(true);
    try {
      const result = await shareText(buildShareMessage(t, invite?.code));
      // Only what has gone out earns something.
      if (result === 'shared') {
        setEarned(await rewardShare());
        void markStale(POINTS);
      } else if (result === 'failed') showAlert(t('提示'), t('分享失败，请稍后重试'));
    } catch (failure) {
      const reason = isRefused(failure) ? failure.reason : undefined;
      if (reason) void markStale(POINTS);
      else console.error('Share app error:', failure);
      showAlert(t('提示'), reason ?? t('分享失败，请稍后重试'));
    }
    setIsSharing(false);
  };
  const handleCopyInvite = async () => {
    if (!invite?.code) return;
    try {
      if (!(await setStringAsync(buildShareMessage(t, invite.code)))) throw new Error('Refused');
      showAlert(t('已复制'), t('邀请文案已复制到剪贴板，快去分享给亲友吧'));
    } catch (failure) {
      console.warn('[share-fubao] 复制邀请文案失败', failure);
      showAlert(t('复制失败'), t('请稍后重试'));
    }
  };

  return (
    <GlassLook>
      <Screen>
        <PageHeader title={t('分享积福')} />
        <View style={styles.page}>
          <Hero invite={invite} onCopy={() => void handleCopyInvite()} />
          <ShareRules shares={shares} invite={invite} />
          {isAuthenticated && (
            <>
              <Button
                icon="share-social"
                label={isUsedUp ? t('今日分享已满') : isSharing ? t('分享中…') : t('立即分享APP')}
                disabled={isUsedUp || isSharing}
                onPress={() => void handleShareApp()}
              />
              <Button
                kind="quiet"
                icon="copy-outline"
                label={t('复制邀请码与文案')}
                onPress={() => void handleCopyInvite()}
              />
            </>
          )}
          {earned && <EarnedCard earned={earned} onOpenPoints={openPoints} />}
          <GlassSheet style={styles.ways}>
            <Touch onPress={openPoints} style={styles.entry}>
              <Icon name="gift-outline" tone="primary" />
              <Text size="body" style={styles.fill}>
                {t('查看我的福气与全部积福任务')}
              </Text>
              <Icon name="chevron-forward" size={16} tone="dim" />
            </Touch>
          </GlassSheet>
        </View>
      </Screen>
    </GlassLook>
  );
}

export const buildShareMessage = (t: (text: string) => string, code?: string): string =>
  code
    ? tpl(
        t,
        '我正在使用澄岚APP，践行健康生活方式，日积福气。注册时填写我的祝福语邀请码「{code}」，你可获得新人礼福气。专属邀请链接：{url} 微信/QQ 可直接打开。',
        { code, url: `${WEB_SITE}/blessing-invite/${encodeURIComponent(code)}` },
      )
    : t('我正在使用澄岚APP，践行健康生活方式，日积福气。快来和我一起澄岚吧！');

function Hero({ invite, onCopy }: { invite?: FubaoInviteCode; onCopy: () => void }) {
  const { t, palette } = useSettings();
  return (
    <View style={styles.hero}>
      <AccentFill />
      <Icon name="gift" size={34} color={WHITE} />
      <Text role="heading" size="title" weight="700" style={[styles.light, styles.centred]}>
        {t('邀请好友 一起澄岚')}
      </Text>
      <Text size="detail" style={[styles.light, styles.centred]}>
        {t('分享善念，福慧双修，好友注册双方各得福气')}
      </Text>
      <View style={[styles.paper, { backgroundColor: palette.card }]}>
        <Text size="note" tone="sub">
          {t('我的祝福语邀请码')}
        </Text>
        <Text selectable size="display" weight="700" tone="primaryDeep" style={styles.code}>
          {invite?.code || '------'}
        </Text>
        <Touch onPress={onCopy} style={styles.copy}>
          <Icon name="copy-outline" size={14} tone="primaryDeep" />
          <Text size="detail" weight="600" tone="primaryDeep">
            {t('复制邀请文案')}
          </Text>
        </Touch>
      </View>
      {invite && (
        <View style={styles.figures}>
          <Text size="note" style={styles.light}>
            {`${t('今日已邀')} ${invite.todayInvited}/${invite.todayMax}`}
          </Text>
          <View style={styles.divider} />
          <Text size="note" style={styles.light}>
            {tpl(t, '累计邀请 {n} 人', { n: invite.totalInvited })}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  light: { color: WHITE },
  centred: { textAlign: 'center' },
  page: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingTop: 6,
  },
  hero: { alignItems: 'center', gap: 8, overflow: 'hidden', padding: 22, borderRadius: 26 },
  paper: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 4,
    marginTop: 8,
    paddingTop: 14,
    paddingBottom: 4,
    borderRadius: 20,
  },
  code: { letterSpacing: 5, textAlign: 'center' },
  copy: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingHorizontal: 16 },
  figures: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 4 },
  divider: { width: 1, height: 12, backgroundColor: hexToRgba(WHITE, 0.5) },
  ways: { padding: 0 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 16 },
});
