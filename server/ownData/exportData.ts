import { setImmediate } from 'node:timers/promises';
import { fmtDate } from '@/almanac/calendarDays';
import { entryIn } from '@/almanac/entryIn';
import { constitutionLabel } from '../archive/constitution';
import { familyOf } from '../archive/family';
import { inquiriesOf } from '../archive/inquiries';
import { describeLifeState } from '../archive/lifeState';
import type { Profile } from '../archive/profile';
import { meanOn, type Reading } from '../archive/readings';
import { lifeStateNow } from '../archive/scores/lifeScores';
import { isVitalMetric, VITALS, type VitalMetric } from '../archive/vitalItems';
import { grantsOf, isInForce } from '../authorization/grants';
import type { Filed, OwnRecords } from '../core/records';
import type { Uploads } from '../core/uploads';
import { printPdf } from '../reports/printPdf';
import { archiveOf, placeOf } from './exportArchive';
import { localTime } from '../safety/safetyRecords';

/** Everything as it is kept, with where the files lie beside it; what opens photos to others is not the user's to read. */
async function* everythingOf(own: OwnRecords) {
  for (const portion of own.everything()) {
    // It opens what lies sealed on their phones.
    const readable = portion.filter(({ kind }) => kind !== 'seal-key');
    yield readable.map(({ record: { photoPass: _, ...record }, ...place }) => ({
      ...place,
      record:
        place.kind === 'uploads'
          ? { ...record, file: placeOf(record as Parameters<typeof placeOf>[0]) }
          : record,
    }));
    // Whoever else asks something meanwhile is answered in between.
    await setImmediate();
  }
}

async function* asJson(own: OwnRecords): AsyncGenerator<string> {
  yield `{\n  "exported_at": ${JSON.stringify(new Date())},\n  "records": [`;
  let before = '';
  for await (const portion of everythingOf(own)) {
    if (!portion.length) continue;
    const records = portion.map(
      (record) => `\n    ${JSON.stringify(record, null, 2).replaceAll('\n', '\n    ')}`,
    );
    yield before + records.join();
    before = ',';
  }
  yield '\n  ]\n}';
}

/** What the kinds of records are called; those that the app alone cares about keep their own names. */
const KINDS: Record<string, string | undefined> = {
  profile: '个人资料',
  preferences: '偏好设置',
  family: '家庭成员',
  inquiries: 'AI 辨证',
  'examined-states': '精气神',
  checkups: '体征检测',
  'sleep-nights': '睡眠',
  'body-records': '身体记录',
  workouts: '运动',
  intakes: '饮食',
  plans: '养生方案',
  'custom-tasks': '自定功课',
  marks: '收藏标记',
  favorites: '收藏',
  conversations: '对话',
  notices: '消息',
  fubao: '福气明细',
  'fubao-balance': '福气余额',
  'shop-orders': '订单',
  devices: '硬件设备',
  uploads: '上传的文件',
  papers: '病历夹',
  visits: '看病记录',
  grants: '授权',
  'grant-audit': '授权留痕',
  privacy: '隐私选择',
  'alert-recipients': '预警接收人',
  'community-posts': '气场动态',
  'community-comments': '评论',
  'community-messages': '发出的私信',
  silenced: '不再接收的人',
};

function nameOfKind(kind: string): string {
  const [group, name] = kind.split('/');
  if (group === 'readings') return isVitalMetric(name) ? VITALS[name].name : name;
  return group === 'messages' ? '对话消息' : (entryIn(KINDS, kind) ?? kind);
}

/** A line for each value, with the mark by which spreadsheets know the encoding. */
async function* asCsv(own: OwnRecords): AsyncGenerator<string> {
  const cell = (value: unknown) => `"${String(value ?? '').replaceAll('"', '""')}"`;
  const line = (row: readonly unknown[]) => row.map(cell).join(',');
  yield `\uFEFF${line(['类别', '成员', '时间', '项目', '内容'])}`;
  for await (const portion of everythingOf(own)) {
    yield portion
      .flatMap(rowsOf)
      .map((row) => `\r\n${line(row)}`)
      .join('');
  }
}

function rowsOf({ of, kind, record }: Filed): unknown[][] {
  const { id: _, created_at, updated_at: __, ...fields } = record;
  const place = [nameOfKind(kind), of];
  if (kind.startsWith('readings/')) {
    return (fields.readings as Reading[]).map(({ at, value, value2, source }) => [
      ...place,
      localTime(at),
      source,
      value2 === undefined ? value : `${value}/${value2}`,
    ]);
  }
  return valuesIn(fields).map(([path, value]) => [...place, localTime(created_at), path, value]);
}

function valuesIn(value: unknown, path = ''): [path: string, value: unknown][] {
  if (typeof value !== 'object' || value === null) return [[path, value]];
  return Object.entries(value).flatMap(([name, inner]) => valuesIn(inner, path ? `${path}.${name}` : name));
}

/** What a person would like to have on paper. */
function asPdf(own: OwnRecords): Promise<Uint8Array<ArrayBuffer>> {
  const { nickname, gender, birth_time, birth_region, current_region, height, weight } =
    own.one<Profile>('profile').read() ?? {};
  const state = lifeStateNow(own);
  const sections = [
    table(
      '个人资料',
      Object.entries({
        称呼: nickname,
        性别: gender,
        出生时间: birth_time,
        出生地: birth_region,
        现居地: current_region,
        '身高（cm）': height,
        '体重（kg）': weight,
        先天体质: constitutionLabel(own),
        生命力指数: state && describeLifeState(state, new Date()).lifeIndex.value,
      }).filter(([, value]) => value),
    ),
    table('近 30 天体征（每日均值）', vitalDays(own), ['日期', ...METRICS.map(headOf)]),
    table(
      '辨证记录',
      inquiriesOf(own)
        .list()
        .map(({ created_at, report }) => [
          fmtDate(new Date(created_at)),
          report.syndromeMain,
          report.suggestions.join('；'),
        ]),
      ['日期', '结论', '建议'],
    ),
    table(
      '家庭成员',
      familyOf(own)
        .list({ oldestFirst: true })
        .map(({ name, relation, birthTime }) => [name, relation, birthTime]),
      ['姓名', '关系', '出生时间'],
    ),
    table(
      '生效中的授权',
      grantsOf(own)
        .list()
        .filter(isInForce)
        .map(({ grantee_name, expires_at }) => [
          grantee_name,
          expires_at ? fmtDate(new Date(expires_at)) : '长期',
        ]),
      ['被授权方', '到期'],
    ),
  ];
  const html = `<!doctype html><meta charset="utf-8"><title>澄岚个人数据</title><style>${STYLE}</style>
    <h1>澄岚个人数据</h1><p>${fmtDate(new Date())} 导出 · 全部原始数据和文件请选择 JSON 或 CSV 格式</p>${sections.join('')}`;
  return printPdf(html);
}

const METRICS = ['heartRate', 'hrv', 'bloodOxygen', 'stress', 'temperature'] as const;
const headOf = (metric: VitalMetric) => [VITALS[metric].name, VITALS[metric].unit].filter(Boolean).join(' ');

function vitalDays(own: OwnRecords): string[][] {
  const days = Array.from({ length: 30 }, (_, index) => {
    const day = new Date();
    day.setDate(day.getDate() - index);
    return day;
  });
  return days.flatMap((day) => {
    const means = METRICS.map((metric) => meanOn(own, metric, day)?.toFixed(VITALS[metric].decimals));
    return means.some(Boolean) ? [[fmtDate(day), ...means.map((mean) => mean ?? '--')]] : [];
  });
}

const escaped = (value: unknown) =>
  String(value ?? '').replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

function table(title: string, rows: readonly (readonly unknown[])[], head: readonly string[] = []): string {
  if (!rows.length) return '';
  const line = (cells: readonly unknown[], tag: 'td' | 'th') =>
    `<tr>${cells.map((cell) => `<${tag}>${escaped(cell)}</${tag}>`).join('')}</tr>`;
  const top = head.length ? `<thead>${line(head, 'th')}</thead>` : '';
  return `<h2>${title}</h2><table>${top}<tbody>${rows.map((row) => line(row, 'td')).join('')}</tbody></table>`;
}

const STYLE = `
  @page { size: A4; margin: 18mm 16mm; }
  body { font: 10.5pt/1.6 "Noto Sans CJK SC", sans-serif; color: #1a1a2e; }
  h1 { font: 700 20pt "Noto Serif CJK SC", serif; color: #5b3fd4; margin: 0; }
  h2 { font-size: 13pt; margin: 9mm 0 2mm; padding-bottom: 1mm; border-bottom: .4pt solid #d9be86; break-after: avoid; }
  p { color: #6b6b8b; margin: 1mm 0 0; }
  table { width: 100%; border-collapse: collapse; }
  tr { break-inside: avoid; }
  th { text-align: left; font-weight: 600; color: #6b6b8b; }
  td, th { padding: 1.4mm 3mm 1.4mm 0; border-bottom: .3pt solid #e9e5f5; vertical-align: top; }`;

const TEXTS = { json: asJson, csv: asCsv };

type Format = keyof typeof TEXTS | 'pdf';

export const isExportFormat = (value: unknown): value is Format =>
  value === 'pdf' || (typeof value === 'string' && Object.hasOwn(TEXTS, value));

/** For reading a document, else an archive of all records with all files. */
export async function exportData(own: OwnRecords, format: Format, uploads: Uploads) {
  const name = `澄岚数据-${fmtDate(new Date())}`;
  if (format === 'pdf') {
    return { name: `${name}.pdf`, file: new File([(await asPdf(own)) as BlobPart], `${name}.pdf`) };
  }
  const records = { name: `${name}.${format}`, text: TEXTS[format](own) };
  return { name: `${name}.zip`, archive: archiveOf(own, uploads, records) };
}
