/*
 * Gathers the labelled facts behind one archive module. The key selects a function from a table,
 * which reads its section of the heaven or earth record, or what the person has entered, and
 * returns plain pairs of label and value. One shared step then drops empty values and translates
 * the rest, so the functions need not do so for simple values. Some also pass on advice for the
 * day, and the caller falls back to its own where there is none.
 */
import { apart } from '@/i18n/joined';
import { recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import type { ArchiveModuleKey, ModuleDataRow } from '@/analyses/modules/moduleRecords';
import { GENETIC_FIELDS } from '@/family/genetic/geneticRecord';
import type { Say } from '../../core/speaker';
import type { Person } from '../../archive/family';
import { earthOf } from '../sections/earth';
import { heavenOf } from '../sections/heaven';
import { toldBy } from '../../archive/told';

/**
 * Rows are pairs in display order. An empty value is allowed and means that the row is not shown.
 */
type Facts = {
  /** What a card of the archive shows, and beyond that. */
  rows: readonly (readonly [label: string, value: string])[];
  /** What the day itself advises; else the module's own advice holds. */
  care?: string;
};

/** The data behind a module's score. */
export function moduleRows(
  person: Person,
  { key, day, say }: { key: ArchiveModuleKey; day: Date; say: Say },
): { rows: ModuleDataRow[]; care?: string } {
  // Reading `FACTS` here, although it is declared further down, works because the function runs
  // only after the file has loaded.
  const { rows, care } = FACTS[key]({ person, day, say });
  // An empty string removes the whole row, label included. Values that need parts filled in must
  // be finished before this point, since `say` gets no parameters here.
  return {
    rows: rows.flatMap(([label, value]) => (value ? { label: say(label), value: say(value) } : [])),
    care,
  };
}

type Asked = { person: Person; day: Date; say: Say };
/**
 * Builds the heaven record for the person and day; the functions below pick their own section from
 * it.
 */
const heaven = ({ person, day, say }: Asked) => heavenOf(person, day, say);
const earth = ({ person, day, say }: Asked) => earthOf(person, day, say);

/**
 * Typed over the full set of module keys, so a new key does not compile until it has its facts
 * here.
 */
const FACTS: Record<ArchiveModuleKey, (asked: Asked) => Facts> = {
  astronomy(asked) {
    // The moon phase is translated on its own because it is joined with the illumination; the
    // joined text would not be found as one phrase.
    const { moonPhase, moonIllum, constellation, beidou, season, effect } = heaven(asked).astronomy;
    return {
      rows: [
        ['月相', `${asked.say(moonPhase)} · ${moonIllum}`],
        ['值日星宿', constellation],
        ['北斗指向', beidou],
        ['季节', season],
      ],
      care: effect,
    };
  },
  wuyun(asked) {
    // Returns no `care`, so the module's fixed advice is used.
    const { year, zhuyun, keyun, zhuqi, keqi, zaiquan, climate } = heaven(asked).wuyun;
    return {
      rows: [
        ['岁运', year],
        ['主运', zhuyun],
        ['客运', keyun],
        ['主气', zhuqi],
        ['客气', keqi],
        ['在泉', zaiquan],
        ['气候特点', climate],
      ],
    };
  },
  jieqi(asked) {
    const { say } = asked;
    const { name, date, next, feature, advice, foods } = heaven(asked).jieqi;
    // The next term's name is translated first and then set into the sentence with its days,
    // giving for example a name followed by（5天后）. The foods are likewise translated one by one
    // before they are joined.
    return {
      rows: [
        ['当前节气', name],
        ['入节', date],
        ['下一节气', say('{name}（{days}天后）', { name: say(next.name), days: next.days })],
        ['气候特点', feature],
        [
          '宜食',
          apart(
            say,
            foods.map((food) => say(food)),
          ),
        ],
      ],
      care: advice,
    };
  },
  weather(asked) {
    const { temperature, humidity, pressure, aqi, wind, uv } = heaven(asked).weather;
    return {
      rows: [
        ['温度', temperature],
        ['湿度', humidity],
        ['气压', pressure],
        ['空气质量', aqi],
        ['风向风力', wind],
        ['紫外线', uv],
      ],
    };
  },
  bazi(asked) {
    const { bazi } = heaven(asked);
    // Without birth data one row says so, which keeps the section from being empty.
    if (!bazi) return { rows: [['四柱', '未填写出生信息']] };
    // The pillars come first, in the order they arrive. `as const` keeps each pair a tuple of two;
    // otherwise it would widen to a string array and not fit `Facts`.
    return {
      rows: [
        ...bazi.pillars.map(({ label, ganZhi }) => [label, ganZhi] as const),
        ['日主', bazi.dayAnalysis],
        ['格局', bazi.pattern],
      ],
    };
  },
  wuxing(asked) {
    const { radar, yinYang, balanceState, analysis } = heaven(asked).wuxing;
    // An empty radar is the sign of missing birth data here, so it is tested by length and not for
    // null.
    if (!radar.length) return { rows: [['五行', '未填写出生信息']] };
    return {
      rows: [
        ...radar.map(({ element, value }) => [element, `${value}%`] as const),
        ['阴阳', yinYang.text],
        ['平衡', balanceState],
      ],
      care: analysis,
    };
  },
  genetic({ person: { own } }) {
    const told = toldBy(own, 'genetic').read();
    // With a record, each known field becomes a row and those with empty text vanish in
    // `moduleRows`. Without one, a single row says that nothing was entered.
    return {
      rows: told
        ? GENETIC_FIELDS.map(({ key, label }) => [label, textOf(told[key])] as const)
        : [['基因数据', '未填写']],
    };
  },
  familyHistory(asked) {
    const { say } = asked;
    const { familyHistory, familySummary } = heaven(asked);
    if (!familyHistory) return { rows: [['家族病史', '未填写']] };
    // One row for each relative: the relation is the label, and the conditions are joined into one
    // value. A relative without conditions yields an empty value and so no row.
    const rows = recordsOf(familyHistory).map(({ relation, conditions }) => {
      const names = textsOf(conditions).map((one) => say(one));
      return [textOf(relation), names.join(say('、'))] as const;
    });
    // The summary may be absent: the clustering row then disappears through its empty value, and
    // `care` stays undefined, so the general advice applies.
    return {
      rows: [...rows, ['家族聚集', familySummary?.clustering ?? '']],
      care: familySummary?.prevention,
    };
  },
  region(asked) {
    const { location, direction, climateZone, element } = earth(asked).region;
    return {
      rows: [
        ['当前位置', location],
        ['方位', direction],
        ['气候分区', climateZone],
        ['水土特点', element],
      ],
    };
  },
  climate(asked) {
    const { type, season, feature, effect } = earth(asked).climate;
    return {
      rows: [
        ['类型', type],
        ['当前', season],
        ['特点', feature],
      ],
      care: effect,
    };
  },
  terrain(asked) {
    const { type, altitude, effect } = earth(asked).terrain;
    return {
      rows: [
        ['地形', type],
        ['海拔', altitude],
      ],
      care: effect,
    };
  },
  water(asked) {
    const { quality, hardness, feature, effect } = earth(asked).water;
    return {
      rows: [
        ['水质', quality],
        ['硬度', hardness],
        ['特点', feature],
      ],
      care: effect,
    };
  },
  dwelling(asked) {
    const { type, orientation, floor, env } = earth(asked).dwelling;
    // The empty object allows the destructuring when nothing was entered; without it, a missing
    // record would throw.
    const { description } = toldBy(asked.person.own, 'dwelling').read() ?? {};
    return {
      rows: [
        ['住宅类型', type],
        ['朝向', orientation],
        ['楼层采光', floor],
        ['周边环境', env],
        ['居住描述', textOf(description)],
      ],
    };
  },
  diet(asked) {
    const { staples, taste, specialty } = earth(asked).diet;
    // These three come from the person's own entry, while the staples, taste and specialty above
    // come from the earth record.
    const { hometown, avoid, description } = toldBy(asked.person.own, 'diet').read() ?? {};
    return {
      rows: [
        ['主食习惯', staples],
        ['口味偏好', taste],
        ['本地物产', specialty],
        ['口味来源', textOf(hometown)],
        ['饮食禁忌', textOf(avoid)],
        ['饮食补充', textOf(description)],
      ],
    };
  },
};
