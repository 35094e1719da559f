const words = (text: string): readonly string[] => text.split(' ');

/**
 * What everybody eats and does: it was compared with all that is written for the ill and for whoever takes a medicine. Whom one of these is not for has it
 * among their bans, which are asked before.
 */
const EVERYDAY = {
  staples: words(
    '米饭 大米 糙米 小米 粥 稀饭 馒头 面条 挂面 米粉 粉丝 面包 饺子 馄饨 包子 花卷 饼 玉米 红薯 紫薯 山药 土豆 芋头 莲藕 燕麦 麦片 汤圆 粽子 月饼 年糕 蛋糕 饼干 早饭 早餐 早点 午饭 午餐 晚饭 晚餐 夜宵 主食 粗粮 剩饭 剩菜 隔夜 外卖 便当 方便面 泡面 汉堡 薯条 吃饭 食堂 米汤',
  ),
  proteins: words(
    '鸡蛋 蛋羹 鸭蛋 鸡肉 鸡胸 瘦肉 猪肉 牛肉 羊肉 鸭肉 排骨 鱼(?!油|肝|胆|腥) 虾 蟹 海鲜 贝 海参 豆腐 豆浆 豆干 牛奶 酸奶 奶酪 花生 核桃 坚果 瓜子 火锅 烧烤 骨头汤 鸡汤 鱼汤 肉汤 吃肉 红烧肉 烤肉 炸鸡 蛋黄 豆制品 奶粉',
  ),
  vegetables: words(
    '白菜 青菜 菠菜 生菜 油菜 芹菜 韭菜 西兰花 花菜 包菜 黄瓜 番茄 西红柿 茄子 辣椒 青椒 冬瓜 南瓜 丝瓜 苦瓜 萝卜 洋葱 大蒜 大葱 生姜 香菜 香菇 蘑菇 木耳 银耳 海带 紫菜 豆角 豌豆 毛豆 绿豆 红豆 豆芽 竹笋 芦笋 秋葵 莴笋 茼蒿 蔬菜',
  ),
  fruit: words(
    '苹果 梨 桃(?!仁) 李子 杏子 葡萄 草莓 蓝莓 樱桃 西瓜 哈密瓜 甜瓜 香蕉 橙 橘 柠檬 柚 猕猴桃 奇异果 芒果 菠萝 榴莲 荔枝 龙眼 桂圆 火龙果 石榴 柿子 (?<!酸)枣(?!仁) 甘蔗 木瓜 山楂 水果',
  ),
  drinks: words(
    '温水 开水 热水 冷水 矿泉水 喝水 绿茶 红茶 淡茶 喝茶 咖啡 果汁 蜂蜜 糖水 酒 可乐 奶茶 (?<!运动|功能|能量|电解质)饮料 喝奶 白水',
  ),
  seasoning: words(
    '(?<!低钠|代|竹|泻|碘)盐 酱油 醋 白糖 红糖 冰糖 味精 食用油 橄榄油 辣 甜的 咸菜 巧克力 冰淇淋 零食',
  ),
  movement: words(
    '散步 走路 走走 遛弯 快走 慢跑 跑步 爬楼 太极 八段锦 广场舞 跳舞 拉伸 瑜伽 骑车 运动 锻炼 深呼吸 冥想 打坐 静坐',
  ),
  days: words(
    '洗澡 淋浴 洗头 刷牙 泡脚 晒太阳 睡觉 午睡 午觉 早睡 熬夜 上班 上学 工作 做饭 做家务 买菜 逛街 出门 聚会 看书 看电视 看手机 刷手机 玩手机 游戏 唱歌 听歌 音乐 下棋 打牌 麻将 画画 写字 聊天 哭 恋爱 结婚 养花 钓鱼 旅游 旅行 出差 看电影 墨镜 眼镜 帽子 抽烟 吸烟 电子烟 加湿器 风扇 空调 流感疫苗 狂犬疫苗 破伤风 口罩 漱口 发物 幼儿园 学校',
  ),
} as const;

/** "苹果醋" and "大蒜素" are no apple and no garlic. */
const MADE_OF_IT =
  '(?![\\u4e00-\\u9fff]{0,2}(?:素|粉(?!丝)|胶囊|片(?!刻)|精(?!神)|酵|膏|丸|提取|口服液|减肥|疗法|排毒))(?!醋|籽)';

const IS_EVERYDAY = new RegExp(`(?:${Object.values(EVERYDAY).flat().join('|')})${MADE_OF_IT}`, 'g');

/** What is left of a question once everything everyday is taken out of it. */
export const withoutEveryday = (text: string): string => text.replace(IS_EVERYDAY, '');
