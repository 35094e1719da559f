import { wrongMeasure } from '@/core/profiles/wrongMeasure';
import type { Area, Call } from '../core/area';
import { noteBuild } from '../archive/bodyRecords';
import { PROFILE_LIMITS, type Profile } from '../archive/profile';
import { taking } from '../core/intake';
import { HERE } from '../core/ownAddress';
import { SERVICE } from '../core/records';
import { refuse } from '../core/refuse';
import { tellingOfOpening } from '../people/childsRelatives';
import { receiveFile } from '../core/uploads';

const YEAR_MS = 365 * 24 * 3600 * 1000;

export default {
  'GET /': profileOf,

  'PUT /'(call) {
    const profile = call.mine.one<Profile>('profile');
    const changes = readChanges(call.body);
    const { phone = profileOf(call).phone } = call.body;
    if (phone !== profileOf(call).phone) refuse(409, '新手机号要先用验证码确认');
    const number = changes.chenglan_id;
    if (number !== undefined && number !== profile.read()?.chenglan_id) takeNumber(call, number);
    // Whoever has told their name is called by it, until they choose another.
    if (changes.real_name && !(changes.nickname ?? profile.read()?.nickname)) {
      changes.nickname = changes.real_name.slice(0, PROFILE_LIMITS.nickname);
    }
    noteBuild(call.mine, changes);
    tellingOfOpening(call, () => profile.merge(changes));
    return profileOf(call);
  },

  'POST /avatar': taking({ from: 'members', file: { only: ['image'], mostMb: 15 } }, async (call) => {
    const { key } = await receiveFile(call);
    call.mine.one<Profile>('profile').merge({ avatar: `${HERE}/uploads/${key}` });
    return profileOf(call);
  }),
} satisfies Area;

function profileOf({ mine, accounts, userId }: Call) {
  return { ...mine.one<Profile>('profile').read(), phone: accounts.byId(userId)?.phone ?? '' };
}

/** A number is one user's alone, and theirs for a year. */
function takeNumber({ mine, records, userId }: Call, number: string) {
  if (!/^\d{6,12}$/.test(number)) refuse(400, '澄岚号须为 6-12 位数字');
  const taken = records.of(SERVICE).many<{ userId: string }>('chenglan-ids');
  const holder = taken.find(number)?.userId;
  if (holder && holder !== userId) refuse(409, '这个澄岚号已被使用，请换一个');
  const own = mine.many<{ number: string }>('chenglan-ids');
  const [last] = own.list({ limit: 1 });
  if (last && Date.now() - Date.parse(last.created_at) < YEAR_MS) refuse(409, '澄岚号每年仅支持修改一次');
  own.put({ number });
  taken.put({ userId }, { id: number });
}

function readChanges(body: Record<string, unknown>): Profile {
  const changes: Profile = {};
  for (const [field, limit] of Object.entries(PROFILE_LIMITS)) {
    const value = body[field];
    if (value === undefined) continue;
    if (typeof value !== 'string' || value.length > limit) refuse(400, '填写的内容过长或格式不正确');
    changes[field as keyof Profile] = value.trim();
  }
  const { height = '', weight = '' } = changes;
  const wrong = wrongMeasure('height', height) ?? wrongMeasure('weight', weight);
  if (wrong) refuse(400, wrong);
  return changes;
}
