import type { FamilyMember } from '../archive/family';
import type { Sample } from '../household/fillSamples';

const MEMBERS: FamilyMember[] = [
  {
    name: '沈川',
    relation: '配偶',
    gender: '男',
    birthTime: '公历 1988-11-03 22:10',
    birthPlace: '江苏省 苏州市 姑苏区',
    currentPlace: '浙江省 杭州市 滨江区',
    calendar: '公历',
    state: { jing: 69, qi: 76, shen: 64 },
  },
  {
    name: '沈一禾',
    relation: '女儿',
    gender: '女',
    birthTime: '公历 2018-04-12 09:05',
    birthPlace: '浙江省 杭州市 滨江区',
    currentPlace: '浙江省 杭州市 滨江区',
    calendar: '公历',
    state: { jing: 88, qi: 90, shen: 86 },
  },
  {
    name: '林玉兰',
    relation: '母亲',
    gender: '女',
    birthTime: '公历 1962-02-18 06:20',
    birthPlace: '浙江省 绍兴市 越城区',
    currentPlace: '浙江省 绍兴市 越城区',
    calendar: '公历',
    state: { jing: 58, qi: 63, shen: 70 },
  },
];

const fill: Sample = ({ records, userId }) => {
  const family = records.of(userId).many<FamilyMember>('family');
  for (const member of MEMBERS) family.put(member);
};

export default fill;
