import { entryIn } from '@/almanac/entryIn';
import { isZhLang } from '@/i18n/languageGroups';
import type { Writer } from './writer';

type Pair = [head: string, line: string];

const BY_DOUBLE_HOUR: Record<string, Pair[]> = {
  子: [
    ['藏神安卧', '一阳初动且随夜色安眠'],
    ['夜静心闲', '万物归根我亦归于安宁'],
  ],
  丑: [
    ['血归于肝', '闭目深眠把思虑还给夜'],
    ['静夜无思', '虚其心让呼吸自己来去'],
  ],
  寅: [
    ['气行周身', '天将明时一呼一吸皆新'],
    ['养气待旦', '绵绵若存让气息慢下来'],
  ],
  卯: [
    ['迎光而起', '饮一杯温水与晨光同行'],
    ['晨起舒展', '广步于庭让身形缓缓醒'],
  ],
  辰: [
    ['食有时节', '细嚼一餐暖意自脾胃生'],
    ['从容启程', '先安其心再赴今日之事'],
  ],
  巳: [
    ['专注一事', '用志不分便是最好的养神'],
    ['劳逸相和', '坐久了起身看一眼远处'],
  ],
  午: [
    ['小憩片刻', '心如止水照见此刻的自己'],
    ['静守午时', '闭目一刻让心火缓缓降'],
  ],
  未: [
    ['清浊自分', '留下该留的放下该放的'],
    ['徐徐而行', '午后不争慢一步也无妨'],
  ],
  申: [
    ['舒展肩背', '上善若水做事也可柔软'],
    ['行云流水', '饮水起身让气机随之动'],
  ],
  酉: [
    ['收心归肾', '日入而息把忙碌还给天'],
    ['暮色渐合', '知足者富今日已然很好'],
  ],
  戌: [
    ['与亲闲话', '心有所喜便是良药一味'],
    ['放下外事', '复归于朴灯下只留温柔'],
  ],
  亥: [
    ['安身待眠', '泡一盆热水洗去一日尘'],
    ['百脉归静', '致虚守静与长夜同呼吸'],
  ],
};

/** Two lines for the hour. They are written in Chinese; for other languages the app has its own. */
export const mindfulLines: Writer = {
  takes: ({ prompt }) => prompt.includes('只给两行纯文字'),
  write({ prompt, lang }) {
    const pairs = entryIn(BY_DOUBLE_HOUR, /当前时辰：(.)/.exec(prompt)?.[1]);
    if (!pairs || !isZhLang(lang)) return '';
    return pairs[prompt.length % pairs.length].join('\n');
  },
};
