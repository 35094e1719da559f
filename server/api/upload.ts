import type { Area } from '../core/area';
import { taking } from '../core/intake';
import { showsPerson } from '../core/pictureContents';
import { receiveFile } from '../core/uploads';

export default {
  'POST /': taking({ file: {} }, (call) => receiveFile(call)),

  /** For the photos of a question: those of people are veiled until they are opened. */
  'POST /image-smart': taking({ file: { only: ['image'] } }, async (call) => {
    const { key, url } = await receiveFile(call);
    return { key, url, isHuman: await showsPerson(call.file) };
  }),
} satisfies Area;
