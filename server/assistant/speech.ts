const MS_PER_CHARACTER = 60;
const SHORTEST_CLIP_MS = 400;
export const LONGEST_CLIP_MS = 2400;

/** No voice is at hand here: a text gets the soft tone that the mirrors have, about as long as it takes to read. */
export function spokenUrl(text: string, origin: string): string {
  const ms = Math.min(Math.max(text.length * MS_PER_CHARACTER, SHORTEST_CLIP_MS), LONGEST_CLIP_MS);
  return `${origin}/api/v1/store-inquiry/tts/${ms}.wav`;
}

/** Nothing here can listen: what was heard goes by the length of the recording, in bytes. */
const HEARD: readonly (readonly [below: number, text: string])[] = [
  [20_000, '睡不着怎么办？'],
  [160_000, '最近总是睡不踏实，怎样调理？'],
  [Infinity, '这阵子工作忙，晚上睡不踏实，肩颈也发紧，白天没精神，先调哪一样好？'],
];

export const heardIn = ({ size }: { size: number }): string => HEARD.find(([below]) => size < below)![1];
