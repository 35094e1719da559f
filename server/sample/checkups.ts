import { checkupsOf } from '../archive/checkups';
import type { HealthCheck } from '../archive/healthChecks';
import { daysAgo, type Sample } from '../household/household';

const CHECKUPS = [
  { days: 30, time: '21:35', durationSec: 134, read: [78, 33, 63, 97, 36.6] },
  { days: 16, time: '07:10', durationSec: 120, read: [71, 41, 38, 98, 36.5] },
  { days: 5, time: '20:50', durationSec: 152, read: [68, 46, 31, 98, 36.4] },
] as const;

const REPORTS: readonly (HealthCheck & { days: number })[] = [
  {
    days: 96,
    title: '年度健康体检报告',
    summary: '血压、血糖、血脂均在正常范围；维生素 D 接近下限，建议三个月后复查。',
    source: 'institution',
    details: '杭州市中医院 体检中心\n内科、外科、眼科：未见异常\n心电图：窦性心律\n腹部超声：未见异常',
  },
  {
    days: 20,
    title: '血脂与血红蛋白复查',
    summary: '总胆固醇 4.6、甘油三酯 1.1 mmol/L，血红蛋白 128 g/L，均在正常范围。',
    source: 'archive',
  },
];

/** What her ring has measured in two minutes each, and what clinics have found. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  for (const { days, time, durationSec, read } of CHECKUPS) {
    const at = daysAgo(days, time);
    const [heartRate, hrv, stress, bloodOxygen, temperature] = read;
    const measured = { heartRate, hrv, stress, bloodOxygen, temperature };
    const measuredAt = new Date(at).toISOString();
    checkupsOf(own).put({ deviceName: '曜衡智能戒指', durationSec, measured, measuredAt }, { at });
  }
  for (const { days, ...report } of REPORTS) {
    own.many<HealthCheck>('health-reports').put(report, { at: daysAgo(days, '10:40') });
  }
};

export default fill;
