import { inTaiwanWords } from './taiwanWords';
import { toTraditional } from './traditional';

/** What these signs are in most words, where the one form that the table gives each of them is the rarer one. */
const USUAL =
  '了了 丑丑 克克 志志 注注 核核 系系 表表 困困 蒙蒙 沈沈 昆昆 布布 制制 复復 签簽 为為 众眾 启啟 伪偽 灶灶 痴痴 ' +
  '床床 峰峰 群群 秘秘 唇唇 粽粽 娴嫻 缰韁 钵缽 鲇鯰 ' +
  '皂皂 冲沖 历歷 溪溪 膻膻 ' +
  // Of these Taiwan has an official form and one that people use.
  '湿濕 台台 烟菸';

/** A simplified sign with another form that it has in these words. */
const IN_WORDS = {
  了瞭: '了解 简单明了 一目了然 了如指掌',
  克剋: '相克 生克 木克土 土克水 水克火 火克金 金克木',
  志誌: '日志 杂志 标志 墓志铭',
  注註: '注册 注销 备注 注释 标注 批注 注解',
  系係: '关系 系数 干系',
  系繫: '联系 系紧 系好 系带 维系',
  表錶: '手表 钟表 戴表',
  困睏: '犯困 困倦 困意 发困 困乏 困了',
  昆崑: '昆仑',
  沈瀋: '沈阳',
  布佈: '发布 分布 公布 宣布 遍布 散布 布置 布局 布满',
  制製: '复制 制作 制造 制品 制成 制剂 炮制 录制 自制 调制 绘制 研制 印制 炒制 监制 定制 预制 炼制 腌制 精制',
  复複: '复制 重复 复杂 复查 复核 复测 复诊 复方 复合 复用 复习 复印 复述 复察 复算',
  复覆: '反复 回复 答复 覆盖',
  签籤: '日签 标签 书签 抽签 竹签 牙签 棉签',
  发髮: '头发 白发 脱发 护发 养发 理发 染发 掉发 美发 洗发 长发 短发 毛发 黑发 发型 发质 发根 发际 发梢 发丝 发色 烫发 植发 假发 生发水 生发液',
  里里: '公里 英里 海里 三里 千里 万里 里程 故里 邻里 马里 索马里 里约',
  后后: '皇后 后皇 后土 天后宫',
  周周: '周围 周到 周身 周易 周边 周旋 周南 周密 周详 周岁 四周围 环顾四周 四周有细 眼周 目周 唇周 肩周 牙周 圆周 外周 周国 周医生 肛周 老周 口周',
  周週: '两周身 三周身 几周身 两周医 三周医 几周医 四周到 几周到 一周到 两周到 三周到 六周到',
  干干: '天干 干支 十干 干预 干扰 若干 相干 干涉',
  干幹: '干活 主干 树干 躯干 骨干 干部 干劲 干什么 干嘛',
  松松: '松树 松针 松林 松柏 松子 松果 松节 松脂 松油 松竹 松筠 松根 松间 松鼠 松花 雪松 杜松 寒松 苍松 赤松 青松 老松 马尾松 马拉松 泼尼松 强的松',
  谷谷: '山谷 合谷 低谷 河谷 幽谷 中谷 然谷 阴谷 前谷 陷谷 通谷 率谷 过谷 玫瑰谷 谷底',
  尽儘: '尽快 尽量 尽早 尽可能 尽管',
  面麵: '牛肉面 鸡蛋面 方便面 面条 面包 面粉 面食 面点 面汤 面团 挂面 凉面 汤面 吃面 米面 白面 拌面 荞麦面 龙须面 泡面 煮面 炒面 意面',
  并併: '合并 一并 并拢 并入 并发症 并发感染',
  致緻: '细致 精致 紧致 别致 雅致 标致',
  划划: '划船 划艇 划算 划水 划桨',
  采采: '风采 神采 纳采 文采 光采 精采 兴高采烈',
  郁郁: '浓郁 馥郁 郁金 葱郁',
  恶噁: '恶心',
  御禦: '抵御 防御 御寒 御邪',
  烟煙: '油烟 冒烟 浓烟 黑烟 起烟 排烟 火烟 炊烟 吸到烟 烟雾 烟囱 烟道 烟管 烟感 烟熏 烟花 烟火 烟大 烟比火 烟直上 火和烟 烟酰胺 异烟肼',
  卜蔔: '萝卜',
  术朮: '白术 苍术 莪术',
  酸痠: '酸痛 酸软 腰酸 腿酸',
  脏髒: '肮脏 弄脏 脏东西 脏水 脏话 很脏 不脏 太脏 又脏 脏衣 脏手',
  姜薑: '生姜 干姜 姜茶 姜片 姜汤 姜汁 姜水 姜糖 姜丝 炮姜 红糖姜',
  只隻: '一只 两只 几只 每只 船只 那只 哪只 这只 整只 半只',
  咽嚥: '吞咽 咽下 慢咽',
  汇彙: '词汇 汇总 汇集 字汇',
  喂餵: '喂奶 喂养 喂饭 喂食 哺喂 母乳喂',
  舍捨: '舍得 舍不得 不舍 割舍 取舍 施舍',
  坐座: '坐标',
  台檯: '台灯 柜台 吧台',
  准准: '批准 准许 获准 准予',
  征征: '征服 征途 远征 长征 出征',
  范范: '范仲淹 范蠡',
  愈愈: '韩愈 愈来愈 愈发',
  游游: '游泳 陆游 上游 下游',
  苏甦: '苏醒',
  冲衝: '冲动 冲突 冲击 冲刺 冲撞 冲锋 冲进 冲出 冲过 冲上 冲到 脉冲 缓冲 冲劲',
  历曆: '日历 农历 阳历 阴历 公历 历法 万年历 黄历 挂历 台历 历书',
  板闆: '老板',
  杆桿: '杆菌 螺杆',
  胡鬍: '胡子 胡须',
  须鬚: '剃须 触须 胡须 米须 参须',
  扎紮: '包扎 结扎 扎紧',
  岳岳: '岳父 岳母 景岳',
  朴朴: '厚朴 朴硝 抱朴',
  // Words that would be cut at the wrong place.
  只只: '那只是 这只是 那只能 这只能 那只要',
  了了: '了解决 了解除 了解答 了解释 了解开',
  制制: '控制 限制 抑制 强制 克制 节制 机制 体制 编制',
  复復: '恢复 康复 修复',
  签簽: '日签到 日签名 日签发',
  干乾: '天干咳 天干燥',
  发發: '发白 发黑 发黄 生长发 明白发 理发送 理发现 理发生 理发出 理发布 头发紧 头发昏 头发晕 头发沉 头发胀 头发热 头发空',
} satisfies Record<string, string>;

const signs = new Map(USUAL.split(' ').map(([sign, form]) => [sign, form]));
const formOf = (sign: string) => signs.get(sign) ?? toTraditional(sign);

const words = new Map<string, string>();
for (const [[sign, form], list] of Object.entries(IN_WORDS))
  for (const word of list.split(' ')) {
    const known = words.get(word) ?? [...word].map(formOf).join('');
    words.set(word, [...word].map((one, at) => (one === sign ? form : known[at])).join(''));
  }
// What the service has converted comes here once more.
for (const word of [...words.values()]) words.set(word, word);

const wordsFrom = new Map<string, string[]>();
for (const word of [...words.keys()].sort((a, b) => b.length - a.length))
  wordsFrom.set(word[0], [...(wordsFrom.get(word[0]) ?? []), word]);

/**
 * Writes a text in Traditional Chinese: first the words whose signs have another form there, then sign by sign, and at
 * last the words that are others in Taiwan.
 */
export function traditionalText(text: string): string {
  let written = '';
  for (let at = 0; at < text.length;) {
    const word = wordsFrom.get(text[at])?.find((one) => text.startsWith(one, at));
    written += word ? words.get(word) : formOf(text[at]);
    at += word?.length ?? 1;
  }
  return inTaiwanWords(written);
}
