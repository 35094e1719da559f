import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { useStayAwake } from '@/core/screen/presence/stayAwake';
import { onPersonChange } from '@/core/storage/personalKv';
import { getVoiceOptimizedPreset } from '@/core/voice/recordingPresets';
import { useVoiceTakes } from '@/core/voice/useVoiceTakes';

import { forgetUser, lendEar, setAside, useVirozaCall } from './virozaCall';

/** Here the user talks with another assistant, which would answer this one. */
const OTHER_TALKS = ['/viroza-realtime', '/voice-call'];

/** Goes on with the mirror's session on every screen, for as long as the same person is there. */
export function VirozaCallProvider() {
  const isOn = useVirozaCall(({ phase }) => phase !== 'off');
  useEffect(() => onPersonChange(forgetUser), []);

  const isAside = OTHER_TALKS.includes(usePathname());
  useEffect(() => setAside(isAside), [isAside]);
  return isOn && <Ear />;
}

function Ear() {
  const takes = useVoiceTakes(getVoiceOptimizedPreset());
  useEffect(() => lendEar(takes), [takes]);
  // A phone that falls asleep would leave somebody who needs no hand for it.
  useStayAwake();
  return null;
}
