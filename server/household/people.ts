import type { FamilyMember } from '../archive/family';
import type { LifeState } from '../archive/lifeState';
import { HERE } from '../core/ownAddress';
import { SAMPLE_USER } from '../sampleUser';

type SamplePerson = Required<
  Omit<FamilyMember, 'relation' | 'userId' | 'calendar' | 'joinedAs' | 'enteredAs'>
> & {
  /** One of the drawn figures. */
  figure: string;
  /** The pitch of their voice, in hertz. */
  voice: number;
  examined: LifeState;
};

type Account = { id: string; phone: string };

/**
 * The sample household and those around it: whatever a sample record speaks of is one of them. The first three have
 * accounts and sign in by SMS code.
 */
export const PEOPLE = {
  zhixia: {
    id: SAMPLE_USER.id,
    phone: SAMPLE_USER.phone,
    name: '知夏',
    gender: '女',
    birthTime: '公历 1990年06月21日 08时30分 [东8] 中国',
    birthPlace: '浙江省 杭州市 西湖区',
    currentPlace: '浙江省 杭州市 滨江区',
    figure: 'muFeng',
    voice: 392,
    examined: { jing: 60, qi: 50, shen: 63 },
  },
  /** Her husband. She keeps his archive with hers. */
  shenChuan: {
    id: '7b1f6c52-90de-4a3b-8c15-2e6d4f9a0b02',
    phone: '13800000002',
    name: '沈川',
    gender: '男',
    birthTime: '公历 1988年11月03日 22时10分 [东8] 中国',
    birthPlace: '江苏省 苏州市 姑苏区',
    currentPlace: '浙江省 杭州市 滨江区',
    figure: 'jinYue',
    voice: 196,
    examined: { jing: 69, qi: 76, shen: 64 },
  },
  /** Her sister, who joined the family and shares nothing yet. */
  zhiqiu: {
    id: 'c42a7d18-3b6e-4f90-a1d5-8e07b95c6303',
    phone: '13800000003',
    name: '知秋',
    gender: '女',
    birthTime: '公历 1994年10月08日 15时20分 [东8] 中国',
    birthPlace: '浙江省 杭州市 西湖区',
    currentPlace: '上海市 徐汇区',
    figure: 'huoLei',
    voice: 440,
    examined: { jing: 74, qi: 80, shen: 70 },
  },
  yihe: {
    name: '沈一禾',
    gender: '女',
    birthTime: '公历 2018年04月12日 09时05分 [东8] 中国',
    birthPlace: '浙江省 杭州市 滨江区',
    currentPlace: '浙江省 杭州市 滨江区',
    figure: 'muYuan',
    voice: 523,
    examined: { jing: 88, qi: 90, shen: 86 },
  },
  yulan: {
    name: '林玉兰',
    gender: '女',
    birthTime: '公历 1962年02月18日 06时20分 [东8] 中国',
    birthPlace: '浙江省 绍兴市 越城区',
    currentPlace: '浙江省 绍兴市 越城区',
    figure: 'tuJun',
    voice: 330,
    examined: { jing: 58, qi: 63, shen: 70 },
  },
  /** Nobody remembers at what hour he was born. */
  guodong: {
    name: '周国栋',
    gender: '男',
    birthTime: '公历 1959年08月30日',
    birthPlace: '浙江省 绍兴市 诸暨市',
    currentPlace: '浙江省 绍兴市 越城区',
    figure: 'shuiYue',
    voice: 165,
    examined: { jing: 62, qi: 66, shen: 74 },
  },
} satisfies Record<string, SamplePerson & Partial<Account>>;

export const faceOf = ({ figure }: Pick<SamplePerson, 'figure'>) =>
  `${HERE}/api/v1/assets/faces/${figure}.webp`;

/** Nothing here can speak: everybody has a tone of their own, as long as it takes to say the text. */
export const spokenBy = ({ voice }: Pick<SamplePerson, 'voice'>, ms: number) =>
  `${HERE}/api/v1/store-inquiry/tts/${ms}-${voice}.wav`;
