/*
 * Builds the emotion record for one person and one day. The scores are computed once from the
 * person's own archive and shared by the day's shares and the week's stability, while the index,
 * state and trend come from a separate reading of the same archive. Each share is joined with its
 * fixed texts and a status, and the finished items then decide which emotion the description and
 * the optional focus speak of. The texts pass through the caller's `say`, so the result is already
 * in the reader's language.
 */
import type { EmotionArchive, EmotionItem } from '@/analyses/emotion/emotionRecords';
import { fmtDate } from '@/almanac/calendarDays';
import { ELEMENT_COLORS } from '@/core/theme/tokens';
import type { Say } from '../../core/speaker';
import { dayAfter, trendsOf } from '../../metric/periods';
import { scored } from '../../metric/sources';
import { currentType } from '../../archive/constitution';
import type { Person } from '../../archive/family';
import type { LifeState } from '../../archive/lifeState';
import { emotionBalance, emotionScores } from '../../archive/scores/emotionScores';
import { lifeScores, type LifeScores } from '../../archive/scores/lifeScores';
import { ratingOf } from '../moduleScores';
import { NO_TYPE, OWN_CARE } from '../../archive/scores/meetings';
import { emotionsOf } from '../sections/person';
import { emotionStatus, EMOTION_TEXTS } from './emotionTexts';

const FULL = 100;
const RECENT_DAYS = 7;

/** How evenly the shares are spread: 100 where all are alike. */
function evennessOf(shares: readonly { value: number }[]): number {
  // Shares of zero must go before the logarithm: `0 * Math.log(0)` is NaN and would spoil the
  // whole sum.
  const parts = shares.map(({ value }) => value / FULL).filter((part) => part > 0);
  const spread = -parts.reduce((sum, part) => sum + part * Math.log(part), 0);
  // Divides by the count of all shares, zeros included, so that missing emotions lower the result.
  // Five shares of 20 give ln 5 / ln 5, so 100; two of 50 and three of 0 give ln 2 / ln 5, so 43.
  // It needs at least two shares, as ln 1 is 0.
  return Math.round((spread / Math.log(shares.length)) * FULL);
}

/** How little the balance moved in the week that ends with a day. */
function stabilityOf(scores: LifeScores, day: Date): number {
  const week = Array.from({ length: RECENT_DAYS }, (_, back) => dayAfter(day, -back));
  // Days without scores drop out instead of counting as zero, which would look like a great swing.
  const balances = week.flatMap((one) => emotionScores(scores, one)?.balance ?? []);
  // Relies on at least one balance being there. On an empty list the maximum is -Infinity and the
  // minimum Infinity, and the result would end as Infinity.
  const spread = Math.max(...balances) - Math.min(...balances);
  // Each point of swing costs two: a week between 60 and 72 gives 100 - 24 = 76, and a swing of 50
  // or more stays at 0.
  return Math.max(0, FULL - spread * 2);
}

/** The five emotions of a day; null for whoever was never examined up to then. */
export function emotionAnalysis(person: Person, day: Date, say: Say): EmotionArchive | null {
  const { own } = person;
  const scores = lifeScores(own);
  const found = emotionScores(scores, day);
  if (!found) return null;
  const { index, state, trend } = emotionsOf(own, day);
  const items = found.shares.map(({ emotion, organ, element, value, ideal, delta }): EmotionItem => {
    const { classic, manifest, advice, win, reason } = EMOTION_TEXTS[emotion];
    const status = emotionStatus(delta);
    return {
      name: emotion,
      organ: say(organ),
      organElement: say(element),
      color: ELEMENT_COLORS[element],
      value,
      ideal,
      delta,
      status,
      classic: say(classic),
      manifest: say(manifest[status]),
      advice: advice.map((one) => say(one)),
      winEmotion: { name: say(win), reason: say(reason) },
    };
  });
  // Picks the item with the largest measure of its delta; on a tie the earlier item stays, because
  // the comparison is strict.
  const farthest = (apart: (delta: number) => number) =>
    items.reduce((one, other) => (apart(other.delta) > apart(one.delta) ? other : one));
  // Only what there is too much of can be settled by another emotion, so that it goes first.
  const greatest = farthest((delta) => delta);
  // With deltas of +4 and -9 the +4 is chosen, being in excess, although -9 lies farther out. With
  // +2 and -9 nothing is in excess, so the absolute distance decides and -9 is chosen.
  const most = greatest.status === 'excess' ? greatest : farthest(Math.abs);
  const type = currentType(own);
  const balanceOf = (at: LifeState) => emotionBalance(at).balance;
  return {
    desc: say(DESCRIPTIONS[most.status], { emotion: say(most.name), organ: most.organ }),
    overview: {
      score: found.balance,
      level: say(ratingOf(found.balance)),
      index: index ?? found.balance,
      state: say(state),
      trend,
      balance: evennessOf(found.shares),
      stability: stabilityOf(scores, day),
    },
    classic: say('《素问·上古天真论》：“恬惔虚无，真气从之，精神内守，病安从来。”'),
    trends: trendsOf(scored(balanceOf)(own), day, { decimals: 0 }),
    constitutionImpact: type
      ? [
          say('你的气质是「{name}」，{element}形之人。', {
            name: say(type.fullName),
            element: say(type.element),
          }),
          say(OWN_CARE[type.element]),
        ]
      : [say(NO_TYPE)],
    items,
    ...(most.status === 'excess' && {
      focus: {
        name: most.name,
        status: most.status,
        summary: most.manifest,
        winTip: say('以{win}胜{lose}', { win: most.winEmotion.name, lose: say(most.name) }),
        winReason: most.winEmotion.reason,
      },
    }),
    overcomeCycle: found.shares.map(({ emotion }) => {
      const { win } = EMOTION_TEXTS[emotion];
      // Looks up the elements of the overcoming emotion and the overcome one, in that order. The
      // `!` holds as long as the shares include all five emotions.
      const [over, under] = [win, emotion].map(
        (name) => found.shares.find((share) => share.emotion === name)!.element,
      );
      return {
        win,
        lose: emotion,
        element: say('{over}克{under}', { over: say(over), under: say(under) }),
      };
    }),
    sevenNote: say(
      '七情是喜、怒、忧、思、悲、恐、惊，说的是心受到的触动；五志是怒、喜、思、悲、恐，各归一脏。忧随悲入肺，惊随恐入肾。',
    ),
    dataSource: say('根据精气神评定与戒指实测推算 · {date}', { date: fmtDate(day) }),
  };
}

/**
 * Keyed by emotion status. The caller passes the emotion and the organ for each status, though the
 * balanced sentence has no place for them.
 */
const DESCRIPTIONS = {
  balanced: '这天五种情绪大体相当，没有哪一种特别突出。',
  excess: '这天「{emotion}」比平和时多一些，先照顾好{organ}。',
  deficient: '这天「{emotion}」比平和时少一些，可以给{organ}添一点力。',
};
