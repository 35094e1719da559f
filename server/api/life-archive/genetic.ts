import { textOf } from '@/core/requests/replyFields';
import { toldBy } from '../../archive/told';
import type { Area } from '../../core/area';
import { refuse } from '../../core/refuse';
import { fieldsInReport } from '../../family/fieldsInReport';
import { GENETIC_FIELDS, type GeneticTexts } from '../../family/geneticFields';

const REQUIRED = ['sampleId', 'testDate', 'geneType', 'riskScore', 'traits'] as const;
const LONGEST = 500;

export default {
  'GET /': ({ mine }) => toldBy(mine, 'genetic').read() ?? null,

  'POST /'({ mine, body }) {
    const texts = GENETIC_FIELDS.map((field) => [field, textOf(body[field]).trim().slice(0, LONGEST)]);
    const record = { source: 'user', ...(Object.fromEntries(texts) as GeneticTexts) };
    if (REQUIRED.some((field) => !record[field])) {
      return refuse(400, '样本编号、检测日期、基因型、风险评分、体质特征为必填项');
    }
    if (!/^\d{4}-\d{2}-\d{2}$/.test(record.testDate)) return refuse(400, '检测日期格式应为 YYYY-MM-DD');
    toldBy(mine, 'genetic').write(record);
    return record;
  },

  /** The report is read and forgotten. */
  async 'POST /recognize'({ userId: _signedIn, body: { file } }) {
    if (!(file instanceof File) || !file.size) return refuse(400, '没有收到文件');
    return { fields: await fieldsInReport(file), fileName: file.name };
  },
} satisfies Area;
