import type { Writing } from '../asTyped';

/** What is known of somebody by words that every language has; `unfitFor` says what each excludes. */
export type CommonGround =
  | '吃素'
  | '吃全素'
  | '清真饮食'
  | '犹太洁食'
  | '乳糖不耐'
  | '麸质不耐'
  | '蚕豆病'
  | '血糖高'
  | '痛风或尿酸高'
  | '肾病'
  | '肾结石'
  | '血压高'
  | '心脏病'
  | '中风'
  | '血脂高'
  | '肝病'
  | '胃病'
  | '胆或胰腺的病'
  | '甲状腺的病'
  | '便秘'
  | '肠炎'
  | '腹泻'
  | '痔疮'
  | '贫血'
  | '癌症治疗'
  | '癫痫'
  | '肺病或哮喘'
  | '刚做过手术'
  | '骨折或扭伤'
  | '站不了'
  | '膝盖或关节不好'
  | '腰不好'
  | '颈椎不好'
  | '肩膀不好'
  | '骨质疏松'
  | '静脉曲张或血栓'
  | '眼病'
  | '头晕'
  | '疝气'
  | '皮肤有破损'
  | '发烧'
  | '哺乳或坐月子'
  | '经期'
  | '服抗凝或抗血小板的药'
  | '吃不能配酒的药'
  | '是孩子'
  | '不到一岁'
  | '上了年纪';

/** What people cannot eat, by the names that `foodGroups` or the dishes have for it. */
export type CommonFood =
  | '海鲜'
  | '鱼'
  | '虾蟹'
  | '贝类'
  | '蛋'
  | '奶制品'
  | '麦类面食'
  | '花生'
  | '坚果'
  | '芝麻'
  | '大豆'
  | '猪肉'
  | '牛肉'
  | '羊肉'
  | '鸡肉'
  | '肉'
  | '蜂蜜'
  | '番茄'
  | '酒'
  | '辣'
  | '甜食'
  | '荞麦'
  | '芒果'
  | '菠萝'
  | '桃'
  | '苹果'
  | '梨'
  | '香蕉'
  | '猕猴桃'
  | '草莓'
  | '柑橘'
  | '菌菇'
  | '芹菜'
  | '香菜'
  | '玉米'
  | '土豆'
  | '胡萝卜'
  | '蒜'
  | '洋葱'
  | '姜'
  | '咖啡'
  | '豆';

/**
 * How a language tells of what somebody cannot eat or should not do. All are patterns in small letters; each begins a
 * word, and endings may follow. `…` stands for the names of foods.
 */
export type UnfitWords = {
  writing: Writing;
  /** What says before or after a word that somebody has none of it. */
  denied: { before?: string; after?: string };
  /** Where another thought or the next name of a list begins, besides the marks. */
  next: string;
  allergic: readonly string[];
  avoids: readonly string[];
  /** What else an allergy is called after. */
  noFood: string;
  grounds: Record<CommonGround, string>;
  foods: Record<CommonFood, string>;
};
