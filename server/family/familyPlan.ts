import { termIndexOf } from '@/almanac/solarTerms';

/** From the beginning of spring on. */
const SEASONS = [
  {
    name: '春季家庭养生计划',
    summary: '春天重在舒展。三件小事全家一起做，谁忘了就互相提醒一声。',
    together: '晚饭后全家到户外慢走二十分钟，边走边聊，不看手机。',
    table: '每周三次添一盘当季绿叶菜，少放油，让肝气舒展开。',
  },
  {
    name: '夏季家庭养生计划',
    summary: '夏天重在养心。三件小事全家一起做，避开正午最热的时候。',
    together: '午饭后全家安静休息二十分钟，拉上窗帘，不看屏幕。',
    table: '每天备一壶温的绿豆汤或淡菊花茶，代替冷饮。',
  },
  {
    name: '秋季家庭养生计划',
    summary: '秋天重在润燥。三件小事全家一起做，早睡比进补更要紧。',
    together: '早晨开窗后，全家一起做五分钟扩胸和深呼吸。',
    table: '每周两次用梨、百合或银耳炖一锅甜汤，少放糖。',
  },
  {
    name: '冬季家庭养生计划',
    summary: '冬天重在收藏。三件小事全家一起做，暖和、早睡就对了一大半。',
    together: '晚上九点半全家泡脚一刻钟，水温四十度上下，泡完就准备休息。',
    table: '每周两次用黑豆、山药或核桃入菜，少吃生冷。',
  },
];

const MEASURING = '每周一次，早饭前全家各量血压和体重，记进各自的档案。';

const TERMS_A_YEAR = 24;

/** What a family can do together in this season: in company, at table, and to see how everybody is. */
export function familyPlanOf(day: Date, { participants, total }: { participants: number; total: number }) {
  const season = Math.floor(((termIndexOf(day) - 2 + TERMS_A_YEAR) % TERMS_A_YEAR) / 6);
  const { name, summary, together, table } = SEASONS[season];
  return { name, participants, total, summary, items: [together, table, MEASURING] };
}

export const PRIVACY_ITEMS = [
  '你录入的家人，档案只有你能看到。',
  '受邀加入的家人默认只显示称呼；本人授权后，才显示健康数据。',
  '移除家人时，为其保存的健康记录会一并删除。',
  '家人能看到你的哪些数据，可在「数据与隐私」里随时更改。',
];
