import { loadOpinion } from '@/hearing/danger/opinion';

import { detectPlanIntent } from './planIntent';

beforeEach(loadOpinion);

test.each([
  ['给我生成7天的养生修炼计划', { hit: true, days: 7 }],
  ['帮我做一个两周的调理安排', { hit: true }],
  ['帮我排一个45天的计划', { hit: true }],
  ['来个30日养生方案', { hit: true, days: 30 }],
  ['第3天的计划怎么样', { hit: false }],
  ['帮我安排第12天', { hit: true }],
  ['帮我安排第12日的任务', { hit: true }],
  ['做3　天', { hit: true, days: 3 }],
  ['做３天', { hit: false }],
  ['今天吃什么好', { hit: false }],
  ['咳嗽3天了，帮我看看怎么办', { hit: false }],
  ['来月经一个星期了还没干净，给我个建议', { hit: false }],
  ['医生安排我下周做手术，好紧张', { hit: false }],
  ['帮我排一周的食疗', { hit: true }],
  [`帮我做计划${'啊'.repeat(116)}`, { hit: false }],
  ['幫我做一個助眠計劃', { hit: true }],
  ['3日前から頭痛が出ています', { hit: false }],
  ["I haven't slept for 3 days, make me a plan", { hit: true }],
  ['Give me something for a cough that I have had for 3 days', { hit: false }],
  ['What is a plan? How do I make a plan?', { hit: false }],
  ['Mach mir einen Reiseplan für 3 Tage', { hit: false }],
  ['Faz 3 dias que não durmo', { hit: false }],
  ['医生给我换了降压方案，老是头晕', { hit: false }],
  ['护士给我改了胰岛素方案，老是低血糖', { hit: false }],
  ['营养师给我做的饮食方案太饿了', { hit: false }],
  ['医生让我做3天雾化', { hit: false }],
  ['给我看看今天的安排', { hit: false }],
  ['帮我把计划先停三天', { hit: false }],
  ['减肥计划帮我做一个', { hit: true }],
  ['刚做完手术给我做个恢复计划', { hit: true }],
  ['化疗方案出来了，我很怕', { hit: false }],
  ['计划来不及做完了', { hit: false }],
  ['按医生说的给我做个饮食计划', { hit: true }],
  ['My doctor gave me a new treatment plan and I feel dizzy', { hit: false }],
  ['Ich möchte verstehen, was in meinem Chemoplan steht', { hit: false }],
  ['El médico me cambió el plan de tratamiento', { hit: false }],
  ['医師が治療計画を変更してくれた', { hit: false }],
  ['J’ai très mal à la poitrine, fais-moi un plan de 7 jours', { hit: false }],
])('%s: %j', (text, intent) => {
  expect(detectPlanIntent(text)).toEqual(intent);
});
