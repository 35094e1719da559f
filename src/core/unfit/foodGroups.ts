const words = (text: string): readonly string[] => text.split(' ');

const MEATS =
  '猪 排骨 瘦肉 五花 肥肉 火腿 培根 腊肉 香肠 牛肉 牛腩 牛排 羊肉 羊排 鸡(?!蛋|内金) 鸭(?!蛋) 鸽 鹅 禽';

/**
 * The foods that are kept from somebody together. Each word is a pattern: a food belongs to a group when its name or its
 * ingredients hold one of them. Where two words hold each other, the longer comes first.
 */
export const FOOD_GROUPS = {
  海鲜: words('海鲜 海产 水产 鱼(?!腥草) 虾 蟹 贝(?!母) 蛤 蚝 牡蛎 海参 鲍 刺身 寿司'),
  鱼: words('鱼(?!腥草) 海鲜 刺身 寿司'),
  虾蟹: words('虾 蟹 海鲜'),
  贝类: words('贝(?!母) 蛤 蚝 牡蛎 鲍 海鲜'),
  蛋: words('蛋(?!白)'),
  奶制品: words('(?<!奶)奶(?!奶) 乳糖 芝士 黄油 冰淇淋'),
  麦类面食: words(
    '小麦 大麦 燕麦 麦芽 麦片 全麦 面(?=[食粉条包点筋]) 挂面 蛋面 馒头 包子 饺 馄饨 饼干 蛋糕 酱油',
  ),
  花生: words('花生 坚果'),
  坚果: words('坚果 核桃 杏仁 腰果 榛 开心果 松子 板栗'),
  芝麻: words('芝麻'),
  大豆: words('大豆 黄豆 黑豆 毛豆 豆腐 豆浆 豆干 豆皮 豆制品 豆豉 腐竹 纳豆 酱油'),
  猪肉: words('猪 排骨 瘦肉 五花 肥肉 火腿 培根 腊肉 香肠'),
  牛肉: words('牛肉 牛腩 牛排'),
  羊肉: words('羊肉 羊排'),
  鸡肉: words('鸡(?!蛋|内金)'),
  内脏: words('内脏 猪肝 鸡肝 腰花 猪肚 大肠 毛肚'),
  肉: words(`${MEATS} 内脏 肝泥 骨汤 高汤 (?<![圆眼果])肉(?!桂|苁蓉|豆蔻)`),
  蜂蜜: words('蜂蜜 蜜'),
  枣: words('红枣 大枣 枣'),
  番茄: words('番茄 西红柿'),
  酒: words('酒 醪糟'),
  浓茶和咖啡: words('浓茶 咖啡 奶茶'),
  辣: words('辣 花椒 胡椒 火锅 芥末'),
  酸: words('山楂 醋 柠檬 乌梅'),
  甜食: words(
    '冰糖 蜂蜜 大枣 红枣 桂圆 龙眼 荔枝 糖(?!尿) 甜(?=[品点食饮汤]|$) 奶茶 果汁 蛋糕 冰淇淋 糯米 葡萄',
  ),
  粥: words('粥 米糊 稀饭 藕粉'),
  生冷: words('生冷 冰(?!糖) 冷饮 刺身 生鱼 凉拌 沙拉'),
  油腻: words('油炸 肥肉 五花 奶油 烧烤 油条 排骨 香肠'),
  腌制品: words('腌 腊肉 咸鱼 咸菜 咸蛋 榨菜 火腿 培根 香肠 酱菜'),
  浓肉汤: words('(?:鸡|鸭|鸽|骨|肉|鱼)[^，。；、]{0,3}汤 高汤 火锅'),
  高钾的菜果: words('香蕉 橙 番茄 南瓜 土豆 菠菜 木耳 香菇 枣 桂圆 杨桃 猕猴桃 低钠盐'),
  杂粮和豆: words('糙米 黑米 杂粮 燕麦 荞麦 藜麦 高粱 黑豆 黄豆 赤小豆 红豆 绿豆 豆腐 豆干 核桃 坚果 芝麻'),
  大量喝水: words('半杯 升水 多[喝饮][^，。；、]{0,4}水 每小时喝'),
  高草酸: words('菠菜 苋菜 浓茶 巧克力 坚果 核桃 杏仁'),
  含碘高的: words('海带 紫菜 海苔 海鲜 虾 蟹 贝(?!母)'),
  柚子: words('柚'),
  蚕豆: words('蚕豆'),
  糯米: words('糯米 汤圆 年糕 粽'),
  柑橘: words('橙 橘 柠檬 柚 陈皮 金桔 佛手 香橼'),
  菌菇: words('菇 菌 木耳 银耳'),
  豆: words('(?<!土)豆(?!蔻)'),
  五辛: words('葱 蒜 韭'),
  活血的药食: words('当归 川芎 丹参 红花 桃仁 三七 益母草 银杏 山楂 玫瑰 木耳 人参 枸杞 纳豆'),
  滑利寒凉: words('薏 蟹 甲鱼 马齿苋 芦荟 决明子'),
  药材: words(
    '人参 西洋参 党参 黄芪 当归 杜仲 肉苁蓉 山茱萸 益智仁 鹿茸 阿胶 茯苓 佛手 香橼 麦冬 砂仁 甘草 肉桂 药(?=[膳材粥茶])',
  ),
  收涩: words('芡实 莲子 石榴 乌梅 柿 四神'),
  回奶: words('麦芽 山楂 花椒 韭菜'),
  温热之物: words('羊肉 韭菜 洋葱 芥菜 生姜 姜片 桂圆 核桃 杜仲 黄芪 党参 人参 肉苁蓉 益智仁 肉桂 当归 荔枝'),
  寒凉之物: words('雪梨 荸荠 冬瓜 丝瓜 苦瓜 西瓜 柚子 绿豆'),
} as const satisfies Record<string, readonly string[]>;

export type FoodGroup = keyof typeof FOOD_GROUPS;

/** What a practice asks of the body, by the words that tell of it. */
export const STRAINS = {
  站着练: words('站 走(?!神) 散步 跑 跳 踮脚 蹲 马步 骑 太极 八段锦 五禽戏 易筋经 提着 爬 鹿抵 熊运'),
  站式功法: words('八段锦 五禽戏 易筋经 太极 站桩 鹿抵 熊运'),
  下蹲: words('蹲 马步 爬楼 爬山 登山 跑 跳 开弓 摇头摆尾 攒拳 鹿抵 虎扑'),
  弯腰低头: words('弯腰 俯身 前屈 攀足 摇头摆尾 仰卧起坐 鹿抵'),
  转头仰头: words('往后瞧 摇头摆尾 仰头 转头 托天 猿提'),
  举臂: words('托天 开弓 单举 举过头 虎举 引体'),
  用力: words('跑 跳 蹲 马步 攒拳 爬楼 爬山 登山 搬重 出大汗 力量'),
  单脚和踮脚: words('单脚 踮脚 七颠 独立 猿提'),
  按穴: words('按(?![时医计照规]) 揉 穴 艾灸 刮痧 拔罐 推拿 摩腹 搓热涌泉'),
  热水和热敷: words('泡脚 足浴 泡澡 热水澡 热敷 热水袋 桑拿 温泉 坐浴'),
  憋气: words('憋气 屏气 停\\s\\d\\s拍 吸四呼八 字诀'),
} as const satisfies Record<string, readonly string[]>;

export type Strain = keyof typeof STRAINS;
