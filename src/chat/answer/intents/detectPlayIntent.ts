import { asksForMusic } from '@/hearing/wishes/asksForMusic';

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

const REFUSES =
  /(?:停止?|关[掉闭]?|(?<![特个分])别(?:再|给我)?|不要(?:再|给我)?)(?:播放|放(?!松)|听|奏|唱)|(?:停止?|关[掉闭]?)(?:音乐|歌)|(?:音乐|歌|曲子)[给都先]?(?:停|关)(?!于)/;

/** "停止播放音乐", and not "别放这首了，放首欢快的歌". */
export const refusesMusic = (text: string): boolean =>
  REFUSES.test(text) && /播放|音乐|歌|曲/.test(text) && !detectPlayIntent(text);

/** Whether someone asks for music. The name of a classic piece says so by itself. */
export function detectPlayIntent(said: string): PlayIntent | undefined {
  const text = said
    .split(/(?<=[，。！？；,])/)
    .filter((clause) => !REFUSES.test(clause))
    .join('');
  const classicTitle = CLASSIC_TITLES.find((title) => text.includes(title));
  if (!classicTitle && !(PLAY.test(text) && MUSIC.test(text))) {
    return asksForMusic(text) ? { keyword: '', platform: 'any' } : undefined;
  }
  const keyword = quotedIn(text) ?? classicTitle ?? PIECE.exec(text)?.[1].replace(KIND_OF_PIECE, '') ?? '';
  return { keyword, platform: platformIn(text), ...(classicTitle && { classicTitle }) };
}

function platformIn(text: string): Platform {
  if (/QQ音乐|企鹅音乐/i.test(text)) return 'qq';
  return /网易云|网易音乐|netease|云音乐/i.test(text) ? 'netease' : 'any';
}
