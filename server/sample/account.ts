import { hashPassword } from '../core/passwords';
import type { Profile } from '../archive/profile';
import { SERVICE } from '../core/records';
import type { Sample } from '../household/household';
import { SAMPLE_USER } from '../sampleUser';

const fill: Sample = async ({ accounts, records, userId }) => {
  accounts.setPassword(userId, await hashPassword(SAMPLE_USER.password));
  const own = records.of(userId);
  own.one<Profile>('profile').merge({
    declaration: '食饮有节，起居有常',
    chenglan_id: '20260621',
    occupation: '室内设计师',
    height: '165',
    weight: '54',
  });
  records.of(SERVICE).many('chenglan-ids').put({ userId }, { id: '20260621' });
  own.one('privacy').merge({ healthUse: true, photoUse: true });
  own.one('preferences').write({ aiAddress: '知夏' });
  own.one('onboarding').write({ welcomeShown: true, handDone: true });
};

export default fill;
