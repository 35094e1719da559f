import { weightedLife } from '@/store/report/model/metrics';
import { digitalAvatarKey } from '@/persona/avatarNames';
import { constitutionLabel, typeAsked } from '../../archive/constitution';
import { elementColor, personaOf } from '../../archive/persona';
import { lifeStateNow } from '../../archive/scores/lifeScores';
import type { Area } from '../../core/area';

const FULL = 100;

export default {
  /** One of the twenty-five types, for anyone who names it, or the user's own. */
  'GET /'(call) {
    const type = typeAsked(call);
    if (!type) return { needInquiry: true };
    const isOwn = !call.query.code && !call.query.key;
    const state = lifeStateNow(call.own);
    const { code, name, title, fullName, oneLiner, motto, ...persona } = personaOf(type);
    const { verse, verseSource, radar, health, careers, love, match, lucky } = persona;
    return {
      source: isOwn ? 'inquiry' : 'specified',
      element: type.element,
      key: digitalAvatarKey(code),
      code,
      elegantName: name,
      elegantTitle: title,
      fullName,
      form: code[1],
      colorHex: elementColor(type.element),
      persona: oneLiner,
      tags: type.trait.split('、'),
      coreDrive: motto,
      // The same text stands in the community and in the shop.
      constitution: (isOwn && constitutionLabel(call.own)) || `${type.element}形之人`,
      ...(state && { lifeIndex: weightedLife(state) }),
      radarData: radar.map(({ label, value }) => ({ name: label, value, max: FULL })),
      classicText: `${verseSource}：${verse}`,
      growthTips: [...health.exercise, ...health.time, `多吃${health.food.join('、')}`],
      highFitJobs: careers.high,
      lowFitJobs: careers.low,
      loveMode: { desc: type.mind, redFlags: love.taboos, sweetSpots: love.sweet },
      soulMate: match.best,
      nemesis: match.worst,
      luckyElements: { ...lucky, number: lucky.numbers },
      diseaseRisks: type.tendency.split('、').map((risk) => ({ name: risk })),
    };
  },
} satisfies Area;
