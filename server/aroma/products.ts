import type { AromaProduct } from '@/aroma/aromaRecords';
import { HERE } from '../core/ownAddress';
import { OILS } from './oils';

type Row = Pick<AromaProduct, 'spec' | 'price_range' | 'origin' | 'selection_tips' | 'usage_guide'>;

const USES = {
  skin: '以基底油稀释至 1%–3% 后涂抹；扩香时三到五滴足够一间卧室。',
  air: '扩香三滴，或滴一滴在纸巾上深闻。不直接涂抹肌肤。',
};

const row = (
  spec: string,
  price_range: string,
  origin: string,
  selection_tips: string,
  usage_guide: string = USES.skin,
): Row => ({ spec, price_range, origin, selection_tips, usage_guide });

/** One bottle of a single oil each. */
const ROWS: Record<string, Row> = {
  lavender: row(
    '10ml · 单方',
    '¥68–118',
    '法国普罗旺斯',
    '看拉丁学名是否为 Lavandula angustifolia；香气柔和无樟脑味者为真薰衣草，醒目薰衣草便宜而偏冲。',
  ),
  bergamot: row(
    '10ml · 单方',
    '¥72–128',
    '意大利卡拉布里亚',
    '选标明「去呋喃香豆素」（FCF）的，日间使用更放心；色泽淡绿到淡黄，久置转褐则已氧化。',
  ),
  'sweet-orange': row(
    '10ml · 单方',
    '¥38–68',
    '巴西',
    '冷压果皮，香气饱满如鲜橙；开封后半年内用完，存放在阴凉处。',
  ),
  frankincense: row(
    '10ml · 单方',
    '¥98–188',
    '索马里',
    '闻之先清冽后微甜，不呛喉；标注蒸馏部位为树脂，忌掺松节油。',
  ),
  sandalwood: row(
    '5ml · 单方',
    '¥268–498',
    '澳大利亚',
    '质地略稠，奶香绵长，留香一日以上；价格过低者多为调和香精。',
  ),
  peppermint: row(
    '10ml · 单方',
    '¥42–78',
    '美国',
    '凉而带甜为上，只冲不甜者薄荷脑过高；三岁以下幼儿不用。',
    USES.air,
  ),
  eucalyptus: row(
    '10ml · 单方',
    '¥40–72',
    '澳大利亚',
    '家用选澳洲尤加利（E. radiata），比蓝胶尤加利温和。',
    USES.air,
  ),
  geranium: row('10ml · 单方', '¥78–138', '埃及', '玫瑰般的甜里有一丝青叶气，过甜发腻的可能掺了香精。'),
  patchouli: row('10ml · 单方', '¥58–98', '印度尼西亚', '越陈越醇，新油略带生味属正常；瓶身应为深色玻璃。'),
  ginger: row('10ml · 单方', '¥62–108', '中国云南', '辛暖圆润，无酸败气；标注蒸馏法，超临界萃取者价更高。'),
};

/** Those that hold one of the oils, in the order in which the oils are named. */
export const productsWith = (names: readonly string[]): AromaProduct[] =>
  Object.entries(ROWS)
    .flatMap(([id, product], place) => {
      const oil = OILS.find((one) => one.id === id)!;
      return names.includes(oil.name) ? { id, place, oil, product } : [];
    })
    .sort((a, b) => names.indexOf(a.oil.name) - names.indexOf(b.oil.name))
    .map(({ place, id, oil, product }) => ({
      id: place + 1,
      title: `${oil.name}单方精油`,
      brand: '澄岚草木',
      oil_name: oil.name,
      ...product,
      ingredients: `${oil.name}（${oil.latin}）精油 100%`,
      image_url: `${HERE}/api/v1/assets/oils/${id}.webp`,
    }));
