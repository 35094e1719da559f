import type { Area, Call } from '../../core/area';
import type { Kept } from '../../core/records';
import { taking } from '../../core/intake';
import { dropFile, receiveFile } from '../../core/uploads';
import { papersOf, type Paper } from '../../archive/papers';

/** The files of the record folder. */
export default {
  'GET /': (call) =>
    papersOf(call.mine)
      .list()
      .map((paper) => entryOf(call, paper)),

  /** Word and Excel files are archives. */
  'POST /': taking(
    { from: 'members', file: { only: ['image', 'document', 'archive'], mostMb: 50 } },
    async (call) => {
      const { key, name, size, mimeType } = await receiveFile(call, { isPrivate: true });
      return entryOf(call, papersOf(call.mine).put({ key, name, size, mimeType }));
    },
  ),

  /** With the file itself: its address opens nothing any more. */
  async 'DELETE /:id'({ mine, uploads, params }) {
    const papers = papersOf(mine);
    const { id, key } = papers.get(params.id);
    await dropFile(uploads, mine, key);
    papers.remove(id);
  },
} satisfies Area;

const entryOf = ({ origin, uploads }: Call, { id, key, name, size, mimeType, created_at }: Kept<Paper>) => ({
  id,
  fileName: name,
  fileType: mimeType.startsWith('image/') ? 'image' : mimeType === 'application/pdf' ? 'pdf' : 'document',
  url: uploads.addressOf(key, { origin, name }),
  createdAt: created_at,
  sizeBytes: size,
});
