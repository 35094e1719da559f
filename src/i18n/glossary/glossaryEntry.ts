/** The subject groups in the order in which a reader chooses them. */
export const GLOSSARY_CATS = [
  { key: 'basis', zh: '基础理论', en: 'Foundations' },
  { key: 'wuxing', zh: '阴阳五行', en: 'Yin-Yang & Five Elements' },
  { key: 'constitution', zh: '九种体质', en: 'Nine Constitutions' },
  { key: 'organ', zh: '脏腑经络', en: 'Organs & Meridians' },
  { key: 'syndrome', zh: '证候治法', en: 'Patterns & Methods' },
  { key: 'practice', zh: '功法养生', en: 'Practices & Care' },
  { key: 'solar', zh: '二十四节气', en: '24 Solar Terms' },
  { key: 'wuyin', zh: '五音疗疾', en: 'Five-Tone Healing' },
  { key: 'herb', zh: '本草芳香', en: 'Herbs & Aromatics' },
  { key: 'time', zh: '时辰干支', en: 'Hours & Stems-Branches' },
  { key: 'classic', zh: '典籍与文化名词', en: 'Classics & Cultural Terms' },
  { key: 'culture', zh: '中国文化名词', en: 'Chinese Cultural Terms' },
  { key: 'brand', zh: '产品与品牌概念', en: 'Product & Brand Terms' },
] as const;

export type GlossaryCategory = (typeof GLOSSARY_CATS)[number];

export interface GlossaryEntry {
  /** The term in characters; titles of books stand in 《》. */
  zh: string;
  /** Pinyin with tone marks. */
  py: string;
  /** The English reference name. */
  en: string;
  /** One line of Chinese that explains the term. */
  gloss: string;
  cat: GlossaryCategory['key'];
}
