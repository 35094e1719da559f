import { inflateRawSync } from 'node:zlib';
import type { GeneticTexts } from '@/family/genetic/geneticRecord';
import { readUtf8, typeOfBytes, type SentFile } from '../core/fileTypes';
import { refuse } from '../core/refuse';

const MOST_BYTES = 10 * 1024 * 1024;
/** No value of a report is longer. */
const LONGEST_LINE = 1000;

/** What laboratories write before a value. */
const LABELS: Record<keyof GeneticTexts, RegExp> = {
  sampleId: /^(样本编号|样本号|报告编号|Sample ID)/i,
  testDate: /^(检测日期|报告日期|采样日期|Test date)/i,
  geneType: /^(基因型|基因分型|Genotype)/i,
  riskScore: /^(风险评分|风险等级|综合风险|Risk score)/i,
  traits: /^(体质特征|体质分析|Constitution)/i,
  risks: /^(遗传风险|疾病风险|Hereditary risks?)/i,
  metabolism: /^(代谢特点|代谢能力|Metabolism)/i,
};

/** What a report says line by line, as "基因型：水型体质基因特征". Scans and photos cannot be read here. */
export async function fieldsInReport(file: SentFile): Promise<Partial<GeneticTexts>> {
  const bytes = await file.bytes();
  const { category, ending } = typeOfBytes(bytes);
  const text = ending === 'zip' ? textOfDocx(Buffer.from(bytes)) : readUtf8(bytes);
  if (category === 'image' || ending === 'pdf' || text === undefined) {
    return refuse(422, '未能识别这份报告，请换成 Word 或文本文件，或手动输入');
  }
  const fields: Partial<GeneticTexts> = {};
  for (const line of text.split(/\r?\n/)) {
    const [, label, value] = /^([^:：]{2,20})[:：](.+)$/.exec(line.trim().slice(0, LONGEST_LINE)) ?? [];
    const field = (Object.keys(LABELS) as (keyof GeneticTexts)[]).find((key) => LABELS[key].test(label));
    if (field && !fields[field]) fields[field] = field === 'testDate' ? dateIn(value) : value.trim();
  }
  return fields;
}

/** "2026年3月8日" and "2026/3/8" as the form writes them. */
function dateIn(text: string): string {
  const [, year, month, day] = /(\d{4})\D(\d{1,2})\D(\d{1,2})/.exec(text) ?? [];
  return year ? [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-') : text;
}

const ENTRY = 0x04034b50;
const DIRECTORY = 0x02014b50;
const CONTENT = 'word/document.xml';

/** The paragraphs of a Word document: the one entry of its archive that holds the text. */
function textOfDocx(archive: Buffer): string | undefined {
  const name = archive.lastIndexOf(CONTENT);
  const at = name - 46;
  if (at < 0 || archive.readUInt32LE(at) !== DIRECTORY) return undefined;
  const [size, start] = [archive.readUInt32LE(at + 20), archive.readUInt32LE(at + 42)];
  if (start + 30 > archive.length || archive.readUInt32LE(start) !== ENTRY) return undefined;
  const from = start + 30 + archive.readUInt16LE(start + 26) + archive.readUInt16LE(start + 28);
  const packed = archive.subarray(from, from + size);
  try {
    const isPacked = archive.readUInt16LE(at + 10) === 8;
    const xml = isPacked ? inflateRawSync(packed, { maxOutputLength: MOST_BYTES }) : packed;
    return xml
      .toString('utf8')
      .replace(/<\/w:p>|<w:br\/>/g, '\n')
      .split('<')
      .map((piece) => piece.slice(piece.indexOf('>') + 1))
      .join('')
      .replace(/&lt;/g, '<')
      .replace(/&gt;/g, '>')
      .replace(/&amp;/g, '&');
  } catch {
    // Damaged, or larger than any report.
    return undefined;
  }
}
