import { hashPassword } from '../accounts/passwords';
import type { LifeState } from '../archive/lifeState';
import type { Profile } from '../archive/profile';
import { type Sample } from '../household/fillSamples';
import { SAMPLE_USER } from '../sampleUser';

const fill: Sample = async ({ accounts, records, userId }) => {
  const { id, phone, email, password } = SAMPLE_USER;
  accounts.create({ id, phone, email, isConfirmed: true });
  accounts.setPassword(id, await hashPassword(password));

  const own = records.of(userId);
  own.one<Profile>('profile').write({
    nickname: '知夏',
    declaration: '食饮有节，起居有常',
    chenglan_id: '20260621',
    occupation: '室内设计师',
    phone,
    gender: '女',
    birth_time: '公历 1990-06-21 08:30',
    birth_region: '浙江省 杭州市 西湖区',
    current_region: '浙江省 杭州市 滨江区',
    height: '165',
    weight: '54',
  });
  own.one('preferences').write({ aiAddress: '知夏' });
  own.one('onboarding').write({ welcomeShown: true, handDone: true, inquiryDone: true });
  own.one<LifeState>('life-state').write({ jing: 78, qi: 71, shen: 82 });
};

export default fill;
