import { readStored, writeStored } from '@/core/storage/kv';
import { textsOf } from '@/core/requests/replyFields';
import { takeTurns } from '@/core/storage/takeTurns';

import { keepShots } from '../report/reportPublishing';

/** Photos that the service has still to delete, also from before the mirror was last started. */
const WAITING = 'cl_viroza_photos_to_delete';
const inTurn = takeTurns();
const waiting = async () => (await readStored(WAITING, textsOf)) ?? [];

/** Deletes photos from the service: at once, or as soon as there is a line. */
export async function deletePhotos(keys: readonly string[]): Promise<void> {
  if (!keys.length) return;
  await inTurn(async () => writeStored(WAITING, [...(await waiting()), ...keys]));
  await repeatPhotoRemovals();
}

export async function repeatPhotoRemovals(): Promise<void> {
  const keys = await waiting();
  if (!keys.length) return;
  try {
    await keepShots(keys, 0);
    await inTurn(async () =>
      writeStored(
        WAITING,
        (await waiting()).filter((key) => !keys.includes(key)),
      ),
    );
  } catch (error) {
    console.warn('[mirror] 照片删除未确认', error);
  }
}
