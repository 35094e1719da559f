/*
 * Loads the evolution profile and lays it out as a column of cards. Loaded hands the profile to
 * the cards once it is there; those that depend on optional parts are left out when the part is
 * missing or empty. Beside this, useSecondLook watches the same resource and reloads it once if
 * the profile says that its insight is still pending.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource, type Resource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Further } from '@/core/screen/frame/Further';
import { PAINT } from '@/core/theme/paints';
import { NightPage } from '@/persona/generation/NightPage';

import { EVOLUTION, type EvolutionProfile } from './evolutionProfile';
import { BeyondCard, ExplanationCard, InsightCard, PatternsCard } from './InsightCards';
import { LevelCard } from './LevelCard';
import { LifeStateCard } from './LifeStateCard';
import { PortraitCard } from './PortraitCard';

const ACCENT = PAINT.lilac;

/** The picture that the assistant has formed of the user. */
export function EvolutionScreen() {
  const { t } = useSettings();
  const profile = useResource(EVOLUTION);
  // Stands outside Loaded because hooks must run on every render; it copes with data that is not
  // there yet.
  useSecondLook(profile);
  return (
    <NightPage title={t('灵识进化')} accent={ACCENT}>
      <Loaded resource={profile} waiting="灵识觉醒中...">
        {(shown) => (
          <>
            <LevelCard profile={shown} />
            {shown.lifeInsight?.latest && (
              <LifeStateCard insight={shown.lifeInsight} latest={shown.lifeInsight.latest} />
            )}
            <PortraitCard profile={shown} />
            <Further>
              <InsightCard profile={shown} />
              {!!shown.insight?.patterns?.length && <PatternsCard patterns={shown.insight.patterns} />}
              {!!shown.insight?.beyond?.length && <BeyondCard beyond={shown.insight.beyond} />}
              <ExplanationCard firstSeenAt={shown.firstSeenAt} />
            </Further>
          </>
        )}
      </Loaded>
    </NightPage>
  );
}

/**
 * Time between seeing a pending insight and asking for it again.
 */
const SECOND_LOOK_MS = 4000;

/** Looks once more for an insight that was still in the making. */
function useSecondLook({ data, reload }: Resource<EvolutionProfile>) {
  const isFocused = useIsFocused();
  // A ref survives renders without causing any, and limits the screen to one timer per mount. An
  // insight that is still pending after the reload therefore does not start a polling loop.
  const hasLooked = useRef(false);
  // The effect event calls the newest reload without making it a dependency; otherwise a new
  // reload function could restart the wait.
  const look = useEffectEvent(() => void reload());
  // Turns false when the screen loses focus or the insight arrives, and the effect's cleanup then
  // cancels a timer that is still waiting.
  const isPending = isFocused && !!data?.insightPending;
  useEffect(() => {
    if (!isPending || hasLooked.current) return;
    hasLooked.current = true;
    const waiting = setTimeout(() => look(), SECOND_LOOK_MS);
    return () => clearTimeout(waiting);
  }, [isPending]);
}
