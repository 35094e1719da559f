import type { Area } from '../core/area';
import { showsPerson } from '../core/pictureContents';
import { receiveFile } from '../core/uploads';

export default {
  'POST /': (call) => receiveFile(call),

  /** For the photos of a question: those of people are veiled until they are opened. */
  async 'POST /image-smart'(call) {
    const { key, url } = await receiveFile(call, { only: ['image'] });
    return { key, url, isHuman: await showsPerson(call.body.file as File) };
  },
} satisfies Area;
