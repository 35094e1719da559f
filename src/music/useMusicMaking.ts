import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useAudioPlayer } from '@/core/player/AudioPlayerProvider';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf, ServerError } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';
import { zh } from '@/i18n/zh';

import type { HealingGenerateRequest, HealingPreset, HealingPrescription } from './healingRecords';
import { generateTrack, MY_TRACKS } from './musicApi';
import { madeTrack, presetTitle } from './trackTitles';

const LISTEN_SECONDS = 60;

/** What is being made, by the place where it was asked for. Each place makes one thing at a time. */
type Making = { prescription?: string; preset?: string; studio?: true };

/** Has music made and plays it at once. */
export function useMusicMaking() {
  const { t } = useSettings();
  const play = useAudioPlayer((player) => player.play);
  const [making, setMaking] = useState<Making>({});

  async function make(
    place: Making,
    wish: HealingGenerateRequest,
    { title, failure }: { title?: string; failure: string },
  ) {
    setMaking((all) => ({ ...all, ...place }));
    try {
      const made = await generateTrack(wish);
      void markStale(MY_TRACKS);
      await play(madeTrack(t, made, title));
    } catch (error) {
      if (!(error instanceof ServerError)) console.error(error);
      showAlert(t(failure), t(reasonOf(error, zh('音乐生成失败'))));
    } finally {
      const done = Object.fromEntries(Object.keys(place).map((key) => [key, undefined]));
      setMaking((all) => ({ ...all, ...done }));
    }
  }

  return {
    making,

    async listen({ scene: { key } }: HealingPrescription) {
      if (making.prescription) return;
      await make(
        { prescription: key },
        { scene: key, durationSec: LISTEN_SECONDS },
        { failure: zh('生成失败') },
      );
    },

    async synthesise(
      preset: HealingPreset,
      { durationSec, tuning }: { durationSec: number; tuning: number },
    ) {
      if (making.preset || making.studio) return;
      const { scene, instrument, style, secondaryElement: secondary, tempoScale } = preset.synth;
      await make(
        { preset: preset.presetId },
        {
          scene,
          durationSec,
          instrument,
          style,
          tuning,
          secondary,
          tempoScale,
          classicTitle: preset.title,
        },
        { title: presetTitle(t, preset), failure: zh('名方合成失败') },
      );
    },

    async compose(wish: HealingGenerateRequest) {
      if (making.studio) return;
      await make({ studio: true }, wish, { failure: zh('生成失败') });
    },
  };
}

export type MusicMaking = ReturnType<typeof useMusicMaking>;
