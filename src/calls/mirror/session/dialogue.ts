import { openVirozaSession, storeLines, type StoredLine } from '../virozaApi';

const TOLD_TURNS = 10;
const KEEP_AFTER_MS = 1500;

/** What one person and the mirror say to one another: the latest is told with every question, the service keeps it all. */
export function createDialogue() {
  let told: StoredLine[] = [];
  let unkept: StoredLine[] = [];
  let conversation: Promise<string | undefined> = Promise.resolve(undefined);
  let waiting: ReturnType<typeof setTimeout> | undefined;

  /** The conversation of the last session serves on when there is no other. */
  const open = () => {
    const former = conversation;
    conversation = openVirozaSession().then(
      (id) => id ?? former,
      () => former,
    );
    return conversation;
  };

  /** What was said before there is a conversation waits for it. */
  const keep = async () => {
    clearTimeout(waiting);
    if (!unkept.length) return;
    const conversationId = (await conversation) ?? (await open());
    if (!conversationId || !unkept.length) return;
    storeLines(conversationId, unkept);
    unkept = [];
  };

  return {
    told: () => told,
    open,
    keep,
    add(line: StoredLine, { isKept }: { isKept: boolean }) {
      told = [...told, line].slice(-TOLD_TURNS);
      if (!isKept) return;
      unkept.push(line);
      clearTimeout(waiting);
      waiting = setTimeout(keep, KEEP_AFTER_MS);
    },
    /** Whoever spoke has left, and nobody can keep the rest in their name. */
    drop() {
      clearTimeout(waiting);
      unkept = [];
    },
  };
}
