import { useIsFocused, usePathname } from 'expo-router';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { backgroundPart } from '@/core/screen/frame/latePart';
import { useAuth } from '@/core/session/AuthProvider';
import { useIsSplashPlaying } from '@/core/splash/useIsSplashPlaying';

import { type OnboardingState, registerRemind } from './onboarding';

const GuideLayer = backgroundPart(async () => (await import('./GuideLayer')).GuideLayer);

/** Leads a signed-in new user through the first steps, above the home. */
export function NewUserGuide() {
  const token = useAuth().session?.access_token;
  return token ? <Guide token={token} /> : null;
}

function Guide({ token }: { token: string }) {
  const isSplashPlaying = useIsSplashPlaying();
  // A link can open a screen above the tabs, which live on beneath it.
  const isFocused = useIsFocused();
  const isHome = usePathname() === '/';
  const [state, setState] = useState<OnboardingState>();

  useEffect(() => {
    // Whoever returns from another screen may have done a step there.
    if (!isFocused) return;
    let isCurrent = true;
    const load = async () => {
      const next = await registerRemind();
      if (isCurrent) setState(next);
    };
    void load();
    const changes = AppState.addEventListener('change', (now) => {
      if (now === 'active') void load();
    });
    return () => {
      isCurrent = false;
      changes.remove();
    };
  }, [token, isFocused]);

  const isFinished = state?.welcomeShown && state.profileDone && state.handDone && state.inquiryDone;
  if (!state || isFinished || !isFocused || !isHome || isSplashPlaying) return null;
  return <GuideLayer state={state} onChange={(change) => setState({ ...state, ...change })} />;
}
