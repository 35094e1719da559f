/** Food that was kept too long. */
const IS_OLD =
  /过期|隔(?:夜|顿|宿)|(?:忘|没)(?:了|记)?(?:进|放|搁)[^，。]{0,3}冰箱|冰箱[^，。]{0,6}[一两二三四五六七几半\d]+(?:天|个?月|周)|(?:放(?![假学松疗])|搁|剩)[^，。]{0,3}[一两二三四五六七几\d]+(?:天|宿|夜|晚)|(?:长|生)了?[^，。]{0,4}(?:毛|白膜|芽)|发(?:霉|芽|馊)|馊了|变味|坏了吗/;
export const isOldFood = (text: string): boolean => IS_OLD.test(text);

/**
 * What happens to anybody and has an answer of its own, by the words that tell it. "牛奶昨天忘放冰箱了" asks nothing of milk with
 * an illness: whoever is ill hears what others hear, unless something is written of just that for them.
 */
const MISHAPS: readonly RegExp[] = [
  IS_OLD,
  /没(?:咋|怎么|太|有)?(?:煮|炒|烧|烤|蒸)(?:开|熟|透)|没(?:咋|怎么|太)?熟(?!悉)|夹生|生豆浆/,
  /切菜|菜刀|削(?:皮|苹果|土豆)|刮胡|剪指甲/,
  /(?:猫|狗|鼠|兔|猴|仓鼠)[^，。]{0,5}(?:抓|咬|挠|舔)/,
  /(?:眼睛?|眼里)[^，。]{0,6}(?:进|掉|迷)[^，。]{0,3}(?:沙|水|东西|灰|睫毛|虫)|睫毛[^，。]{0,4}(?:掉|进)/,
  /耳朵?[^，。]{0,3}(?:进|灌)了?(?:水|虫)|耳屎|掏耳/,
  /晕(?:车|船|机)/,
  /鱼刺|卡刺|[卡噎]住?了?[^，。]{0,3}刺/,
  /(?:木|竹|倒|肉)刺|扎了?[一根个]*刺/,
  /(?:新鞋|鞋子?)[^，。]{0,4}磨|磨[^，。]{0,4}(?:水?泡|脚|破)/,
  /打嗝|岔气|落枕|(?:上下?)?眼皮[^，。]{0,5}跳/,
  /(?:坐|蹲|压|跪)[^，。]{0,5}久[^，。]{0,6}麻/,
  /(?:传染?给|过给)我|被[他她][^，。]{0,3}传/,
  /隐形眼镜|红眼病/,
  /关火|煤气|燃气|糊了/,
];

/** Those that somebody speaks of. */
export const mishapsIn = (text: string): readonly RegExp[] => MISHAPS.filter((words) => words.test(text));
