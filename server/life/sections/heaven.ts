import { Lunar } from 'lunar-typescript';
import { calcBazi, type BaziChart } from '@/almanac/baziChart';
import { parseBirthText } from '@/almanac/birthText';
import { fmtDate } from '@/almanac/calendarDays';
import { ELEMENTS, type FiveElement } from '@/almanac/fiveElements';
import { buildLiuchiModel, buildWuyunModel, type Qi } from '@/almanac/movementsAndQi';
import { BRANCHES, STEMS, yearGanzhiOf } from '@/almanac/pillars';
import { currentTerm, seasonalSkyText, termIndexOf } from '@/almanac/solarTerms';
import { ELEMENT_COLORS } from '@/core/theme/tokens';
import type { Say } from '../../core/speaker';
import { birthWords } from '../../reckoning/birthWords';
import { airAt } from '../../regions/airAt';
import { placeNamed } from '../../regions/placeNamed';
import { innateTypeOf } from '../../archive/bornType';
import { currentType } from '../../archive/constitution';
import type { Person } from '../../archive/family';
import { constitutionFields } from '../../reckoning/persona';
import { toldBy } from '../../archive/told';
import { familyHistoryOf } from './familyHistory';
import { meetingOf, NO_TYPE, OWN_CARE, WITH_SEASON } from '../../archive/scores/meetings';
import { gateFor, type Gate } from '../../advice/gate';
import { personOf } from '../../person/person';
import { TERM_CARE } from '../../archive/termCare';

const SEASONS = ['春季', '夏季', '秋季', '冬季'] as const;
const SEASON_ELEMENTS: readonly FiveElement[] = ['木', '火', '金', '水'];
/** Where its handle points in the evening, from the beginning of spring on. */
const DIPPER = ['东北', '东', '东南', '南', '西南', '西', '西北', '北'];

const TERMS_A_YEAR = 24;
/** The place of a day's term in the year that begins with 立春. */
const termOrder = (day: Date) => (termIndexOf(day) - 2 + TERMS_A_YEAR) % TERMS_A_YEAR;
const seasonOf = (day: Date) => Math.floor(termOrder(day) / 6);

const LUNAR_MONTH = 29.53;
const MOONS = ['新月', '蛾眉月', '上弦月', '盈凸月', '满月', '亏凸月', '下弦月', '残月'];

/** What sky and season do to the body while the moon grows, and while it wanes. */
const EFFECTS: readonly (readonly [growing: string, waning: string])[] = [
  [
    '阳气升发，月渐圆时气血外达，容易兴奋，睡前早点安静下来',
    '阳气升发，月渐缺时气血内收，适合早睡，慢慢疏肝',
  ],
  ['阳气在外，月渐圆时心神易浮，午间小睡能稳住精神', '阳气在外，月渐缺时气力略收，出汗后记得补水'],
  ['阳气渐收，月渐圆时精神较足，适合把事情收尾', '阳气渐收，月渐缺时肺气偏弱，早晚护好咽喉'],
  ['阳气潜藏，月渐圆时气血稍旺，适合温和进补', '阳气潜藏，月渐缺时气血内守，宜早睡，少出大汗'],
];

const CLIMATES: Record<Qi, string> = {
  厥阴风木: '风多，忽冷忽暖，天气变得快',
  少阴君火: '偏暖，热气来得早',
  少阳相火: '偏热，火气明显',
  太阴湿土: '云雨较多，湿气偏重',
  阳明燥金: '偏凉偏燥，晴天多',
  太阳寒水: '偏寒，冷空气活跃',
};

/** How the sky, the season and the birth shape somebody. */
export function heavenOf(person: Person, now: Date, say: Say) {
  const birth = parseBirthText(person.birthTime ?? '');
  const chart = birth?.hasTime ? calcBazi(new Date(birth.iso)) : undefined;
  const type = innateTypeOf(person.birthTime);
  const genetic = toldBy(person.own, 'genetic').read();
  return {
    astronomy: skyOf(now),
    wuyun: movementsOf(now, say),
    jieqi: termOf(now, gateFor(personOf(person.own, now))),
    weather: weatherOf(person, now, say),
    ...(chart && { bazi: chartOf(chart, say) }),
    wuxing: balanceOf(chart),
    ...(type && { constitution: constitutionFields(type) }),
    ...(genetic && { genetic }),
    ...familyHistoryOf(person.own),
    correlation: correlationOf(person, now),
  };
}

function skyOf(now: Date) {
  const lunar = Lunar.fromDate(now);
  const age = lunar.getDay() - 1;
  const turn = age / LUNAR_MONTH;
  const season = seasonOf(now);
  return {
    moonPhase: MOONS[Math.round(turn * MOONS.length) % MOONS.length],
    moonIllum: `${Math.round(50 * (1 - Math.cos(2 * Math.PI * turn)))}%`,
    constellation: lunar.getXiu() + lunar.getZheng() + lunar.getAnimal(),
    beidou: DIPPER[Math.floor(termOrder(now) / 3)],
    season: SEASONS[season],
    effect: EFFECTS[season][turn < 0.5 ? 0 : 1],
  };
}

function movementsOf(now: Date, say: Say) {
  const year = yearGanzhiOf(now);
  const { suiYunText, zhuYun, keYun, currentYun } = buildWuyunModel(year, now);
  const { steps, currentQi, zaiQuan } = buildLiuchiModel(year, now);
  const { zhuQi, keQi } = steps[currentQi];
  const movement = ({ element, note }: { element: FiveElement; note: string }) =>
    `${say(`${element}运`)} · ${say(note)}`;
  return {
    year: say('{year}年 · {movement}', { year, movement: say(suiYunText) }),
    zhuyun: movement(zhuYun[currentYun]),
    keyun: movement(keYun[currentYun]),
    zhuqi: zhuQi,
    keqi: keQi,
    zaiquan: zaiQuan,
    climate: CLIMATES[keQi],
  };
}

function termOf(now: Date, { fitting }: Gate) {
  const { name, nextName, daysToNext } = currentTerm(now);
  const began = new Date(now.getFullYear(), now.getMonth(), now.getDate());
  const dayBefore = () => new Date(began.getFullYear(), began.getMonth(), began.getDate() - 1);
  while (currentTerm(dayBefore()).name === name) began.setDate(began.getDate() - 1);
  return {
    name,
    order: termOrder(now) + 1,
    date: fmtDate(began),
    next: { name: nextName, days: daysToNext },
    feature: seasonalSkyText(name),
    ...TERM_CARE[name],
    foods: fitting(TERM_CARE[name].foods, String),
  };
}

/** The air where somebody is, in finished texts. */
export function weatherOf({ currentPlace = '' }: Person, now: Date, say: Say) {
  const place = placeNamed(currentPlace);
  const unknown = '--';
  if (!place) {
    return {
      temperature: unknown,
      humidity: unknown,
      pressure: unknown,
      aqi: unknown,
      wind: unknown,
      uv: unknown,
    };
  }
  const { celsius, humidity, hectopascals, air, wind, uv } = airAt(place, now);
  return {
    temperature: `${celsius}°C`,
    humidity: `${humidity}%`,
    pressure: `${hectopascals} hPa`,
    aqi: `${say(air.word)} ${air.index}`,
    wind: say('{wind}{force}级', { wind: say(wind.from), force: wind.force }),
    uv,
  };
}

const PILLARS = { year: '年柱', month: '月柱', day: '日柱', hour: '时柱' } as const;

function chartOf(chart: BaziChart, say: Say) {
  const pillars = Object.entries(PILLARS).map(([key, label]) => {
    const { label: ganZhi, stemElement, branchElement } = chart.pillars[key as keyof typeof PILLARS];
    const elements = [stemElement, branchElement];
    return {
      label,
      ganZhi,
      colors: elements.map((element) => ELEMENT_COLORS[element]),
      elements: elements.join(''),
    };
  });
  return {
    pillars,
    ...birthWords(chart, say),
  };
}

const NO_BIRTH = '补全出生日期与时辰后，就能看到先天五行的强弱。';
/** From so many percent on an element presses on the others. */
const STRONG = 35;

function balanceOf(chart: BaziChart | undefined) {
  if (!chart) {
    return {
      radar: [],
      yinYang: { yin: 0, yang: 0, text: '待评定' },
      balanceChange: 0,
      balanceState: '待评定',
      analysis: NO_BIRTH,
    };
  }
  const all = Object.values(chart.elements).reduce((sum, count) => sum + count, 0);
  const radar = ELEMENTS.map((element) => {
    const value = Math.round((chart.elements[element] / all) * 100);
    return { element, value, color: ELEMENT_COLORS[element], peak: value >= STRONG };
  });
  const values = radar.map(({ value }) => value);
  const spread = Math.max(...values) - Math.min(...values);
  const pillars = Object.values(chart.pillars);
  const isYang = [
    ...pillars.map(({ stem }) => STEMS.indexOf(stem) % 2 === 0),
    ...pillars.map(({ branch }) => BRANCHES.indexOf(branch) % 2 === 0),
  ];
  const yang = Math.round((isYang.filter(Boolean).length / isYang.length) * 100);
  return {
    radar,
    yinYang: {
      yin: 100 - yang,
      yang,
      text: yang >= 63 ? '阳气偏盛' : yang <= 37 ? '阴气偏盛' : '阴阳相当',
    },
    balanceChange: spread,
    balanceState: spread <= 22 ? '五行均衡' : spread <= 40 ? '略有偏颇' : '偏颇明显',
    analysis: chart.constitutionNote,
  };
}

const FEEL = {
  cold: '今天偏冷，手脚先暖起来，再出门活动。',
  hot: '今天偏热，避开正午，多次少量喝水。',
  damp: '今天湿气重，饭菜清淡些，少吃甜腻。',
  dry: '今天偏干，多喝温水，鼻咽会舒服些。',
  mild: '今天冷暖适中，适合到户外走二十分钟。',
};

function correlationOf({ own, currentPlace = '' }: Person, now: Date): string[] {
  const element = currentType(own)?.element;
  const place = placeNamed(currentPlace);
  const season = SEASON_ELEMENTS[seasonOf(now)];
  const withSeason = element ? WITH_SEASON[meetingOf(season, element)] : NO_TYPE;
  return [withSeason, place && feelOf(airAt(place, now)), element && OWN_CARE[element]].filter(
    (line) => line !== undefined,
  );
}

function feelOf({ celsius, humidity }: ReturnType<typeof airAt>): string {
  if (celsius < 8) return FEEL.cold;
  if (celsius > 28) return FEEL.hot;
  return humidity > 80 ? FEEL.damp : humidity < 46 ? FEEL.dry : FEEL.mild;
}
