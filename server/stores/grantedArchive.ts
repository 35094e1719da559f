import { describeLifeState, type LifeState } from '../lifeState';
import type { Profile } from '../profile';
import type { OwnRecords } from '../records';

/** What a store may read of a customer's archive, by the scopes that the customer granted. */
const PARTS: Record<string, (own: OwnRecords) => object> = {
  basic_profile: (own) => ({ basic_profile: basicProfile(own.one<Profile>('profile').read()) }),
  life_archive: (own) => ({ life_archive: lifeArchive(own.one<LifeState>('life-state').read()) }),
  vital_realtime: () => ({ vital_realtime: { available: false, note: '近期没有可用的体征测量' } }),
  inquiry_report: () => ({ inquiry_report: { available: false, note: '还没有辨证报告' } }),
};

export const SCOPES = Object.keys(PARTS);

export const grantedArchive = (own: OwnRecords, scopes: string[]) => ({
  available: !!own.one<Profile>('profile').read(),
  source: 'app',
  ...Object.assign({}, ...scopes.map((scope) => PARTS[scope](own))),
});

const basicProfile = (profile: Profile = {}) => ({
  ...profile,
  height: Number(profile.height) || null,
  weight: Number(profile.weight) || null,
});

function lifeArchive(state: LifeState | undefined) {
  if (!state) return { history: [] };
  const { value, level } = describeLifeState(state, new Date()).lifeIndex;
  return { life_index: value, level, history: [], history_note: '还没有历次辨证记录' };
}
