import type { AromaProduct } from '@/aroma/aromaRecords';
import { MOST_SHARE_ON_SKIN } from '@/aroma/blending';
import { HERE } from '../core/ownAddress';
import type { Speaker } from '../core/speaker';
import { CATS, mostShareOf, OILS, WARNINGS } from './oils';

type Row = Pick<AromaProduct, 'spec' | 'price_range' | 'origin' | 'selection_tips'>;

const USES = {
  skin: '以基底油稀释至 1%–3% 后涂抹；扩香时三到五滴足够一间卧室。',
  little: '以基底油稀释到 {share}% 以下再涂抹；扩香时三到五滴足够一间卧室。',
  air: '扩香三滴，或滴一滴在纸巾上深闻。不直接涂抹肌肤。',
};

function usesOf(id: string, say: Speaker['say']): string {
  const share = mostShareOf(id);
  if (!share) return say(USES.air);
  return share < MOST_SHARE_ON_SKIN ? say(USES.little, { share }) : say(USES.skin);
}

const row = (spec: string, price_range: string, origin: string, selection_tips: string): Row => ({
  spec,
  price_range,
  origin,
  selection_tips,
});

/** One bottle of each oil. */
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
  peppermint: row('10ml · 单方', '¥42–78', '美国', '凉而带甜为上，只冲不甜者薄荷脑过高；三岁以下幼儿不用。'),
  eucalyptus: row('10ml · 单方', '¥40–72', '澳大利亚', '家用选澳洲尤加利（E. radiata），比蓝胶尤加利温和。'),
  geranium: row('10ml · 单方', '¥78–138', '埃及', '玫瑰般的甜里有一丝青叶气，过甜发腻的可能掺了香精。'),
  patchouli: row('10ml · 单方', '¥58–98', '印度尼西亚', '越陈越醇，新油略带生味属正常；瓶身应为深色玻璃。'),
  ginger: row('10ml · 单方', '¥62–108', '中国云南', '辛暖圆润，无酸败气；标注蒸馏法，超临界萃取者价更高。'),
  petitgrain: row(
    '10ml · 单方',
    '¥48–82',
    '巴拉圭',
    '取自苦橙的叶与嫩枝，青涩里有花香；全是果皮味的多半是调配品。',
  ),
  chamomile: row(
    '5ml · 单方',
    '¥118–198',
    '英国',
    '罗马洋甘菊色近透明、苹果香；深蓝色的是德国洋甘菊，用途不同。',
  ),
  'clary-sage': row(
    '10ml · 单方',
    '¥88–148',
    '法国',
    '茶香柔和为佳，刺鼻者多为普通鼠尾草；孕期不用，用后不饮酒。',
  ),
  cedarwood: row(
    '10ml · 单方',
    '¥45–78',
    '摩洛哥阿特拉斯山',
    '认准大西洋雪松（Cedrus atlantica），弗吉尼亚雪松其实是刺柏。',
  ),
  grapefruit: row(
    '10ml · 单方',
    '¥46–80',
    '以色列',
    '冷压果皮油，色淡黄；夜间使用更稳妥，开封后半年内用完。',
  ),
  rose: row(
    '1ml · 单方',
    '¥168–298',
    '保加利亚玫瑰谷',
    '低于 20℃ 会凝出细小晶体，手心一暖即化，是奥图玫瑰的凭证。',
  ),
  ylang: row('10ml · 单方', '¥68–118', '马达加斯加', '分特级到三级，特级花香最足；一滴足够，多了会头昏。'),
  jasmine: row('1ml · 原精', '¥128–228', '印度', '溶剂萃取的原精，色琥珀，香气浓厚；选标注无残留检测的。'),
  lemongrass: row('10ml · 单方', '¥36–62', '印度', '柠檬醛含量 70% 以上者香气清晰；皮肤使用须低于 0.7%。'),
  cardamom: row('5ml · 单方', '¥78–136', '危地马拉', '清凉与暖甜并存，只有辛辣味的多为草果。'),
  'tea-tree': row(
    '10ml · 单方',
    '¥48–86',
    '澳大利亚',
    '看 4-松油醇含量，30% 以上为佳；存放不当易氧化刺激皮肤。',
  ),
  pine: row('10ml · 单方', '¥52–88', '奥地利', '取自松针而非松脂，香气清新不呛。'),
  juniper: row('10ml · 单方', '¥86–146', '北马其顿', '标注「浆果」而非枝叶，香气干净微甜。'),
  cypress: row('10ml · 单方', '¥56–96', '法国', '木香笔直清瘦，带一点烟熏；孕期不用。'),
  vetiver: row('5ml · 单方', '¥76–132', '海地', '油体浓稠、挂壁明显；海地产者清透，爪哇产者烟熏味重。'),
};

/** Those that hold one of the oils, in the order in which the oils are named. */
export const productsWith = (names: readonly string[], { say }: Speaker): AromaProduct[] =>
  Object.entries(ROWS)
    .flatMap(([id, product], place) => {
      const oil = OILS.find((one) => one.id === id)!;
      return names.includes(oil.name) ? { id, place, oil, product } : [];
    })
    .sort((a, b) => names.indexOf(a.oil.name) - names.indexOf(b.oil.name))
    .map(({ place, id, oil, product }) => ({
      id: place + 1,
      title: say('{oil}单方精油', { oil: oil.name }),
      brand: '澄岚草木',
      oil_name: oil.name,
      ...product,
      usage_guide: [usesOf(id, say), ...(oil.warning ? [say(WARNINGS[oil.warning])] : []), say(CATS)].join(
        '\n',
      ),
      ingredients: say('{oil}（{latin}）精油 100%', { oil: oil.name, latin: oil.latin }),
      image_url: `${HERE}/api/v1/assets/oils/${id}.webp`,
    }));
