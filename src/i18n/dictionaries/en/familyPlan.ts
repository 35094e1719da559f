import type { UiDictionary } from '../uiDictionary';

/** What a family's plan puts on the calendar: the service tells it there too. */
export const FAMILY_PLAN_EN: UiDictionary = {
  '晚饭后全家到户外慢走二十分钟，边走边聊，不看手机。':
    'After dinner, walk outside together for twenty minutes: talk, and leave the phones alone.',
  '每周三次添一盘当季绿叶菜，少放油，让肝气舒展开。':
    'Three times a week, add a dish of leafy greens in season, with little oil.',
  '午饭后全家安静休息二十分钟，拉上窗帘，不看屏幕。':
    'After lunch, rest together for twenty minutes with the curtains drawn and no screens.',
  '每天备一壶温的绿豆汤或淡菊花茶，代替冷饮。':
    'Every day, have a pot of warm mung bean soup or light chrysanthemum tea ready in place of cold drinks.',
  '早晨开窗后，全家一起做五分钟扩胸和深呼吸。':
    'In the morning, open the windows, then stretch your chests and breathe deeply together for five minutes.',
  '每周两次用梨、百合或银耳炖一锅甜汤，少放糖。':
    'Twice a week, make a sweet soup of pears, lily bulbs or snow fungus, with little sugar.',
  '晚上九点半全家泡脚一刻钟，水温四十度上下，泡完就准备休息。':
    'At half past nine, soak your feet together for a quarter of an hour in water of about 40 °C, then get ready for bed.',
  '每周两次用黑豆、山药或核桃入菜，少吃生冷。':
    'Twice a week, cook with black soybeans, Chinese yam or walnuts, and eat little that is raw or cold.',
  '每周一次，早饭前全家各量血压和体重，记进各自的档案。':
    'Once a week, before breakfast, everybody measures their blood pressure and weight and notes them.',
  '家庭·季节共修': 'Family: together this season',
  '家庭·五行调护': 'Family: at table',
  '家庭·同步监测': 'Family: measuring',
  共修: 'together',
  '家庭·养护{n}': 'Family: care {n}',
  '家庭养生计划·{name}': 'Family Wellness Plan · {name}',
  全家: 'The whole family',
  '全家 · 每日': 'The whole family · every day',
};
