/** In signs: some hundred answers. */
const MOST = 50_000;

/** What of a conversation an answer goes by: with years of it each question would take longer, and those of others too. */
export function latestSaid<Said extends { content: string }>(messages: readonly Said[]): Said[] {
  let room = MOST;
  const isKnownNoMore = ({ content }: Said) => (room -= content.length) < 0;
  return messages.slice(messages.findLastIndex(isKnownNoMore) + 1);
}
