import { allMatches } from '@/i18n/allMatches';

/** Lines of one mood: a head, and a template that the words of its slots fill. */
export type MindfulFamily = {
  key: 'quiet' | 'slow' | 'settle' | 'move' | 'nourish' | 'joy' | 'clear';
  zh: string;
  heads: readonly string[];
  templates: readonly { pattern: string }[];
  slots: Readonly<Record<string, readonly string[]>>;
};

const words = (text: string) => text.split(' ');

/**
 * One seed moves all slots of a template together: a word meets the one before its place in the next
 * slot. After changing a list read the lines that come out. They do without 了, which our table of
 * Traditional characters turns into 瞭.
 */
export const MINDFUL_FAMILIES: readonly MindfulFamily[] = [
  {
    key: 'quiet',
    zh: '静',
    heads: words('歇一歇 松一松 听风 放轻些 守静 卸下来 无言也好 松开手 心如止水 轻一点'),
    templates: [{ pattern: '让{部位}像{意象}一样{动词}' }, { pattern: '学{意象}{动作} 自会{品质}' }],
    slots: {
      部位: words('掌心 眉心 牙关 胸口 额头 眼睛 后颈 腰背 手指 双肩 肩胛 双脚'),
      意象: words('湖水 晨雾 白云 春雪 月光 荷叶 青石 炊烟 落叶 竹影 远山 暮色'),
      动词: words('化开 舒展开 散开 柔下来 软下来 沉下来 松开 落下来 歇下来 静下来 慢下来 平下来'),
      动作: words('闭上眼睛 什么也不追 听一听风 少说几句 站一会儿 静一会儿 数数气息 轻轻呼吸'),
      品质: words('清静 自在 澄明 柔软 安稳 清凉 平和 宽阔'),
    },
  },
  {
    key: 'slow',
    zh: '缓',
    heads: words('慢些 不赶 徐徐 不急 缓一缓 从容 慢慢来 且慢 放慢 留点空'),
    templates: [{ pattern: '{状态}{建议}' }, { pattern: '{事物}慢一点 {收益}' }],
    slots: {
      状态: words(
        '还有空 时间还够 不妨 来得及 尽可以 大可以 有工夫 今天容得你 还早着 不耽误你 正好 没人拦着你',
      ),
      建议: words(
        '把这口茶喝完 等水自己烧开 再看一眼窗外 数完十次呼吸 把话说得慢一点 走一段不赶的路 一口一口地吃饭 把鞋带重新系好 伸个懒腰再起身 想一想再回答 只做眼前这一件 听完这一首歌',
      ),
      事物: words('脚步 回信 吃饭 翻书 说话 目光 呼吸 起身 看花 转念'),
      收益: words(
        '风景便近些 滋味自会来 身体跟得上 情意才听得见 眼睛先亮起来 气自然就顺 天地便宽些 日子便长些 答案自会来 心才跟得上',
      ),
    },
  },
  {
    key: 'settle',
    zh: '安',
    heads: words('放一放 此处 安心 坐下来 交给夜色 落座 松手 在家 且安 不必远寻'),
    templates: [{ pattern: '{处所} 你在这里{安顿}' }, { pattern: '放下{牵挂} {祝愿}' }],
    slots: {
      处所: words(
        '窗子开着 灯还亮着 水快要开 茶还温着 树影不动 雨落在窗外 被子晒过 椅子稳稳的 钟走得很轻 风从门前过 粥在锅里 脚踩着地',
      ),
      安顿: words(
        '已足够 便是家 正好 很妥当 哪也不用去 不缺什么 只管歇着 刚刚好 什么也不缺 正是时候 便是抵达 有人惦记',
      ),
      牵挂: words('没做完的事 未回的消息 说错的那句话 旧账 明天的清单 远处的风声 别人的眼光 心里的秤'),
      祝愿: words(
        '愿今夜无梦 愿眉间舒展 愿枕边有月 愿肩头轻一些 愿灯下安宁 愿心里宽敞 愿醒来天晴 愿你歇得踏实',
      ),
    },
  },
  {
    key: 'move',
    zh: '行',
    heads: words('动一动 起身 练一式 走一走 舒筋 活络 起势 伸个腰 开一开 迈步'),
    templates: [{ pattern: '{动作}片刻 {经络}自会{反应}' }, { pattern: '{时辰动}练{招式} {收益}' }],
    slots: {
      动作: words('甩手 踮脚 梳头 伸臂 拍腿 散步 摇肩 转腰 压腿 舒背 扩胸 侧弯'),
      经络: words('气血 督脉 肝气 带脉 膀胱经 心脉 胆经 脾经'),
      反应: words('醒来 舒展 跟上来 松下来 温热 通畅 回应你 暖起来'),
      时辰动: words('晨起 早饭前 午前 工间 午后 下班前 傍晚 临睡前'),
      招式: words('单手上举 左右开弓 摇头摆尾 回身后瞧 攒拳怒目 两手攀足 背后七颠 双手托天'),
      收益: words('胸怀便打开 脚下便生根 肩颈便松快 心火便下行 腰背便有劲 精神便足 身子便醒来 一身便轻'),
    },
  },
  {
    key: 'nourish',
    zh: '养',
    heads: words('顺时 按时 应季 惜身 有滋味 养一养 一粥一饭 藏养 暖一暖 知冷暖'),
    templates: [{ pattern: '{时辰}宜{养生} 让{脏腑}得养' }, { pattern: '待到{节气} {饮食}慢慢养人' }],
    slots: {
      时辰: words('子时 丑时 寅时 卯时 辰时 巳时 午时 未时 申时 酉时 戌时 亥时'),
      养生: words('熟睡 深睡 喝温水 吃早饭 起身走动 小憩 少食甜腻 多饮水 早些收工 与家人说笑 热水泡脚 入睡'),
      脏腑: words('肺气 大肠 胃气 脾土 心神 小肠 膀胱 肾精 心包 三焦 胆气 肝血'),
      节气: words(
        '立春 雨水 惊蛰 春分 清明 谷雨 立夏 小满 芒种 夏至 小暑 大暑 立秋 处暑 白露 秋分 寒露 霜降 立冬 小雪 大雪 冬至 小寒 大寒',
      ),
      饮食: words(
        '一碗百合粥 一盏梨汤 一碟时蔬 一杯菊花茶 一盅银耳羹 一碗莲子羹 一碗豆腐汤 一碗小米粥 一碗莲藕汤 一杯红枣茶 一碗红豆汤 一碗山药粥',
      ),
    },
  },
  {
    key: 'joy',
    zh: '悦',
    heads: words('心生欢喜 待己以宽 见喜 不怪你 有光 善待 向暖 道声辛苦 笑一笑 已经很好'),
    templates: [{ pattern: '{对待}吧 {理由}' }, { pattern: '愿{祝愿}如{意象}一般{品质}' }],
    slots: {
      对待: words(
        '哄哄自己 抱抱自己 信自己一回 体谅自己 犒劳自己 宽待自己 谢谢自己 疼疼自己 逗逗自己 等等自己 夸夸自己 陪陪自己',
      ),
      理由: words(
        '花也不是天天开 你撑起许多事 你已走得很远 慢些也是往前 月亮也有缺时 昨天已经过去 身体陪你最久 谁都有累的时候 今天也不容易 春天还会再来',
      ),
      祝愿: words(
        '手上的事 清早的你 遇见的人 这一餐饭 眼前的路 回家的脚步 你的心情 明天 今天的你 心里的话 耳边的话 今晚的梦',
      ),
      意象: words('暖阳 春风 杏花 晨光 溪水 新芽 星光 燕子'),
      品质: words('温柔 欢喜 明亮 和暖 清新 自在 轻快 安然'),
    },
  },
  {
    key: 'clear',
    zh: '明',
    heads: words('照见 点一盏灯 醒一醒 如镜 回神 拨开雾 清醒些 擦亮 知止 自知'),
    templates: [{ pattern: '看见{对象} {结果}' }, { pattern: '{时机}时{觉察} 别{执念}' }],
    slots: {
      对象: words('起伏的念头 心里的急 那点不甘 肩上的紧 身体的倦意 没说的委屈 嘴边的火气 此刻的自己'),
      结果: words(
        '它便小去一半 心便宽出一寸 它便松开一扣 力气便回来 它便有处可去 雾便薄去一层 路便亮出一段 答案便近一步',
      ),
      时机: words('开口 等候 犹豫 独坐 忙乱 收工 羡慕 醒来'),
      觉察: words('摸摸心跳 看看脚下 望望远处 数数呼吸 听听风声 想想来路 问问身体 先听听自己'),
      执念: words('想得太远 急着有答案 求面面俱到 讨好谁 比来比去 忙着证明 争输赢 抓住不放'),
    },
  },
];

/** How many different pairs the families can form. */
export const corpusCapacity = (): number =>
  MINDFUL_FAMILIES.flatMap(({ heads, templates, slots }) =>
    templates.map(({ pattern }) =>
      allMatches(pattern, /\{([^{}]+)\}/g).reduce(
        (pairs, [, slot]) => pairs * slots[slot].length,
        heads.length,
      ),
    ),
  ).reduce((sum, pairs) => sum + pairs, 0);
