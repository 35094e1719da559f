import { openWebAddress } from '@/core/navigation/addresses';
import type { AudioTrack } from '@/core/player/audioPlayer';
import { callServer } from '@/core/requests/callServer';

import { quotedIn } from './spokenKeyword';

type Platform = 'qq' | 'netease' | 'any';

/** A wish to hear something. */
export type PlayIntent = { keyword: string; platform: Platform; classicTitle?: string };

const CLASSIC_TITLES = [
  '高山流水',
  '阳春白雪',
  '平沙落雁',
  '梅花三弄',
  '渔樵问答',
  '十面埋伏',
  '春江花月夜',
  '二泉映月',
  '梁祝',
  '忆江南',
];

const PLAY =
  /播放|放一首|放首|来一首|来首|听一首|听首|放点|来点|给我放|帮我放|奏一曲|来段音乐|放个音乐|听点音乐/;
const MUSIC = /音乐|歌|曲|名方|音疗|疗愈/;
const PIECE = /(?:播放|放一首|放首|来一首|来首|听一首|听首|放点|来点)([^，。！？\s]{1,16})/;
const KIND_OF_PIECE = /(音乐|歌曲|歌|曲子|曲|名方|音疗|疗愈)$/;

/** Whether someone asks for music. The name of a classic piece says so by itself. */
export function detectPlayIntent(text: string): PlayIntent | undefined {
  const classicTitle = CLASSIC_TITLES.find((title) => text.includes(title));
  if (!classicTitle && !(PLAY.test(text) && MUSIC.test(text))) return undefined;
  const keyword = quotedIn(text) ?? classicTitle ?? PIECE.exec(text)?.[1].replace(KIND_OF_PIECE, '') ?? '';
  return { keyword, platform: platformIn(text), ...(classicTitle && { classicTitle }) };
}

function platformIn(text: string): Platform {
  if (/QQ音乐|企鹅音乐/i.test(text)) return 'qq';
  return /网易云|网易音乐|netease|云音乐/i.test(text) ? 'netease' : 'any';
}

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
    const name = classicTitle || keyword || '疗愈音轨';
    return {
      ok: true,
      message: `已为你播放《${name}》· 澄岚五行音疗（正在出声，可用底部播放条暂停/关闭）。`,
    };
  } catch {
    const service = SERVICES[intent.platform];
    if (!service) return { ok: false, message: '这会儿音轨没加载出来，稍后再让我播放试试。' };
    void openWebAddress(service.search + encodeURIComponent(keyword || '五行疗愈音乐'));
    return {
      ok: true,
      message: `已打开${service.name}的搜索结果页，找到曲目后点一下即可播放（澄岚暂未获得该平台账号授权，无法代你自动播放）。`,
    };
  }
}

const namesOf = (
  { scene, tone, instrument, tuning }: HealingTrack,
  { classicTitle, keyword }: PlayIntent,
) => ({
  title: classicTitle || keyword || `${scene?.label ?? '五行'} · ${tone?.note ?? ''}音`,
  subtitle: `澄岚五行音疗 · ${instrument?.label ?? '古筝'} · ${tuning?.hz ?? 432}Hz`,
});

const SERVICES: Record<Platform, { name: string; search: string } | undefined> = {
  qq: { name: 'QQ音乐', search: 'https://y.qq.com/n/ryqq/search?w=' },
  netease: { name: '网易云音乐', search: 'https://music.163.com/#/search/m/?s=' },
  any: undefined,
};
