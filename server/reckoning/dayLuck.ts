import { Lunar } from 'lunar-typescript';
import { calcBazi } from '@/almanac/baziChart';
import { parseBirthText } from '@/almanac/birthText';
import { dayNumber, dayNumberOf } from '@/almanac/calendarDays';
import { constitution25, INNATE_KEY_BY_ELEMENT } from '@/almanac/constitutions25';
import { ELEMENTS, GENERATES, type FiveElement } from '@/almanac/fiveElements';
import { buildLiuchiModel, buildWuyunModel } from '@/almanac/movementsAndQi';
import { BRANCHES, dayGanzhi, pillarFromGanZhi, yearGanzhi } from '@/almanac/pillars';
import { seasonalSkyText } from '@/almanac/solarTerms';
import type { LuckLevel, LuckToday } from '@/reckoning/luck/luckToday';
import { weightedLife } from '@/store/report/model/metrics';
import { constitutionLabel } from '../archive/constitution';
import { elementColor, foodsOf, personaOf } from './persona';
import type { Profile } from '../archive/profile';
import { lifeScores } from '../archive/scores/lifeScores';
import { seasonOf } from '../topics/personalNote';
import { SEASON_NOTES } from '../topics/notes';
import { badFor, goodFor } from '../calendar/almanac';
import { calendarsOf } from '../calendar/calendars';
import { gateFor } from '../advice/gate';
import { personOf } from '../person/person';
import type { OwnRecords } from '../core/records';

/** From the worst to the best. */
const LEVELS: readonly { level: LuckLevel; levelColor: string; stars: number; score: number }[] = [
  { level: '避', levelColor: '#D05353', stars: 0, score: 45 },
  { level: '慎', levelColor: '#D0742A', stars: 2, score: 58 },
  { level: '平', levelColor: '#5F82DD', stars: 3, score: 70 },
  { level: '吉', levelColor: '#2A9D6E', stars: 4, score: 82 },
  { level: '大吉', levelColor: '#C98A12', stars: 5, score: 92 },
];

type Meeting = { rank: number; type: string; desc: string; mainComment: string; influence: string };

/** By how the day's element stands to the user's, in the order in which each nourishes the next. */
const MEETINGS: readonly Meeting[] = [
  {
    rank: 3,
    type: '比和',
    desc: '与你同气',
    mainComment: '今天和你同气，按平常的步子走就很顺。',
    influence:
      '今天的天干和你的日主同属一行，像和老朋友同路：主意容易定，事情也容易接着做下去。同气多了会固执一些，别人的话多听半句。',
  },
  {
    rank: 2,
    type: '我生',
    desc: '由你来滋养',
    mainComment: '今天付出的比收回来的多，给自己留点余力。',
    influence:
      '今天的天干由你的日主所生，力气容易往外走：适合表达、教人、把想法做出来。晚上早一点收，把给出去的补回来。',
  },
  {
    rank: 3,
    type: '我克',
    desc: '由你来主导',
    mainComment: '今天你说了算，把拖着的那件事办掉。',
    influence:
      '今天的天干受你的日主约束，局面在你手里：适合定计划、谈条件、清旧账。用力不必太满，留三分余地。',
  },
  {
    rank: 1,
    type: '克我',
    desc: '对你有所约束',
    mainComment: '今天宜慢半拍，话想好了再说，早点收工。',
    influence:
      '今天的天干约束你的日主，压力会比平时明显：按规矩做、一次只做一件，最省力。大的决定可以放到明天。',
  },
  {
    rank: 4,
    type: '生我',
    desc: '正在滋养你',
    mainComment: '今天有人托着你，适合开口，也适合开始。',
    influence: '今天的天干滋养你的日主，精神补得快，也容易得到帮助：适合请教、学习、开一个头。',
  },
];

/** Of whoever has told no birth and has no type nobody can say how the day meets them. */
const UNKNOWN: Meeting = {
  rank: 2,
  type: '未知',
  desc: '还不知道你的生日',
  mainComment: '补上出生日期，就能看今天与你合不合。',
  influence: '还不知道你的出生日期，只能说这一天本身：照平常的步子过，早点休息。',
};

/** The day's branch stands opposite to that of the birthday: everything is a step harder. */
const CLASH = {
  mainComment: '今天和你的日支相冲，少赶路，少争辩，多留一分余地。',
  influence:
    '今天的地支与你的日支相冲，容易有临时的变动：出门提早一点，约定再确认一遍，身体累了就停。冲也有动的意思，适合清理和收尾。',
};

const HOURS: Record<FiveElement, string> = {
  木: '卯时 5:00-7:00',
  火: '午时 11:00-13:00',
  土: '辰时 7:00-9:00',
  金: '申时 15:00-17:00',
  水: '亥时 21:00-23:00',
};

const NIGHT_COLORS: Record<FiveElement, readonly string[]> = {
  木: ['#1F4A48', '#171331'],
  火: ['#552443', '#1F1030'],
  土: ['#4C3636', '#1E122C'],
  金: ['#443D68', '#1A1230'],
  水: ['#213468', '#12112F'],
};

const CLASSICS: Record<FiveElement, string> = {
  木: '《素问·气交变大论》：“东方生风，风生木，其德敷和，其化生荣。”',
  火: '《素问·气交变大论》：“南方生热，热生火，其德彰显，其化蕃茂。”',
  土: '《素问·气交变大论》：“中央生湿，湿生土，其德溽蒸，其化丰备。”',
  金: '《素问·气交变大论》：“西方生燥，燥生金，其德清洁，其化紧敛。”',
  水: '《素问·气交变大论》：“北方生寒，寒生水，其德凄沧，其化清谧。”',
};

/** What a year's movement does to people, when it is too strong and when it is too weak. */
const YEAR_HEALTH: Record<FiveElement, readonly [strong: string, weak: string]> = {
  木: ['风气偏盛，脾胃先受累，宜疏肝健脾、少生闷气', '燥气偏盛，肝血易亏，宜养血润燥、少用眼'],
  火: ['暑热偏盛，肺先受累，宜清心润肺、多饮水', '寒气偏盛，心阳易弱，宜温养心气、护好胸背'],
  土: ['湿气偏盛，肾先受累，宜健脾祛湿、护好腰膝', '风气偏盛，脾气易弱，宜温热饮食、规律三餐'],
  金: ['燥气偏盛，肝先受累，宜润燥养肝、少熬夜', '热气偏盛，肺气易弱，宜清热润肺、少辛辣'],
  水: ['寒气偏盛，心先受累，宜温阳护心、早睡保暖', '湿气偏盛，肾气易弱，宜补肾化湿、少坐多走'],
};

const SHOWN = 4;
const OPPOSITE = 6;

/** How many steps of nourishing lead from one element to another. */
export const stepsTo = (from: FiveElement, to: FiveElement) =>
  (ELEMENTS.indexOf(to) - ELEMENTS.indexOf(from) + ELEMENTS.length) % ELEMENTS.length;

/** The same for the same person all day long. */
export function luckOf(own: OwnRecords, now: Date): LuckToday {
  const lunar = Lunar.fromDate(now);
  const { gregorian, ganzhi } = calendarsOf(now);
  const day = pillarFromGanZhi(dayGanzhi(now))!;
  const element = day.stemElement;
  const birth = parseBirthText(own.one<Profile>('profile').read()?.birth_time ?? '');
  const born = birth && calcBazi(new Date(birth.iso)).pillars.day;
  const user = born?.stemElement;

  const steps = user && stepsTo(user, element);
  const isClash =
    !!born && Math.abs(BRANCHES.indexOf(born.branch) - BRANCHES.indexOf(day.branch)) === OPPOSITE;
  const { rank, type, desc, ...words } = steps === undefined ? UNKNOWN : MEETINGS[steps];
  const { mainComment, influence } = isClash ? CLASH : words;
  const { score, ...level } = LEVELS[rank - (isClash ? 1 : 0)];

  // Between two that are at odds stands the one that leads from the first to the second.
  const helper = steps === 3 ? GENERATES[element] : steps === 1 ? user! : element;
  const { lucky } = personaOf(constitution25(INNATE_KEY_BY_ELEMENT[helper])!);
  const gate = gateFor(personOf(own, now));
  const suited = gate.fitting(foodsOf(helper), String);
  const foods = suited.length ? suited : gate.fitting(ELEMENTS.flatMap(foodsOf), String);
  const notes = gate.fitting(Object.values(SEASON_NOTES[seasonOf(now)]), String);
  const term = lunar.getPrevJieQi(true).getName();
  return {
    date: gregorian.text,
    ganzhiDate: `${ganzhi.parts.year} ${ganzhi.parts.date}`,
    isJieqiToday: lunar.getJieQi() !== '',
    jieqi: { name: term, feature: seasonalSkyText(term), next: nextTerm(lunar, now) },
    wuyun: movementsOn(now),
    bazi: { constitution: constitutionLabel(own) },
    match: { type, desc, influence },
    needsBirth: !user,
    luck: {
      ...level,
      score: score + restOf(own, now),
      mainComment,
      classicRef: CLASSICS[element],
      dominantWuxing: element,
      lucky: { time: HOURS[helper], direction: lucky.direction, color: lucky.color },
      yi: goodFor(lunar).slice(0, SHOWN),
      ji: badFor(lunar).slice(0, SHOWN),
      healthTip: `${notes[dayNumberOf(now) % notes.length] ?? SEASON_NOTES[seasonOf(now)].sleep}。`,
      bgColors: NIGHT_COLORS[element],
      wuxingEnergy: ELEMENTS.map((one) => ({
        element: one,
        value: [90, 70, 50, 40, 60][stepsTo(element, one)],
        color: elementColor(one),
        boost: one === element,
      })),
    },
    luckyAttributes: [
      { key: 'color', value: lucky.color, caption: '幸运色' },
      { key: 'accessory', value: lucky.material, caption: '配饰' },
      { key: 'number', value: lucky.numbers, caption: '数字' },
      { key: 'food', value: foods[dayNumberOf(now) % foods.length], caption: '食物' },
      { key: 'plant', value: lucky.plant, caption: '植物' },
      { key: 'time', value: HOURS[helper].slice(0, 2), caption: '吉时' },
      { key: 'star', value: lunar.getXiu() + lunar.getZheng() + lunar.getAnimal(), caption: '值日星宿' },
      { key: 'direction', value: lucky.direction, caption: '方位' },
    ],
  };
}

function nextTerm(lunar: Lunar, now: Date) {
  const term = lunar.getNextJieQi(true);
  const start = term.getSolar();
  const days = dayNumber(start.getYear(), start.getMonth(), start.getDay()) - dayNumberOf(now);
  return { name: term.getName(), days };
}

/** The year of the movements begins on 20 January. */
function movementsOn(now: Date): LuckToday['wuyun'] {
  const isOld = now.getMonth() === 0 && now.getDate() < 20;
  const year = yearGanzhi(now.getFullYear() - (isOld ? 1 : 0));
  const { suiYunElement, suiYunText, isYang } = buildWuyunModel(year, now);
  const { siTian, zaiQuan } = buildLiuchiModel(year, now);
  const healthImpact = YEAR_HEALTH[suiYunElement][isYang ? 0 : 1];
  return { yearGanzhi: year, suiYun: suiYunText, siTian, zaiQuan, healthImpact };
}

const MOST_REST = 3;

/** Who came well through yesterday carries today better. */
function restOf(own: OwnRecords, now: Date): number {
  const yesterday = lifeScores(own).whole(new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1));
  const rest = yesterday ? Math.round((weightedLife(yesterday) - 65) / 5) : 0;
  return Math.min(MOST_REST, Math.max(-MOST_REST, rest));
}
