import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { INQUIRY_NEEDS } from '@/core/guide/inquiryNeeds';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Notice } from '@/core/screen/Notice';
import { Further } from '@/core/screen/frame/Further';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { useSerif } from '../poster/serif';
import { TypeBottomBar } from '../TypeBottomBar';

import { RisksSection, SeasonsSection, TraitsSection } from './BodySections';
import { IdentityCard } from './IdentityCard';
import {
  CareerLoveSection,
  CelebritiesSection,
  GuidanceSection,
  MottoSection,
  PairingCards,
} from './LifeSections';
import { NIGHT_GRADIENT, NIGHT_PALETTE } from './nightPalette';
import { temperamentOf, type TemperamentResult } from './temperamentApi';
import { TemperamentHero } from './TemperamentHero';
import { TemperamentLayers, type TemperamentLayer } from './TemperamentLayers';
import { TemperamentNavBar } from './TemperamentNavBar';
import { ClassicSection, ClassificationSection, EnergySection, SummarySection } from './TypeSections';
import { WellnessSection } from './WellnessSection';

/** One of the twenty-five types: the one that was asked for, or else the user's own. */
export function FiveElementsTemperament() {
  const asked = useSafeSearchParams<'/five-elements-temperament'>();
  const { data, error, reload } = useResource(temperamentOf(asked));
  const fontsLoaded = useSerif();
  const [layer, setLayer] = useState<TemperamentLayer>();
  const result = data?.needInquiry ? undefined : data;
  return (
    <PaletteScope dark={NIGHT_PALETTE}>
      <Screen backgroundColor={NIGHT_GRADIENT[0]} statusBarStyle="light" scrollable>
        <LinearGradient colors={NIGHT_GRADIENT} style={StyleSheet.absoluteFill} />
        <TemperamentNavBar fontsLoaded={fontsLoaded} onMore={result && (() => setLayer('more'))} />
        {result ? (
          <>
            <TypePage key={result.code} result={result} fontsLoaded={fontsLoaded} />
            <TypeBottomBar code={result.code} onCard={() => setLayer('card')} />
            <TemperamentLayers {...{ result, fontsLoaded, layer }} onLayer={setLayer} />
          </>
        ) : data ? (
          <NeedsInquiry />
        ) : error ? (
          <Failed onRetry={reload} />
        ) : (
          <Loading />
        )}
      </Screen>
    </PaletteScope>
  );
}

function TypePage({ result, fontsLoaded }: { result: TemperamentResult; fontsLoaded: boolean }) {
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: 100 + useSafeAreaInsets().bottom }}
    >
      <TemperamentHero result={result} fontsLoaded={fontsLoaded} />
      <View style={styles.column}>
        <IdentityCard result={result} />
        <EnergySection result={result} />
        <Further>
          <ClassificationSection result={result} />
          <ClassicSection result={result} />
          <SummarySection result={result} />
          <TraitsSection result={result} />
          <RisksSection result={result} />
          <SeasonsSection result={result} />
          <GuidanceSection result={result} />
          <MottoSection result={result} fontsLoaded={fontsLoaded} />
          <CareerLoveSection result={result} />
          <PairingCards result={result} />
          <CelebritiesSection result={result} />
          <WellnessSection result={result} />
        </Further>
      </View>
    </ScrollView>
  );
}

function NeedsInquiry() {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <Notice
      icon="sparkles-outline"
      title={t('完成一次 AI 探询后，即可查看你的五行气质')}
      text={t(INQUIRY_NEEDS)}
    >
      <Button label={t('开始 AI 探询')} onPress={router.to('/ai-inquiry')} />
      <Button kind="quiet" label={t('返回')} onPress={() => router.back()} />
    </Notice>
  );
}

function Failed({ onRetry }: { onRetry: () => void }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <Notice icon="cloud-offline-outline" title={t('气质数据加载失败，请检查网络后重试')}>
      <Button icon="refresh" label={t('重试')} onPress={onRetry} />
      <Button kind="quiet" label={t('返回')} onPress={() => router.back()} />
    </Notice>
  );
}

function Loading() {
  const { t, palette } = useSettings();
  return (
    <View style={styles.loading}>
      <ActivityIndicator size="large" color={palette.primary} />
      <Text size="body" tone="sub">
        {t('正在连通命息数据…')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
    gap: 14,
  },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14 },
});
