import { dropEnded } from './dropEnded';
import { SERVICE, type RecordStore } from './records';

const DAY_MS = 86_400_000;
const OPEN_DAYS = 30;

/**
 * What whoever has a link may read, kept under the link's own word. Links go from hand to hand, and nobody can call them
 * back: so each ends by itself.
 */
export function sharedLinks<Shared extends object>(records: RecordStore, kind: string) {
  const links = records.of(SERVICE).many<Shared>(kind);
  const ending = (link: { id: string; created_at: string }) => ({
    id: link.id,
    expiresAt: Date.parse(link.created_at) + OPEN_DAYS * DAY_MS,
  });
  return {
    find(word: string) {
      const link = links.find(word);
      return link && ending(link).expiresAt > Date.now() ? link : undefined;
    },
    put(shared: Shared, word: string) {
      dropEnded({ list: (options) => links.list(options).map(ending), remove: links.remove });
      links.put(shared, { id: word });
    },
    patch: links.patch,
  };
}
