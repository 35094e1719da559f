import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { zh } from '@/i18n/zh';

import { DisclosureCard, DisclosurePage, Tags } from './DisclosurePage';
import { SHARING_PRINCIPLES, THIRD_PARTY_SHARES } from './disclosures';

const INTRO = zh(
  '澄岚的部分能力由外部服务商提供。本清单列出处理个人信息的合作方、共享的信息内容以及我们采取的保护措施。',
);

const CHOSEN_BY_SERVICE = zh('由运营这个服务的人选用');

export function SettingsThirdPartyScreen() {
  const { t, palette } = useSettings();
  const { flag, value } = useRemoteConfig();
  const hasModel = flag('HAS_MODEL', true);
  const model = value('MODEL_NAME');
  return (
    <DisclosurePage
      title="第三方信息共享清单"
      icon="git-network-outline"
      intro={INTRO}
      promise={{ icon: 'ribbon-outline', title: '我们的共享原则', lines: SHARING_PRINCIPLES }}
      updated="更新日期：2026 年 8 月 · 如对信息共享有疑问，可通过「意见反馈」联系我们"
    >
      {THIRD_PARTY_SHARES.filter(({ isModel }) => !isModel || hasModel).map(
        ({ icon, name, provider, scene, shared, purpose, safeguard, isModel }) => (
          <DisclosureCard
            key={name}
            icon={icon}
            title={isModel && model ? model : t(name)}
            note={t(isModel && model ? CHOSEN_BY_SERVICE : provider)}
          >
            <Fact label={t('使用场景')}>
              <Text size="detail">{t(scene)}</Text>
            </Fact>
            <Fact label={t('共享的信息类型')}>
              <Tags labels={shared} />
            </Fact>
            <Fact label={t('使用目的')}>
              <Text size="detail">{t(purpose)}</Text>
            </Fact>
            <View style={[styles.safeguard, { backgroundColor: hexToRgba(palette.safe, 0.1) }]}>
              <Icon name="lock-closed-outline" size={15} tone="safe" />
              <Text size="note" tone="sub" style={styles.fill}>
                {t(safeguard)}
              </Text>
            </View>
          </DisclosureCard>
        ),
      )}
    </DisclosurePage>
  );
}

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Text size="note" weight="600" tone="sub">
      {label}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  fact: { gap: 4 },
  safeguard: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 12 },
  fill: { flex: 1 },
});
