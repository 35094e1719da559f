import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';

import { NightPage } from '../generation/NightPage';
import type { PersonaImage, PersonaMe } from '../generation/personaApi';
import { CustomFigureCard } from './CustomFigureCard';
import { FigureGallery } from './FigureGallery';
import { FigureStage } from './FigureStage';
import { ShareFigureSheet } from './ShareFigureSheet';
import { useMyFigures } from './useMyFigures';

/** The user's type as a painted figure: in each of the styles, and as they describe themselves. */
export function DigitalPersonaScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const figures = useMyFigures();
  const [shared, setShared] = useState<PersonaImage>();

  const { data, error, reload } = figures.me;
  const constitution = data?.constitution;
  return (
    <NightPage title={t('我的数字人')}>
      {!data && !error && <Breath />}
      {!data && error && (
        <Notice icon="cloud-offline-outline" title={t('加载失败，请检查网络后重试')}>
          <Button kind="quiet" icon="refresh" label={t('重试')} onPress={reload} />
        </Notice>
      )}
      {data && (data.needInquiry || !constitution) && (
        <Notice icon="sparkles-outline" title={t('完成一次 AI 探询后，即可生成你的五行气质数字人')}>
          <Button label={t('去做 AI 探询')} onPress={router.to('/ai-inquiry')} />
        </Notice>
      )}
      {data && constitution && (
        <>
          <TypeCard constitution={constitution} />
          <FigureStage me={data} figures={figures} onShare={setShared} />
          <CustomFigureCard styles={data.styles ?? []} figures={figures} />
          {data.gallery.length > 0 && (
            <FigureGallery images={data.gallery} figures={figures} onShare={setShared} />
          )}
        </>
      )}
      <ShareFigureSheet image={shared} onPublish={figures.publish} onClose={() => setShared(undefined)} />
    </NightPage>
  );
}

function TypeCard({ constitution }: { constitution: NonNullable<PersonaMe['constitution']> }) {
  const { t, palette } = useSettings();
  const { code, name, label, yinyang, oneLiner } = constitution;
  return (
    <Plaque>
      <View style={styles.head}>
        <Text role="heading" size="title" weight="800">
          {`${t(code)}·${t(name)}`}
        </Text>
        <View style={[styles.badge, { backgroundColor: palette.primaryLight }]}>
          <Text size="detail" weight="600" tone="primaryDeep">
            {[label, yinyang].filter(Boolean).map(t).join(' · ')}
          </Text>
        </View>
      </View>
      <Text size="body" tone="sub">
        {t(oneLiner)}
      </Text>
    </Plaque>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  badge: { maxWidth: '100%', paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12 },
});
