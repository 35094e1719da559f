import { asLength } from '@/almanac/clock';
import type { AudioTrack } from '@/core/player/audioPlayer';
import { momentInFigures } from '@/i18n/dayInFigures';
import { tpl, type Translate } from '@/i18n/tpl';

import type { HealingGenerateResult, HealingPreset, HealingTrack } from './healingRecords';

/** A track that was just made, as the player shows it. */
export function madeTrack(t: Translate, made: HealingGenerateResult, title?: string): AudioTrack {
  const { id, url, scene, tone, instrument, style, tuning, secondaryTone, durationSec } = made;
  const sec = secondaryTone ? tpl(t, ' · 辅{note}音', { note: t(secondaryTone.note) }) : '';
  return {
    id,
    url,
    title: title ?? titleOf(t, { scene: scene.label, note: tone.note, instrument: instrument?.label }),
    subtitle: tpl(t, '{style} · {hz}Hz · {beat} · {virtue}{sec} · {dur}秒', {
      style: t(style?.label ?? '禅意'),
      hz: tuning?.hz ?? 432,
      beat: t(scene.beat.label),
      virtue: t(tone.virtue),
      sec,
      dur: durationSec,
    }),
  };
}

/** One of the user's list. */
export function listedTrack(t: Translate, track: HealingTrack): AudioTrack {
  const { id, url, sceneLabel, tone, instrumentLabel, styleLabel, tuning, element, durationSec } = track;
  return {
    id,
    url,
    title: titleOf(t, { scene: sceneLabel, note: tone?.note, instrument: instrumentLabel }),
    subtitle: tpl(t, '{style} · {hz}Hz · {el}行 · {sec}秒', {
      style: t(styleLabel ?? '禅意'),
      hz: tuning ?? 432,
      el: t(element),
      sec: durationSec,
    }),
  };
}

export const presetTitle = (t: Translate, { title, wuyin }: HealingPreset) =>
  tpl(t, '{title} · {wuyin}音名方', { title: t(title), wuyin: t(wuyin) });

function titleOf(
  t: Translate,
  { scene, note, instrument }: { scene: string; note?: string; instrument?: string },
) {
  return tpl(t, '{scene} · {note}音 · {ins}', {
    scene: t(scene),
    note: t(note ?? ''),
    ins: t(instrument ?? '古筝'),
  });
}

/** Such as "1:01". */
export const formatMillis = (ms: number): string => asLength(Math.floor(ms / 1000));

/** Month, day and time, such as "3/7 09:05". */
export const formatDate = (moment: string): string => momentInFigures(new Date(moment));
