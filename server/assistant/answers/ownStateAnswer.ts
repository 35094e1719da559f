/*
 * Answers questions about somebody's own state, constitution and home, and about the season, by
 * filling templates from their record and the date. ownStateAnswer hands the whole question to the
 * first handler in ANSWERS whose pattern fits, or returns undefined if none does. A missing score
 * or constitution leads to notMeasured, which offers an inquiry through an action block, while a
 * withheld record gets the fixed WITHHELD text.
 */
import { NINE_TYPES } from '@/almanac/nineTypes';
import { currentTerm, seasonalSkyText } from '@/almanac/solarTerms';
import { ELEMENT_REGIMENS } from '@/store/report/content/regimens/elementRegimens';
import { calendarsOf } from '../../calendar/calendars';
import { CARE } from '../../inquiry/care';
import { describeLifeState } from '../../archive/lifeState';
import { WITHHELD } from '../../person/person';
import { regimenOf } from '../regimen';
import { SEASON_NOTES } from '../../topics/notes';
import { adviceText } from './adviceText';
import type { Draft } from '../../advice/gate';
import type { Answerer, Question } from './answer';
import { seasonOf, weakestOf } from '../../topics/personalNote';

/** What brings each of the three back. */
const STRENGTHEN = {
  jing: {
    name: '精',
    care: ['早睡半小时：连着一周，比什么补品都快。', '每天一把坚果：核桃两个、黑芝麻一勺。'],
  },
  qi: { name: '气', care: ['三餐定时：早饭一定吃热的。', '走 20 分钟：走完有精神才算对。'] },
  shen: { name: '神', care: ['屏幕提前一小时放下：灯也调暗。', '午间闭目 10 分钟：不睡着也算。'] },
} as const;

/** Questions whose answer is in the user's own archive, the calendar or the sky. */
const ANSWERS: readonly (readonly [RegExp, (question: Question) => Draft])[] = [
  [/^今日(?:香方|配乐)：/m, chosenAnswer],
  [
    /(?<![没无])精气神(?!不|差)|生命指数|心身|身心.{0,4}调|我的状态(?!不|很|好?差|糟)|(?<!心理|精神|皮肤)状态怎么样/,
    stateAnswer,
  ],
  [/食疗方|给.{0,4}食疗/, dishAnswer],
  [/天文(?!馆|台|数)|(?<!碰)运气(?!不|差|背|好的话|好就)|五运六气/, skyAnswer],
  [/^(?!.*[疼痛咳痒晕麻肿]).*(?:节气|顺时怎么|时令)/, termAnswer],
  [/水土(?!不服|流失)|地理(?!老师|课|考|题|作业|成绩)/, placeAnswer],
  [
    /(我|什么|哪种).{0,3}(?<!过敏|易胖|疤痕|酸性|碱性)体质(?!差|弱|不|太|很|下降)|体质(?!差|弱|不).{0,4}(宜忌|怎么调|调理)|进一步分析|五行气质/,
    constitutionAnswer,
  ],
];

/**
 * The order of ANSWERS decides where two patterns fit. Its handlers are function declarations and
 * so are hoisted above the table; turned into const arrows further down, they would fail as soon
 * as the module loads.
 */
export const ownStateAnswer: Answerer = (question) =>
  ANSWERS.find(([asked]) => asked.test(question.text))?.[1](question);

/** The page that asks has sent what it has chosen for the day. */
function chosenAnswer({ text }: Question): Draft {
  // With the m flag the line may stand anywhere in the message, and the capture ends with that
  // line, so whatever else was sent stays out of the answer.
  const chosen = /^今日(?:香方|配乐)：(.+)$/m.exec(text)![1];
  return {
    text: text.includes('今日香方：')
      ? `今天就用这一份：${chosen}\n\n闻着头晕、胸闷就停；家里有猫就别扩香。`
      : `今天就听这一种：${chosen}\n\n每次 20 分钟，音量放低，午后或睡前一小时听最合适。`,
  };
}

function stateAnswer({ person: { name, state, isWithheld }, now }: Question): Draft {
  // Checked before the missing state, so that somebody whose record is withheld is not told that
  // they were never measured.
  if (isWithheld) return { text: WITHHELD };
  if (!state) return notMeasured('还没有测过精气神，我先不猜。');
  const { lifeIndex, jingQiShen } = describeLifeState(state, now);
  const weakest = STRENGTHEN[weakestOf(state)];
  // The keys are listed by hand to fix the order of the table's rows. They must exist in
  // jingQiShen, and weakestOf must give one that STRENGTHEN has too.
  const rows = ['jing', 'qi', 'shen'].map((key) => {
    const { label, value, level } = jingQiShen[key];
    return `| ${label} | ${value} | ${level} |`;
  });
  return {
    text: adviceText({
      opening: `${name ?? '你'}现在的生命指数是 ${lifeIndex.value}，${lifeIndex.level}。三项里「${weakest.name}」最低，先顾这一头，另外两项会跟着稳下来。`,
      more: [['| 项目 | 分数 | 状态 |', '|---|---|---|', ...rows].join('\n')],
      care: { lifestyle: weakest.care },
      doctor: '分数只看趋势。要是连着两周往下掉，人又消瘦、发热或心慌，别等它回来，去做一次体检。',
    }),
  };
}

function constitutionAnswer({ text, person: { constitution, name, isWithheld }, now }: Question): Draft {
  // Dropping the last character lets 平和质 be found in "平和体质". Their own type is skipped, so that
  // asking about it leads to the personal answer below. Another type is explained from CARE and
  // its regimen alone, which is why this may come before the check for a withheld record.
  const asked = NINE_TYPES.find((type) => type !== constitution && text.includes(type.slice(0, -1)));
  if (asked) {
    const { reason, state, advice } = CARE[asked];
    return {
      text: adviceText({
        opening: `${asked}的人，${reason}。${state}`,
        more: [advice],
        care: regimenOf(asked),
      }),
    };
  }
  if (isWithheld) return { text: WITHHELD };
  if (!constitution)
    return notMeasured(name ? `${name}还没有做过体质辨识。` : '你还没有做过体质辨识，我先不替你下结论。');
  const { reason, state } = CARE[constitution];
  return {
    text: adviceText({
      opening: `上次探询看下来，你偏${constitution}：${reason}。${state}`,
      more: [`今天是${currentTerm(now).name}里的一天，${SEASON_NOTES[seasonOf(now)].body}。`],
      care: regimenOf(constitution),
    }),
    blocks: [furtherAnalysis(['舌象', '面象', '脉象'])],
  };
}

function dishAnswer({ person: { constitution, name } }: Question): Draft {
  // Unlike the constitution answer, this one needs no measurement: without a constitution it falls
  // back on 平和质, and `whyThis` then says that the dish suits most people instead of claiming a
  // choice made for them.
  const { element, ji } = CARE[constitution ?? '平和质'];
  const whyThis = constitution ? `照${name ?? '你'}偏${constitution}的底子选的` : '性子平和，大多数人都吃得';
  const { dish } = ELEMENT_REGIMENS[element];
  return {
    text: adviceText({
      opening: `给你一道${dish.name}，${whyThis}，一周两三次就够，不用天天吃。`,
      more: [
        `**用料**：${dish.ingredients}。`,
        dish.steps.map((step, index) => `${index + 1}. ${step}`).join('\n'),
      ],
      care: { diet: [`这几天少一点：${ji.join('、')}。`] },
      doctor: '有糖尿病、肾病、痛风，或正在吃抗凝药，先问过医生再吃。',
    }),
  };
}

function skyAnswer({ now }: Question): Draft {
  const { year, date, extra } = calendarsOf(now).wuyun.parts;
  return {
    text: [
      `今年${year}，眼下走到${date}，${extra}当令；${seasonalSkyText(currentTerm(now).name)}。于你，先顾冷暖和睡眠就对了。`,
      '运气说的是一年里天气的大势，不是命数。看它来加减衣裳、早晚作息，就够用了；身上真有不舒服，还是以身体的感觉为准。',
    ].join('\n\n'),
  };
}

function termAnswer({ now }: Question): Draft {
  const { name, nextName, daysToNext } = currentTerm(now);
  // These notes change with the season, while the opening changes with the solar term, so two
  // terms of one season share the same four tips.
  const { sleep, food, mood, movement } = SEASON_NOTES[seasonOf(now)];
  return {
    text: adviceText({
      opening: `眼下是${name}，${seasonalSkyText(name)}；还有 ${daysToNext} 天到${nextName}。顺着它过，四件小事就够。`,
      care: {
        diet: [`吃：${food}。`],
        lifestyle: [`睡：${sleep}。`],
        emotion: [`心：${mood}。`],
        exercise: [`动：${movement}。`],
      },
    }),
  };
}

const CLIMATES: readonly (readonly [RegExp, string])[] = [
  [
    /北京|天津|河北|山西|内蒙古|辽宁|吉林|黑龙江|陕西|甘肃|青海|宁夏|新疆|山东|河南/,
    '偏干，冬天又冷又有暖气，水和润肤霜要跟上，屋里湿度保持五成',
  ],
  [/广东|广西|海南|福建|香港|澳门|台湾/, '又热又湿，汗多、胃口容易腻，清淡和勤换衣最要紧'],
  [/四川|重庆|贵州|云南|湖南|湖北|江西/, '湿气重、日头少，太阳一出来就去晒晒，吃辣也留点分寸'],
  [/浙江|江苏|上海|安徽/, '四季分明，梅雨和冬天的湿冷最磨人，除湿和暖腰两件事做好就行'],
  [/西藏/, '海拔高、日头烈，动作慢半拍，防晒和喝水都加一倍'],
];

function placeAnswer({ person: { place = '', constitution, name, isWithheld } }: Question): Draft {
  if (isWithheld) return { text: WITHHELD };
  const climate = CLIMATES.find(([region]) => region.test(place))?.[1];
  if (!climate) return { text: '我还不知道你住在哪里。在个人资料里填上现居地，我再说水土和你合不合。' };
  // 平和质 is the balanced type, so the warning to take the climate more seriously is left out for
  // it, as it is when no constitution is known.
  const fit =
    constitution && constitution !== '平和质' ? `你偏${constitution.slice(0, -1)}，这两样更要当回事。` : '';
  // Only the first two parts of the place are spoken, joined without the space: "浙江 杭州 西湖" becomes
  // 浙江杭州.
  return {
    text: `${name ?? '你'}住在${place.split(' ').slice(0, 2).join('')}，这里${climate}。${fit}水土没有好坏，住得久了，是习惯在替你挡。`,
  };
}

const notMeasured = (opening: string): Draft => ({
  text: `${opening}花五分钟做一次 AI 探询，看看舌头和脸色，答几个问题，我就能照底子来说了。`,
  blocks: [furtherAnalysis(['舌象', '面象', '问诊'])],
});

/**
 * The `as const` marks keep the two strings as literal types; widened to string, they would no
 * longer tell this kind of block from others. `missing` differs by caller: after a known
 * constitution the pulse is asked for, without one the questions.
 */
const furtherAnalysis = (missing: string[]) => ({
  type: 'action' as const,
  action: 'further-analysis' as const,
  missing,
});
