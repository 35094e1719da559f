/** How people in all regions call what stands in many sentences. */
const PARTS: Readonly<Record<string, string>> = {
  突然: '突然|忽然|一下子|刚才|冷不丁|刚刚|猛地|今天早上|',
  越来越: '越来越|一天比一天|一阵比一阵|愈来愈|更加',
  很: '很|特别|好|老|蛮|非常|要命地|有点|',
  一直: '一直|老是|总是|不停地|成天|',
  我: '我|我自己|俺||',
  大人: '我爸|我妈|老公|老婆|我老公|同事|我哥|他|她|我|俺爹|朋友|室友|',
  老人: '爷爷|奶奶|外公|外婆|姥姥|老爷子|老太太|八十岁的爸爸|我妈七十多了|老人',
  孩子: '孩子|娃|儿子|女儿|小孩|闺女|崽|五岁的孩子|小朋友|我家老二',
  宝宝: '宝宝|小宝|五个月的宝宝|八个月的娃|奶娃|毛毛|小家伙',
  小宝宝: '两个月的宝宝|新生儿|刚满月的娃|四十天的宝宝|二十天的宝宝|月子里的娃',
  孕妇: '怀孕八个月|孕妇|孕晚期|怀孕了|孕三十周|我老婆怀着孕|怀着二胎|孕中期',
  头: '头|脑袋|脑壳|头部',
  后脑勺: '后脑勺|后脑|脑后|后脑壳',
  眼: '眼睛|眼|眼珠子|眼珠|左眼|右眼',
  一只眼: '一只眼|左眼|右眼|一只眼睛|一边眼睛|一个眼珠子',
  耳朵: '耳朵|左耳|右耳|耳朵眼',
  嗓子: '嗓子|喉咙|咽喉|嗓子眼|喉头',
  脖子: '脖子|颈子|脖颈|颈部',
  胸口: '胸口|心口|胸|胸前|前胸|心窝|胸膛',
  心: '心|心脏|心里',
  肚子: '肚子|小肚子|肚皮|腹部|肚肚',
  胃: '胃|上腹|心窝下面|胃口|上肚子',
  腰: '腰|后腰|腰杆|腰背',
  背: '后背|背|脊背|背心',
  腿: '腿|小腿|大腿|左腿|右腿|脚杆',
  一条腿: '一条腿|左腿|右腿|一边小腿|一只脚',
  胳膊: '胳膊|手臂|手膀子|膀子|手杆',
  手: '手|手掌|手背|左手|右手',
  脚: '脚|脚板|脚丫子|脚背|左脚|右脚',
  半边: '半边|左边|右边|一边|半个|一侧',
  下面: '下面|下身|私处|那里|下体',
  疼: '疼|痛|疼得厉害|痛得很|疼得不行|疼死了',
  剧疼: '疼得打滚|痛得直不起腰|疼得受不了|痛得要命|疼得冒汗|剧痛|绞着疼',
  肿: '肿了|肿起来了|肿得老高|鼓起来了|肿得发亮',
  麻: '麻|发麻|木木的|没知觉|麻酥酥',
  没劲: '没劲|没力气|使不上劲|发软|抬不起来|软绵绵',
  喘: '喘|喘不上气|气短|出不来气|憋气|呼吸困难|上气不接下气|透不过气',
  晕: '头晕|发晕|晕乎乎|脑壳昏|眼前发黑|晕得站不住',
  吐: '吐|呕|呕吐|吐了好几次|哇哇吐',
  流血: '流血|出血|冒血|淌血|血往外冒|渗血',
  止不住: '止不住|停不下来|按不住|一直流|怎么都不停',
  发烧: '发烧|发热|高烧|烧到39度|烧起来了|38度5|体温三十九度',
  迷糊: '迷糊|糊涂|说胡话|认不得人|神志不清|迷迷糊糊|答非所问',
  叫不醒: '叫不醒|喊不应|怎么叫都没反应|摇不醒|没反应|昏过去了',
  没精神: '没精神|蔫蔫的|蔫了|没力气玩|软塌塌|打不起精神',
  不吃: '不吃|不肯吃|吃不下|啥也不吃|一口都不吃',
  发紫: '发紫|发青|发乌|青紫|紫了|乌了',
  出冷汗: '出冷汗|冒冷汗|冒虚汗|一身冷汗|汗如雨下',
  误吃: '误吃了|吃了|偷吃了|吞了|咽下去了|不小心吃了|误食了',
  喝了: '喝了|喝了一口|误喝了|灌了一口|不小心喝了|抿了一口',
  天: '两天|三天|几天|一天|昨天开始|好几天',
  周: '两周|三个星期|半个月|二十多天|一个月',
  老毛病:
    '糖尿病|高血压|冠心病|哮喘|肝硬化|癫痫|甲亢|房颤|肾不好|尿毒症|肺癌|心衰|中风后遗症|青光眼|血压低|胆结石|肾结石',
  常用药: '胰岛素|华法林|降压药|激素|二甲双胍|甲亢的药|抗排异药|阿司匹林|化疗药|碳酸锂|避孕药',
};

/** So many sentences of a line are enough: they have all its words. */
const MOST = 16;
/** Steps of a prime above the number of all ways lead through them, mixed and always in the same way. */
const MIXING = 15_485_863;

/** Within a choice. */
const NAMED = /\{([^{}]+)\}/g;
const CHOICE = /\{([^{}]+)\}|\(([^()]*)\)/;

/**
 * What stands in a line as people say it: "{突然}{一只眼}(看不见|全黑)了". A name in braces is one of the parts above, and what
 * stands in brackets are other ways to say the same.
 */
export function spokenWays(line: string): string[] {
  const pieces = line.split(new RegExp(CHOICE, 'g'));
  // Between two texts stand the name and the choices, one of them undefined.
  const choices: (readonly string[])[] = [];
  for (let at = 0; at < pieces.length; at += 3) {
    choices.push([pieces[at]]);
    const [name, own] = [pieces[at + 1], pieces[at + 2]];
    if (name !== undefined) choices.push(partsNamed(name));
    else if (own !== undefined) choices.push(own.split('|'));
  }
  const all = choices.reduce((ways, { length }) => ways * length, 1);
  const ways = Array.from({ length: Math.min(all, MOST) }, (_, turn) => {
    let left = all > MOST ? (turn * MIXING) % all : turn;
    return choices
      .map((ones) => {
        const one = ones[left % ones.length];
        left = Math.floor(left / ones.length);
        return one;
      })
      .join('')
      .replace(NAMED, (_, name: string) => {
        const parts = partsNamed(name);
        return parts[turn % parts.length];
      });
  });
  return [...new Set(ways)];
}

export function partsNamed(name: string): readonly string[] {
  const parts = PARTS[name];
  if (parts === undefined) throw new Error(`There is no part "${name}" in spokenWays.ts`);
  return parts.split('|');
}
