/** A file that a player shows by itself, and no page around it. */
export const isDirectVideo = (url: string): boolean => /\.(mp4|m3u8|webm|mov|m4v)(?=[?#]|$)/i.test(url);

/** The video's id at Bilibili, if the address names one. */
export const extractBvid = (url: string): string | undefined => /BV[0-9A-Za-z]{10}/.exec(url)?.[0];

/** The page on which a video plays. Bilibili's own page would lead to its app. */
export function playerPageOf(url: string): string {
  const bvid = extractBvid(url);
  return bvid ? `${BILIBILI_PLAYER}/player.html?bvid=${bvid}&autoplay=1&high_quality=1&danmaku=0` : url;
}

const BILIBILI_PLAYER = 'https://player.bilibili.com';

/** Videos are shown only to visitors who seem to come from here. */
export const REFERER = 'https://www.bilibili.com/';
