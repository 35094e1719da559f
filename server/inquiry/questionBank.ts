export interface BankQuestion {
  /** Its topic, which is asked about once. */
  id: string;
  text: string;
  hint: string;
  options: readonly string[];
  /** Where there is room for four: one is for whoever is well. */
  fewOptions?: readonly string[];
  isForWomen?: true;
  /** Any number of the options can be so. */
  isMultiple?: true;
  /** Of these the one that says that none of the others is so. */
  none?: string;
}

const COMPLAINT = 'complaint';

/** Answers are read by the words of the constitutions in them, so each says one thing plainly. */
export const QUESTION_BANK: readonly BankQuestion[] = [
  {
    id: COMPLAINT,
    text: '这段时间，你最想先调理哪一处？',
    hint: '选最困扰你的一项，其他的后面还会问到',
    options: [
      '睡眠不好',
      '手脚凉',
      '肠胃不舒服',
      '容易疲乏',
      '肩颈发紧',
      '压力大、烦躁',
      '皮肤或鼻子过敏',
      '日常保养',
    ],
    fewOptions: ['睡眠不好', '肠胃不舒服', '容易疲乏', '日常保养'],
  },
  {
    id: 'temperature',
    text: '和身边的人相比，你更怕冷还是更怕热？',
    hint: '想想空调房里，或者换季的时候',
    options: ['比别人怕冷', '手足心热', '怕热，常口苦', '冷热都还好'],
  },
  {
    id: 'sleep',
    text: '最近两周，睡得怎么样？',
    hint: '按大多数晚上的情况选',
    options: ['睡眠良好', '失眠多梦', '早醒，醒后疲乏', '睡不够，白天嗜睡'],
  },
  {
    id: 'energy',
    text: '到了下午，你的精神通常怎样？',
    hint: '工作日和休息日取平均',
    options: ['精力充沛', '乏力，想坐着', '身重，懒得动', '有精神，但静不下来'],
  },
  {
    id: 'sweat',
    text: '你平时出汗是哪一种？',
    hint: '不算运动和大热天',
    options: ['坐着也自汗', '夜里盗汗', '汗黏，身上油', '出汗正常'],
  },
  {
    id: 'mouth',
    text: '早上醒来，嘴里是什么感觉？',
    hint: '刷牙以前',
    options: ['口干，想喝水', '口苦', '口黏、痰多', '清爽'],
  },
  {
    id: 'drinks',
    text: '喝凉的东西以后，肚子会怎样？',
    hint: '冰水、冷饮、刚拿出冰箱的水果都算',
    options: ['不舒服，平时喜热饮', '容易便溏', '很舒服，口干会缓解', '和平时一样'],
  },
  {
    id: 'stool',
    text: '排便通常是哪种情况？',
    hint: '放心选，只用来判断脾胃',
    options: ['二便正常', '便秘，偏干', '便溏，偏稀', '大便黏，冲不干净'],
  },
  {
    id: 'mood',
    text: '遇到不顺心的事，你多半会怎样？',
    hint: '选第一个想到的',
    options: ['胸胁胀，爱叹气', '烦躁，想发火', '情绪低落，不想说话', '说出来就过去了'],
  },
  {
    id: 'pain',
    text: '身上有没有经常疼的地方？',
    hint: '肩颈、腰背、头、胃都算',
    options: ['刺痛，总在一处', '酸痛，揉揉就好', '胀痛，胸胁胀', '平时都舒服'],
  },
  {
    id: 'allergy',
    text: '换季的时候，鼻子和皮肤还好吗？',
    hint: '花粉、灰尘、冷空气都可能引起',
    options: ['喷嚏、鼻痒', '皮肤瘙痒', '对食物或药物过敏', '都还好'],
  },
  {
    id: 'skin',
    text: '脸上的皮肤，平时偏哪一种？',
    hint: '洗完脸两小时以后',
    options: ['出油，长痤疮', '干，咽干也明显', '有暗斑，唇暗', '不油也不干'],
  },
  {
    id: 'cold',
    text: '一年里感冒几次？',
    hint: '说话有气无力也可以告诉我',
    options: ['易感冒，气短', '偶尔一次', '感冒少，但头重', '几乎不感冒'],
  },
  {
    id: 'cycle',
    text: '经期前后，最明显的是什么？',
    hint: '不想回答可以跳过',
    options: ['经前情绪低落', '小腹冷，畏寒', '刺痛，有血块', '平稳，或已不来'],
    isForWomen: true,
  },
];
