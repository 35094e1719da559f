import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource, type Resource } from '@/core/requests/useResource';
import { Breath } from '@/core/screen/motion/Breath';
import { Text } from '@/core/screen/Text';
import { NightPage } from '@/persona/generation/NightPage';

import { EVOLUTION, type EvolutionProfile } from './evolutionProfile';
import { BeyondCard, ExplanationCard, InsightCard, PatternsCard } from './InsightCards';
import { LevelCard } from './LevelCard';
import { LifeStateCard } from './LifeStateCard';
import { PortraitCard } from './PortraitCard';

const ACCENT = '#9B7FFF';

/** The picture that the assistant has formed of the user. */
export function EvolutionScreen() {
  const { t } = useSettings();
  const profile = useResource(EVOLUTION);
  useSecondLook(profile);
  const { data, isLoading } = profile;
  return (
    <NightPage title={t('灵识进化')} accent={ACCENT}>
      {isLoading ? (
        <>
          <Breath />
          <Text tone="sub" style={styles.centred}>
            {t('灵识觉醒中...')}
          </Text>
        </>
      ) : (
        <>
          <LevelCard profile={data} onRetry={profile.reload} />
          {data?.lifeInsight?.latest && (
            <LifeStateCard insight={data.lifeInsight} latest={data.lifeInsight.latest} />
          )}
          <PortraitCard profile={data} />
          <InsightCard profile={data} />
          {!!data?.insight?.patterns?.length && <PatternsCard patterns={data.insight.patterns} />}
          {!!data?.insight?.beyond?.length && <BeyondCard beyond={data.insight.beyond} />}
          <ExplanationCard firstSeenAt={data?.firstSeenAt} />
        </>
      )}
    </NightPage>
  );
}

const SECOND_LOOK_MS = 4000;

/** Looks once more for an insight that was still in the making. */
function useSecondLook({ data, reload }: Resource<EvolutionProfile>) {
  const isFocused = useIsFocused();
  const hasLooked = useRef(false);
  const look = useEffectEvent(() => void reload());
  const isPending = isFocused && !!data?.insightPending;
  useEffect(() => {
    if (!isPending || hasLooked.current) return;
    hasLooked.current = true;
    const waiting = setTimeout(() => look(), SECOND_LOOK_MS);
    return () => clearTimeout(waiting);
  }, [isPending]);
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
