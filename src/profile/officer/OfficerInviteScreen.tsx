import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Field } from '@/core/form/Field';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { Button } from '@/core/screen/Button';
import { PageHeader } from '@/core/screen/PageHeader';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { PAINT } from '@/core/theme/paints';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { GOLD_LINE } from '@/core/theme/tokens';

import { claimOfficer, fetchOfficerMe, OFFICER } from './officerApi';
import { OFFICER_KEYS } from './officerKeys';

/** A seal is cut once, in one script. */
const SEAL = '澄岚';

/** Invites a user to become an experience officer. */
export function OfficerInviteScreen() {
  const { palette, t } = useSettings();
  const title = useScreenTitle(t(OFFICER_KEYS.badge));
  const { isAuthenticated } = useAuth();
  const router = useSafeRouter();
  const given = useSafeSearchParams<'/officer-invite'>().code;
  const [code, setCode] = useState(() =>
    String(given ?? '')
      .trim()
      .toUpperCase(),
  );
  const [isClaimed, setIsClaimed] = useState(false);

  const viewCertificate = () => router.push('/favorites', { tab: 'certificate' });

  const claim = async () => {
    if (!isAuthenticated) {
      showAlert(t('请先登录'), t('登录后即可领取体验官身份'));
      return router.push('/login');
    }
    const { ok, message } = await claimOfficer(code);
    if (!ok) return showAlert(t('领取失败'), message ?? t('请确认邀请链接是否有效'));
    setIsClaimed(true);
    void markStale(OFFICER);
    showAlert(t(OFFICER_KEYS.claimed), t(OFFICER_KEYS.claimHint), [
      { text: t('稍后再看'), style: 'cancel' },
      { text: t(OFFICER_KEYS.viewCert), onPress: viewCertificate },
    ]);
  };

  const check = async () => {
    if (isAuthenticated && (await fetchOfficerMe())) setIsClaimed(true);
  };

  return (
    <Screen>
      <PageHeader title="" />
      <View style={styles.page}>
        <View style={styles.hero}>
          <View style={styles.seal}>
            <Text size="title" weight="700" style={styles.sealText}>
              {SEAL}
            </Text>
          </View>
          <Text size="note" weight="600" tone="sub" style={styles.line}>
            {t('澄岚 · 文化体验官')}
          </Text>
          <Text {...title} size="display" weight="700" style={styles.centred}>
            {t(OFFICER_KEYS.badge)}
          </Text>
          <View style={styles.rule} />
          <Text size="body" tone="sub" style={styles.centred}>
            {t(OFFICER_KEYS.merit)}
          </Text>
          <Text size="body" tone="sub" style={styles.centred}>
            {t(OFFICER_KEYS.oath)}
          </Text>
        </View>
        <View style={[styles.card, { backgroundColor: palette.card }]}>
          <Field
            label={t('专属邀请码')}
            placeholder={t('请输入邀请码')}
            value={code}
            onChangeText={(text) => setCode(text.toUpperCase())}
            autoCapitalize="characters"
            autoCorrect={false}
            hint={t(OFFICER_KEYS.claimHint)}
          />
          {isClaimed ? (
            <Button icon="ribbon-outline" label={t(OFFICER_KEYS.viewCert)} onPress={viewCertificate} />
          ) : (
            <Button label={t(OFFICER_KEYS.claim)} onPress={claim} />
          )}
          <Button kind="quiet" label={t('我已领取，检查身份')} onPress={check} />
        </View>
        <Text size="note" tone="sub" style={styles.centred}>
          {t(OFFICER_KEYS.footnote)}
        </Text>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 20, gap: 24 },
  hero: { alignItems: 'center', gap: 10, paddingTop: 8 },
  seal: {
    width: 76,
    height: 76,
    borderRadius: 16,
    marginBottom: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PAINT.seal,
    boxShadow: '0 10px 26px rgba(166, 58, 43, 0.28)',
  },
  sealText: { color: PAINT.cream, letterSpacing: 2 },
  line: { letterSpacing: 2, textAlign: 'center' },
  rule: { width: 48, height: 1, marginVertical: 6, backgroundColor: GOLD_LINE },
  centred: { textAlign: 'center' },
  card: { gap: 14, padding: 20, borderRadius: 26, borderWidth: 1, borderColor: GOLD_LINE },
});
