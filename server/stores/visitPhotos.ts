import type { Backend } from '../core/area';
import type { SentFile } from '../core/fileTypes';
import { SERVICE, type RecordStore } from '../core/records';

/** A photo of a face, a tongue or a hand, as long as somebody needs it. Its id is the key of its file. */
type VisitPhoto = {
  /** The store's customer: see `customerOf`. */
  of: string;
  /** Until then it lasts, unless its customer keeps the report. */
  until: number;
  isKept: boolean;
};

/** As long as a report's link. */
const LIFETIME_MS = 7 * 86_400_000;

const photosIn = (records: RecordStore) => records.of(SERVICE).many<VisitPhoto>('visit-photos');

/** Names a customer of a store, as the store's mirrors know them, to what is kept of them here. */
export const customerOf = (storeId: string, customerId: string): string => `${storeId}/${customerId}`;

type Services = Pick<Backend, 'records' | 'uploads'>;

export async function keepVisitPhoto({ records, uploads }: Services, of: string, file: SentFile) {
  const { key } = await uploads.save(file, { isPrivate: true });
  photosIn(records).put({ of, until: Date.now() + LIFETIME_MS, isKept: false }, { id: key });
  return key;
}

/** Of whose photo nobody knows: it ends in its time. */
export const adoptPhoto = (records: RecordStore, key: string, savedAt: number) =>
  photosIn(records).put(
    { of: '', until: savedAt + LIFETIME_MS, isKept: false },
    { id: key, at: Math.floor(savedAt) },
  );

/** Those of these photos that are still there and belong to this store. */
export const photosOfStore = (records: RecordStore, storeId: string, keys: readonly string[]) =>
  keys.filter((key) => photosIn(records).find(key)?.of.startsWith(customerOf(storeId, '')));

/** A report has got a link, or its customer has kept it: its photos last as long at least. */
export function prolongPhotos(
  records: RecordStore,
  keys: readonly string[],
  { until = 0, isKept }: Partial<Pick<VisitPhoto, 'until' | 'isKept'>>,
) {
  for (const key of keys) {
    const photo = photosIn(records).find(key);
    if (photo)
      photosIn(records).patch(key, {
        until: Math.max(until, photo.until),
        isKept: isKept ?? photo.isKept,
      });
  }
}

/** Whom they show does not want the store to have them. What they keep on their own phone stays there. */
export async function takeFromStore(services: Services, keys: readonly string[]) {
  const photos = photosIn(services.records);
  const known = keys.flatMap((key) => photos.find(key) ?? []);
  for (const { id } of known.filter(({ isKept }) => isKept)) photos.patch(id, { of: '' });
  await drop(
    services,
    known.filter(({ isKept }) => !isKept),
  );
}

export const dropPhotosOf = (services: Services, of: string) =>
  drop(services, photosIn(services.records).list({ with: { of } }));

export function dropEndedPhotos(services: Services, now = Date.now()) {
  const old = photosIn(services.records).list({ with: { isKept: false }, before: now - LIFETIME_MS });
  return drop(
    services,
    old.filter(({ until }) => until <= now),
  );
}

async function drop({ records, uploads }: Services, photos: readonly { id: string }[]) {
  for (const { id } of photos) {
    await uploads.remove(id);
    photosIn(records).remove(id);
  }
}
