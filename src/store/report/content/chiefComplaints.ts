export interface ChiefComplaint {
  /** A customer's tag that holds one of them names this complaint. */
  keywords: readonly string[];
  name: string;
  explain: string;
}

/** The order decides between the keywords of one tag. */
export const CHIEF_COMPLAINTS: readonly ChiefComplaint[] = [
  {
    keywords: ['失眠', '睡不着', '睡眠'],
    name: '入睡困难',
    explain:
      '入睡困难，就是身体已经很累，你躺下后脑子却停不下来。像一盏灯的开关卡在“开”的位置，怎么按都不灭。中医称为心神不安，要先让心神有个安稳的归处。',
  },
  {
    keywords: ['颈肩', '颈椎', '肩颈'],
    name: '颈肩僵痛',
    explain:
      '颈肩僵痛，就是你转头发紧、肩上像压着东西，久坐后更明显。像一根从不松开的橡皮筋，绷久了便失去弹性。中医讲“不通则痛”，气血走不过去，疼痛就留在那里。',
  },
  {
    keywords: ['高血脂', '血脂'],
    name: '血脂偏高',
    explain:
      '血脂偏高，你平时可能毫无感觉，化验单上却亮起提示。像厨房水管里慢慢积起的油垢，水还在流，管道却一天天变窄。中医把它看作痰浊，与饮食厚腻、运化不足有关。',
  },
  {
    keywords: ['痛经', '月经'],
    name: '经行腹痛',
    explain:
      '经行腹痛，就是每到经期你的小腹坠胀、发凉，捂一捂会舒服些。像水管遇冷收缩，水流得又慢又费劲。中医认为多与寒凝气滞有关，气血不能顺畅下行。',
  },
  {
    keywords: ['手脚凉', '畏寒', '怕冷'],
    name: '手足不温',
    explain:
      '手足不温，就是别人觉得正好的天气，你的手脚却总是凉的。像家里暖气开着，最远的那间屋子就是热不起来。中医认为是阳气不能通达四肢，火力弱或路不畅都会如此。',
  },
  {
    keywords: ['备孕'],
    name: '备孕调理',
    explain:
      '备孕调理，是在新生命到来之前，先把你的身体养到从容的状态。像播种前先松土、施肥、看好时节，不急着下种。中医重视肾气充足、冲任调和，夫妻双方都要参与。',
  },
  {
    keywords: ['过敏'],
    name: '过敏原诱发',
    explain:
      '过敏原诱发，就是别人没事的花粉、灰尘或食物，偏让你打喷嚏、起疹子。像一扇关不严的门，外面稍有动静就闯进屋来。中医认为是卫气不固，守门的力量偏弱。',
  },
];
