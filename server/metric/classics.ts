/** What the old books say, each with why it is told here. The app translates them. */
export const CLASSICS = {
  ruler: {
    title: '《素问·灵兰秘典论》',
    text: '「心者，君主之官也，神明出焉。」心安，周身才有主。',
  },
  vessels: { title: '《素问·脉要精微论》', text: '「夫脉者，血之府也。」血行其中，缓急皆有所应。' },
  pulseAndBreath: {
    title: '《素问·平人气象论》',
    text: '「人一呼脉再动，一吸脉亦再动。」古人以呼吸数脉，一息四至为平。',
  },
  spiritInPulse: { title: '《灵枢·本神》', text: '「心藏脉，脉舍神。」脉动从容，神亦安宁。' },
  lungs: { title: '《素问·五脏生成》', text: '「诸气者，皆属于肺。」一呼一吸，主一身之气。' },
  lungsMeetVessels: {
    title: '《素问·经脉别论》',
    text: '「肺朝百脉，输精于皮毛。」气足，血才能把养分送到末梢。',
  },
  general: { title: '《素问·灵兰秘典论》', text: '「肝者，将军之官，谋虑出焉。」思虑过多，肝气先紧。' },
  moods: {
    title: '《素问·举痛论》',
    text: '「怒则气上，喜则气缓，悲则气消，恐则气下……思则气结。」情绪一动，气就跟着走。',
  },
  stillness: {
    title: '《素问·上古天真论》',
    text: '「恬惔虚无，真气从之，精神内守，病安从来。」把心收回来，身体自会修复。',
  },
  fiveToils: {
    title: '《素问·宣明五气》',
    text: '「久视伤血，久卧伤气，久坐伤肉，久立伤骨，久行伤筋。」换一换姿势，就是休息。',
  },
  toil: { title: '《素问·举痛论》', text: '「劳则气耗。」累了，先把气养回来。' },
  balance: { title: '《素问·生气通天论》', text: '「阴平阳秘，精神乃治。」动静相当，精神才足。' },
  sun: { title: '《素问·生气通天论》', text: '「阳气者，若天与日。」身上的温热，靠阳气来守。' },
  coldAndHeat: {
    title: '《素问·调经论》',
    text: '「阳虚则外寒，阴虚则内热。」冷热是阴阳在身上的样子。',
  },
  sleepAndWaking: {
    title: '《灵枢·口问》',
    text: '「阳气尽，阴气盛，则目瞑；阴气尽而阳气盛，则寤矣。」入夜收阳，天明自醒。',
  },
  bloodReturns: { title: '《素问·五脏生成》', text: '「人卧血归于肝。」夜里睡得沉，白天才有血可用。' },
  harmony: { title: '《素问·调经论》', text: '「血气不和，百病乃变化而生。」气血平顺，是根本。' },
  granary: {
    title: '《素问·灵兰秘典论》',
    text: '「脾胃者，仓廪之官，五味出焉。」吃进去的，先经脾胃化成气血。',
  },
  sweetness: {
    title: '《素问·奇病论》',
    text: '「肥者令人内热，甘者令人中满。」甜腻吃多了，气机先滞。',
  },
  blood: { title: '《灵枢·决气》', text: '「中焦受气取汁，变化而赤，是谓血。」好好吃饭，是在养血。' },
  qi: { title: '《灵枢·决气》', text: '「熏肤、充身、泽毛，若雾露之溉，是谓气。」气足的人，皮肤也有光泽。' },
  essence: { title: '《素问·金匮真言论》', text: '「夫精者，身之本也。」精是底子，藏得住才用得久。' },
  storing: { title: '《素问·六节藏象论》', text: '「肾者，主蛰，封藏之本，精之处也。」少熬夜，就是在养精。' },
  spirit: { title: '《素问·移精变气论》', text: '「得神者昌，失神者亡。」眼里有神，是身体最好的消息。' },
  lifespan: {
    title: '《素问·上古天真论》',
    text: '「食饮有节，起居有常，不妄作劳，故能形与神俱。」平常日子过得有规律，指数自会往上走。',
  },
  twiceSeven: {
    title: '《素问·上古天真论》',
    text: '「任脉通，太冲脉盛，月事以时下。」冲任和顺，来去有时。',
  },
  moon: {
    title: '《素问·八正神明论》',
    text: '「月始生，则血气始精，卫气始行。」身体的盈亏，与月亮同一个节拍。',
  },
} satisfies Record<string, { title: string; text: string }>;

export type Classic = keyof typeof CLASSICS;
