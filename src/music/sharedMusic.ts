import type { AudioTrack } from '@/core/player/audioPlayer';
import { tpl } from '@/i18n/tpl';

import type { HealingPrescriptionSet } from './healingRecords';

type Shared = { message: string; itemId?: string; itemTitle: string };

/** What is said of the music that plays, or else of the day's first prescription. */
export function sharedMusic(
  t: (text: string) => string,
  current: AudioTrack | null,
  set: HealingPrescriptionSet | undefined,
): Shared {
  const app = t('澄岚');
  const first = set?.prescriptions.at(0);
  const prescriptionId = first && `rx_${first.scene.key}`;
  if (current) {
    const { id, title, subtitle } = current;
    return {
      message: tpl(t, '{app} · 音乐疗愈\n正在听「{title}」\n{sub}\n五音疗愈 · 一曲一方，邀你共赏', {
        app,
        title,
        sub: subtitle,
      }),
      itemId: typeof id === 'number' ? String(id) : prescriptionId,
      itemTitle: title,
    };
  }
  const [scene, organ, virtue] = first
    ? [first.scene.label, first.tone.organ, first.tone.virtue]
    : ['宫音', '脾', '平和沉淀'];
  return {
    message: tpl(t, '{app} · 音乐疗愈\n今日宜「{scene}」养{organ}，{virtue}\n五音疗愈 · 一曲一方，邀你共赏', {
      app,
      scene: t(scene),
      organ: t(organ),
      virtue: t(virtue),
    }),
    itemId: prescriptionId,
    itemTitle: first ? tpl(t, '{sc}养{org}处方', { sc: t(scene), org: t(organ) }) : t('音乐疗愈'),
  };
}
