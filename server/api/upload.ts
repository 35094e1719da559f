import type { Area } from '../area';
import { refuse } from '../refuse';

export default {
  async 'POST /'({ visitor, uploads, body: { file }, origin }) {
    if (!(file instanceof File)) refuse(400, '没有收到文件');
    const saved = await uploads.save(file);
    const { key, ...details } = saved;
    visitor.many('uploads').put(details, { id: key });
    return { ...saved, url: `${origin}/uploads/${key}` };
  },
} satisfies Area;
