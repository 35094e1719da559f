/*
 * Stores the user's medical papers as real private uploads and adds written records of her visits.
 * Each paper is saved first, because the key that comes back links the upload record with the
 * paper record. Papers are saved one after another, from oldest to latest, so the fill is
 * asynchronous.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fmtDate } from '@/almanac/calendarDays';
import type { VisitTexts } from '@/records/papers/visitRecord';
import { papersOf, visitsOf } from '../archive/papers';
import { uploadsOf } from '../core/uploads';
import { daysAgo, type Sample } from '../household/household';

/**
 * Read from the pictures folder beside this one; a missing file makes the whole fill fail.
 */
const drawn = (name: string) => readFileSync(join(import.meta.dirname, '../pictures/papers', name));

const DISCHARGE = `出院小结

姓名：知夏　性别：女
诊断：急性阑尾炎
经过：行腹腔镜阑尾切除术，术后恢复良好，切口愈合。
医嘱：一周内清淡饮食，一个月内避免剧烈运动，如有腹痛、发热请及时就诊。
`;

/** From the oldest to the latest. */
const PAPERS = [
  { name: '出院小结.txt', days: 420, read: () => Buffer.from(DISCHARGE) },
  { name: '健康体检报告.pdf', days: 96, read: () => drawn('checkup.pdf') },
  { name: '脾胃科处方.webp', days: 21, read: () => drawn('prescription.webp') },
] as const;

/**
 * Three visits share their day with a paper (420, 96 and 21 days ago); the one 240 days ago has
 * none. Keep the days of both lists in step.
 */
const VISITS: readonly (Omit<VisitTexts, 'visitDate'> & { days: number })[] = [
  {
    days: 420,
    hospital: '杭州市第一人民医院',
    department: '普外科',
    diagnosis: '急性阑尾炎',
    advice: '一周内清淡饮食，一个月内避免剧烈运动。',
    cost: '¥8460',
  },
  {
    days: 240,
    hospital: '杭州市中医院',
    department: '耳鼻喉科',
    diagnosis: '过敏性鼻炎',
    advice: '避开花粉，外出戴口罩；症状明显时服氯雷他定，每日一片。',
    cost: '¥186',
  },
  {
    days: 96,
    hospital: '杭州市中医院',
    department: '体检中心',
    diagnosis: '',
    advice: '维生素 D 接近下限，多晒太阳，三个月后复查。',
    cost: '¥980',
  },
  {
    days: 21,
    hospital: '杭州市中医院',
    department: '脾胃科',
    diagnosis: '脾虚气滞：饭后腹胀，乏力，大便不成形',
    advice: '中药七剂，早晚饭后温服；少食生冷，饭后散步一刻钟。',
    cost: '¥256',
  },
];

/** What the user keeps of her visits to doctors. */
const fill: Sample = async ({ records, userId, uploads }) => {
  const own = records.of(userId);
  for (const { name, days, read } of PAPERS) {
    // Size and type are taken from what save reports, so both records agree with the stored file.
    const { key, size, mimeType } = await uploads.save(new File([new Uint8Array(read())], name), {
      isPrivate: true,
    });
    const at = daysAgo(days, '10:20');
    uploadsOf(own).put({ name, size, mimeType }, { id: key, at });
    papersOf(own).put({ key, name, size, mimeType }, { at });
  }
  for (const { days, ...visit } of VISITS) {
    const at = daysAgo(days, '18:40');
    // visitDate is derived from the same moment as the record's date, so the two cannot drift
    // apart.
    visitsOf(own).put({ visitDate: fmtDate(new Date(at)), ...visit }, { at });
  }
};

export default fill;
