import type { Area, Call } from '../core/area';
import { showsPerson } from '../core/pictureContents';
import { refuse } from '../core/refuse';

export default {
  'POST /': keep,

  /** For the photos of a question: those of people are veiled until they are opened. */
  async 'POST /image-smart'(call) {
    const { key, url, category } = await keep(call);
    if (category !== 'image') refuse(415, '请选择一张图片');
    return { key, url, isHuman: await showsPerson(call.body.file as File) };
  },
} satisfies Area;

async function keep({ visitor, uploads, body: { file }, origin }: Call) {
  if (!(file instanceof File)) refuse(400, '没有收到文件');
  const saved = await uploads.save(file);
  const { key, ...details } = saved;
  visitor.many('uploads').put(details, { id: key });
  return { ...saved, url: `${origin}/uploads/${key}` };
}
