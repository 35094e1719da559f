import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isMissing } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { IconButton } from '@/core/screen/IconButton';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { NightPage } from '@/persona/generation/NightPage';
import { said } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { FreePairing } from './FreePairing';
import { OfficialMatchCard } from './OfficialMatchCard';
import { pairingCatalog, pairingShareText, type PairingCatalog } from './pairingApi';
import { ShareToFriendModal } from './ShareToFriendModal';

/** With whom a type gets on, and how any two people would. */
export function SocialPairingScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { temperamentCode } = useSafeSearchParams<'/social-pairing'>();
  const { data: catalog, error, isLoading } = useResource(pairingCatalog(temperamentCode));
  /** Neither an inquiry nor a birth has told it. */
  const isTypeMissing = !catalog && isMissing(error);
  const [isSharing, setIsSharing] = useState(false);
  const share = (
    <IconButton icon="share-social-outline" label={t('分享')} onPress={() => setIsSharing(true)} />
  );

  return (
    <NightPage title={t('五行配对')} right={catalog && share}>
      {isLoading && (
        <>
          <Breath />
          <Text tone="sub" style={styles.centred}>
            {t('正在推演五行配对…')}
          </Text>
        </>
      )}
      {!catalog && error && !isTypeMissing && (
        <Notice icon="cloud-offline-outline" title={t('配对数据加载失败，请返回重试')}>
          <Button kind="quiet" label={t('返回')} onPress={() => router.back()} />
        </Notice>
      )}
      {isTypeMissing && (
        <Notice icon="sparkles-outline" title={t('完成一次 AI 探询后，即可推演你的五行配对')}>
          <Button label={t('去做 AI 探询')} onPress={router.to('/ai-inquiry')} />
          <Button kind="quiet" label={t('返回')} onPress={() => router.back()} />
        </Notice>
      )}
      {catalog && (
        <>
          <SelfCard self={catalog.self} />
          <SectionTitle title={t('官方配对')} note={t('源自《澄岚二十五行气质》配对表')} />
          <OfficialMatchCard
            label={t('灵魂伴侣')}
            icon="heart"
            color={PAINT.pink}
            pairing={catalog.matches.best}
          />
          <OfficialMatchCard
            label={t('最佳搭子')}
            icon="people"
            color={PAINT.blue}
            pairing={catalog.matches.buddy}
          />
          <OfficialMatchCard
            label={t('最雷配对')}
            icon="thunderstorm"
            color={PAINT.coral}
            pairing={catalog.matches.worst}
            isWarning
          />
          <SectionTitle title={t('自由配对测算')} note={t('任选两型格，五行生克推演')} />
          <FreePairing key={catalog.self.code} catalog={catalog} />
          <ShareToFriendModal
            open={isSharing}
            message={pairingShareText(catalog)}
            onClose={() => setIsSharing(false)}
          />
        </>
      )}
    </NightPage>
  );
}

const SectionTitle = ({ title, note }: { title: string; note: string }) => (
  <View style={styles.section}>
    <Text role="heading" size="heading" weight="800">
      {title}
    </Text>
    <Text size="note" tone="sub">
      {note}
    </Text>
  </View>
);

function SelfCard({ self }: Pick<PairingCatalog, 'self'>) {
  const { t } = useSettings();
  const { colorHex, element, form, code, name, title, yinyang, oneLiner } = self;
  return (
    <Plaque edge={`${colorHex}99`} style={styles.self}>
      <Text size="detail" weight="700" style={[styles.badge, { backgroundColor: `${colorHex}66` }]}>
        {tpl(t, '{el}行 · {form}形态', { el: t(element), form: t(form) })}
      </Text>
      <Text size="title" weight="800">
        {t(`${code}·${name}`)}
      </Text>
      <Text size="body" tone="sub">
        {`${t(title)} · ${t(yinyang)}`}
      </Text>
      <Text style={styles.centred}>{said(t, oneLiner)}</Text>
    </Plaque>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  section: { gap: 2, marginTop: 10, marginHorizontal: 4 },
  self: { alignItems: 'center', paddingVertical: 20 },
  badge: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 13, overflow: 'hidden' },
});
