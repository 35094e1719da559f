import { readStored, writeStored } from '@/core/storage/kv';

interface RingMemory {
  name: string;
  /** Seconds between two records. */
  collectionPeriod: number;
  /** The epoch second from which it has records; null after a reset, until it collects again. */
  recordsFrom: number | null;
}

const KEY = 'ring.simulator';
const AS_DELIVERED: RingMemory = { name: '曜衡智能戒指', collectionPeriod: 300, recordsFrom: 0 };

/** What the simulated ring remembers while the app is closed. */
export const ringMemory = {
  read: async (): Promise<RingMemory> => ({
    ...AS_DELIVERED,
    ...(await readStored(KEY, (value) => value as Partial<RingMemory>)),
  }),
  async change(change: Partial<RingMemory>) {
    await writeStored(KEY, { ...(await ringMemory.read()), ...change });
  },
};
