import type { Area } from '../core/area';
import { PROFILE_LIMITS, type Profile } from '../archive/profile';
import { refuse } from '../core/refuse';

const YEAR_MS = 365 * 24 * 3600 * 1000;

export default {
  'GET /'({ mine, accounts, userId }) {
    return { phone: accounts.byId(userId)?.phone ?? '', ...mine.one<Profile>('profile').read() };
  },

  'PUT /'({ mine, body }) {
    const profile = mine.one<Profile>('profile');
    const changes = readChanges(body);
    if (changes.chenglan_id !== undefined && changes.chenglan_id !== profile.read()?.chenglan_id) {
      if (!/^\d{6,12}$/.test(changes.chenglan_id)) refuse(400, '澄岚号须为 6-12 位数字');
      const numbers = mine.many<{ number: string }>('chenglan-ids');
      const [last] = numbers.list({ limit: 1 });
      if (last && Date.now() - Date.parse(last.created_at) < YEAR_MS) refuse(409, '澄岚号每年仅支持修改一次');
      numbers.put({ number: changes.chenglan_id });
    }
    return profile.merge(changes);
  },
} satisfies Area;

function readChanges(body: Record<string, unknown>): Profile {
  const changes: Profile = {};
  for (const [field, limit] of Object.entries(PROFILE_LIMITS)) {
    const value = body[field];
    if (value === undefined) continue;
    if (typeof value !== 'string' || value.length > limit) refuse(400, '填写的内容过长或格式不正确');
    changes[field as keyof Profile] = value.trim();
  }
  return changes;
}
