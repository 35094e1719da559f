import type { Area } from '../../core/area';

const BY_SEASON = [
  ['冬天手脚冰凉，怎样暖起来？', '冬季进补要注意什么？', '天冷总想睡，是气虚吗？'],
  ['春天容易困倦，怎样调理？', '春季养肝吃什么好？', '换季过敏，平时怎样预防？'],
  ['夏天没胃口，怎样健脾？', '吹空调后头痛怎么办？', '夏季出汗多，怎样养心？'],
  ['秋天皮肤干燥，怎样润肺？', '秋季总是咳嗽，吃什么好？', '天凉了，怎样泡脚更养生？'],
];

export default {
  /** Two a day, so that the app's own questions for the hour show beside them. */
  'GET /'() {
    const today = new Date();
    // December begins the winter.
    const questions = BY_SEASON[Math.floor(((today.getMonth() + 1) % 12) / 3)];
    return [
      questions[today.getDate() % questions.length],
      { text: '测一测我的五行气质？', route: '/five-elements-temperament' },
    ];
  },
} satisfies Area;
