import { parseBirthText } from '@/almanac/birthText';
import { clockOf, fmtDate, parseDate } from '@/almanac/calendarDays';
import { wrongMeasure } from '@/core/profiles/wrongMeasure';
import { textOf } from '@/core/requests/replyFields';
import { noteBuild } from '../../archive/bodyRecords';
import type { Profile } from '../../archive/profile';
import type { Area, Call } from '../../core/area';
import { isSeenByFamily } from '../../archive/sharedParts';
import { refuse } from '../../core/refuse';

export default {
  'GET /': ({ mine }) => ({
    profile: basicsOf(mine.one<Profile>('profile').read()),
    medicalSections: MEDICAL_SECTIONS.map(({ record, ...section }) => ({
      ...section,
      isSeenByFamily: !!record && isSeenByFamily(mine, `told/${record}`),
    })),
  }),

  /** What is left out stays as it is. */
  'PUT /'({ mine, body }) {
    const profile = mine.one<Profile>('profile');
    const changes = readChanges(body, profile.read()?.birth_time);
    noteBuild(mine, changes);
    profile.merge(changes);
    return { profile: basicsOf(profile.read()) };
  },
} satisfies Area;

/** The tiles of the medical materials, with the record that relatives may read by them. */
const MEDICAL_SECTIONS: readonly {
  key: string;
  icon: string;
  name: string;
  action: string;
  record?: string;
}[] = [
  { key: 'card', icon: 'card-outline', name: '就医卡', action: '就诊时出示', record: 'medical_card' },
  { key: 'emergency', icon: 'pulse-outline', name: '急救卡', action: '紧急时备用', record: 'emergency_card' },
  { key: 'records', icon: 'folder-open-outline', name: '病历夹', action: '存放资料' },
  { key: 'visits', icon: 'calendar-outline', name: '看病记录', action: '记录就诊' },
  { key: 'past', icon: 'document-text-outline', name: '既往史', action: '完善病史', record: 'past' },
  { key: 'family', icon: 'people-outline', name: '家族史', action: '完善家族病史', record: 'family' },
  { key: 'personal', icon: 'person-outline', name: '个人史', action: '完善生活习惯', record: 'personal' },
  { key: 'gene', icon: 'git-network-outline', name: '基因数据', action: '录入基因报告', record: 'genetic' },
];

function basicsOf({ height = '', weight = '', gender = '', birth_time = '' }: Profile = {}) {
  const birth = parseBirthText(birth_time);
  return { height, weight, gender, birthTime: birth ? fmtDate(new Date(birth.iso)) : '' };
}

function readChanges(body: Call['body'], storedBirth = ''): Profile {
  const changes: Profile = {};
  for (const field of ['height', 'weight'] as const) {
    const text = textOf(body[field]).trim();
    const wrong = wrongMeasure(field, text);
    if (wrong) refuse(400, wrong);
    if (text) changes[field] = text;
  }
  const gender = textOf(body.gender);
  if (['男', '女', '其他'].includes(gender)) changes.gender = gender;
  const birthday = textOf(body.birthTime).trim();
  if (birthday) changes.birth_time = bornOn(birthday, storedBirth);
  return changes;
}

/** The day alone is edited here: hour and place of the birth stay. */
function bornOn(birthday: string, stored: string): string {
  const day = parseDate(birthday);
  if (Number.isNaN(day.getTime()) || day > new Date()) return refuse(400, '出生日期填写不正确');
  const birth = parseBirthText(stored);
  if (birth && fmtDate(new Date(birth.iso)) === birthday) return stored;
  const [year, month, date] = birthday.split('-');
  const hour = birth?.hasTime && clockOf(new Date(birth.iso)).replace(':', '时') + '分';
  const place = /\[[^]*/.exec(stored)?.[0];
  return [`公历 ${year}年${month}月${date}日`, hour, place].filter(Boolean).join(' ');
}
