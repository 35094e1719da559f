import { entryIn } from '@/almanac/entryIn';
import { NINE_TYPES } from '@/almanac/nineTypes';
import type { OwnEnglish } from '../languages/ownTexts';
import { INSPECTED, usualSigns, type InspectedPart } from '../inspection/inspection';

/** By aspect, what the tables of signs say of it in Chinese, with what it means. */
const SIGNS: Readonly<Record<string, Readonly<Record<string, string | undefined>> | undefined>> = {
  面色: {
    '红润，明亮含蓄': 'Rosy, clear complexion: Qi and blood in harmony',
    '萎黄，光泽略少': 'Sallow complexion with little glow: the spleen makes too little Qi and blood',
    '偏白，略显虚浮': 'Pale, slightly puffy face: little warmth from Yang',
    两颧微红: 'Slightly red cheeks: too little Yin',
    '偏黄而暗，皮肤厚润': 'Yellowish, dull and moist skin: dampness stays',
    '面垢油光，偏黄': 'Oily, yellowish face: damp heat rises',
    '晦暗，色泽不匀': 'Dull, uneven complexion: Qi and blood move slowly',
    '青黄，少些光彩': 'Greenish, dull complexion: liver Qi is held back',
    '白里透红，冷热一变就泛红': 'Skin that reddens with each change of warmth: weak defenses',
  },
  唇色: {
    淡红而润: 'Light red, moist lips: a balanced stomach',
    偏淡: 'Pale lips: Qi and blood a little weak',
    淡白: 'Very pale lips: cold slows the blood',
    '偏红、干燥': 'Red, dry lips: too few fluids',
    红而偏深: 'Deep red lips: heat in the stomach',
    偏紫: 'Purplish lips: blood that moves slowly',
  },
  眼神: {
    清亮有神: 'Bright eyes: a calm mind',
    略显倦意: 'Tired eyes: little strength',
    眉心微蹙: 'Slightly knitted brows: much on the mind',
    眼皮略沉: 'Heavy lids: sleepy after meals',
  },
  颧颊: {
    '肤色均匀、有光泽': 'Even skin with a glow on the cheeks',
    颧部潮红: 'Flushed cheeks, more so after noon',
    '毛孔粗，有痤疮印': 'Large pores and marks of spots: fewer sweets and spices help',
    '见细小红丝，颜色偏暗': 'Fine red veins on dark cheeks: get up often when you sit',
    '皮肤薄，见浅红斑': 'Thin skin with light red patches: it itches when seasons change',
  },
  目周: {
    紧致清爽: 'Firm skin around the eyes',
    眼下淡青: 'Bluish under the eyes: tired despite sleep',
    '眼睑微浮、色白': 'Slightly puffy, pale lids: water is not warmed enough',
    '眼下如卧蚕，略浮': 'Puffy under the eyes: dampness, heavy in the morning',
    眼周暗沉: 'Dark around the eyes: late nights and long sitting add to it',
    眼角泛青: 'Bluish corners of the eyes: liver Qi does not flow freely',
  },
  舌质: {
    '淡红，活动灵便': 'Light red, nimble tongue: plenty of Qi and blood',
    颜色偏浅: 'Pale tongue: little Qi and blood',
    淡而嫩: 'Pale, tender tongue: little Yang',
    偏红: 'Red tongue: too little Yin',
    '红，舌尖更明显': 'Red tongue, most at the tip: heat inside',
    偏紫: 'Purplish tongue: blood that moves slowly',
  },
  舌边: {
    颜色均匀: 'Even edges of the tongue: calm liver Qi',
    略红: 'Slightly red edges of the tongue: pent-up liver Qi turns hot',
  },
  舌体: {
    大小适中: 'Tongue of good size: spleen and stomach work well',
    边缘有齿痕: 'Tooth marks at the edges of the tongue: weak spleen Qi',
    '胖嫩，水分多': 'Swollen, wet tongue: water is not warmed enough',
    '瘦薄，有浅裂纹': 'Thin tongue with fine cracks: too few fluids',
    胖大: 'Swollen tongue: dampness inside',
  },
  舌苔: {
    '苔薄白，干湿适度': 'Thin white coating: a balanced stomach',
    苔白滑: 'White, slippery coating: cold and damp, so no cold drinks',
    少苔: 'Little coating: too little stomach Yin',
    苔白腻: 'White, greasy coating: phlegm, so eat lightly',
    苔黄腻: 'Yellow, greasy coating: damp heat, so no alcohol or fried food',
  },
  掌色: {
    粉润均匀: 'Pink, even palms: Qi and blood reach the hands',
    偏淡: 'Pale palms: little Qi and blood in the hands',
    '偏白，指尖略暗': 'White palms, dark fingertips: hands that are seldom warm',
    掌心偏红: 'Red palms: often hot as well',
    潮红: 'Flushed palms: damp heat, often with sweat',
    鱼际色暗: 'Dark base of the thumb: slow circulation',
  },
  掌肉: {
    鱼际饱满有弹性: 'Full, springy base of the thumb: a good spleen',
    鱼际偏软: 'Soft base of the thumb: weak Qi',
    厚而湿润: 'Thick, moist palms: dampness, often with heaviness',
    掌纹细碎: 'Many fine lines: much on the mind',
    '皮肤偏干，见细屑': 'Dry, flaky skin: sensitive to detergents',
  },
  肩背: {
    '两肩等高，背是直的': 'Level shoulders and a straight back',
    肩背略塌: 'Slightly slumped back: standing long tires you',
    微微含胸: 'Chest slightly drawn in: tension draws the shoulders too',
    脖子前伸: 'Head held forward: long sitting slows the blood',
  },
  腰腹: {
    匀称: 'Well-proportioned waist',
    偏松软: 'Soft waist: dampness and little movement',
    '偏凉，容易缩着': 'Cool waist: it dislikes the cold',
  },
};

const PARTS = Object.keys(INSPECTED) as InspectedPart[];

const ENTRIES = PARTS.flatMap((part) => NINE_TYPES.flatMap((type) => usualSigns(part, type))).map(
  ({ aspect, seen, said, hint }) => [`${said}：${hint}`, entryIn(SIGNS[aspect], seen)] as const,
);

export const SIGNS_IN_ENGLISH: OwnEnglish = Object.fromEntries(ENTRIES);

/** Every finding of a photo, as the rules know it. */
export const FINDINGS = Object.keys(SIGNS_IN_ENGLISH);
