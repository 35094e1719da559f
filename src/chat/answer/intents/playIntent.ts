import { openWebAddress } from '@/core/navigation/addresses';
import type { AudioTrack } from '@/core/player/audioPlayer';
import { callServer } from '@/core/requests/callServer';
import { isZhLang } from '@/i18n/languageGroups';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

import type { PlayIntent } from './detectPlayIntent';

/** What kind of track the words ask for. */
const SCENES: readonly [RegExp, string][] = [
  [/放松|平静|安宁|助眠|睡眠|静心|禅|冥想|佛/, 'peaceful'],
  [/喜|开心|愉悦|欢快|快乐/, 'joyful'],
  [/悲|忧伤|哀|思念/, 'sad'],
  [/怒|生气|烦躁|焦虑|压力/, 'calm'],
  [/思|专注|思考|读书/, 'focus'],
  [/高山流水|古琴|古筝|名方|经典/, 'classic'],
];

export const keywordToScene = (text: string): string =>
  SCENES.find(([words]) => words.test(text))?.[1] ?? 'peaceful';

type HealingTrack = {
  id: number | string;
  url?: string;
  scene?: { label?: string };
  tone?: { note?: string };
  instrument?: { label?: string };
  tuning?: { hz?: number };
};

/** What came of it, in words for the user. */
export type IntentResult = { ok: boolean; message: string };

/** Has a track made and plays it; the search page of a named music service is the second best. */
export async function executePlayIntent(
  intent: PlayIntent,
  playTrack: (track: AudioTrack) => Promise<void>,
): Promise<IntentResult> {
  const { classicTitle, keyword } = intent;
  try {
    const track = await callServer<HealingTrack>('/healing-music/generate', {
      body: {
        scene: keywordToScene(keyword || classicTitle || ''),
        durationSec: 60,
        instrument: '古筝',
        style: '禅意',
        tuning: 432,
        classicTitle,
      },
    });
    if (!track.url) throw new Error('The track has no address.');
    await playTrack({ id: track.id, url: track.url, ...namesOf(track, intent) });
    const name = classicTitle || keyword || tg('疗愈音轨');
    return {
      ok: true,
      message: tpl(tg, '已为你播放《{name}》· 澄岚五行音疗（正在出声，可用底部播放条暂停/关闭）。', { name }),
    };
  } catch {
    const service = SERVICES[intent.platform];
    if (!service) return { ok: false, message: tg('这会儿音轨没加载出来，稍后再让我播放试试。') };
    void openWebAddress(service.search + encodeURIComponent(keyword || '五行疗愈音乐'));
    return {
      ok: true,
      message: tg(
        `已打开${service.name}的搜索结果页，找到曲目后点一下即可播放（澄岚暂未获得该平台账号授权，无法代你自动播放）。`,
      ),
    };
  }
}

function namesOf(
  { scene, tone, instrument, tuning }: HealingTrack,
  { classicTitle, keyword }: PlayIntent,
): Pick<AudioTrack, 'title' | 'subtitle'> {
  const [kind, note, player] = [scene?.label ?? '五行', tone?.note ?? '', instrument?.label ?? '古筝'];
  const pitch = `${tuning?.hz ?? 432}Hz`;
  if (isZhLang(getRuntimeLanguage())) {
    return {
      title: tg(classicTitle || keyword || `${kind} · ${note}音`),
      subtitle: tg(`澄岚五行音疗 · ${player} · ${pitch}`),
    };
  }
  const made = tpl(tg, '{scene} · {note}音 · {ins}', { scene: tg(kind), note: tg(note), ins: tg(player) });
  return { title: classicTitle || keyword || made, subtitle: pitch };
}

const SERVICES: Record<PlayIntent['platform'], { name: string; search: string } | undefined> = {
  qq: { name: 'QQ音乐', search: 'https://y.qq.com/n/ryqq/search?w=' },
  netease: { name: '网易云音乐', search: 'https://music.163.com/#/search/m/?s=' },
  any: undefined,
};
