import type { FiveElement } from '@/almanac/fiveElements';
import { digitalAvatarKey } from '@/persona/avatarNames';
import { weightedLife } from '@/store/report/model/metrics';
import { CLASSIC_PLAIN_TEXTS } from '@/temperament/constitution/classicPlainTexts';
import { ELEMENT_TIPS } from '@/temperament/wellness/elementTips';
import { ELEMENT_WELLNESS } from '@/temperament/wellness/elementWellness';
import { gateFor } from '../../advice/gate';
import { constitutionLabel, currentType, typeAsked } from '../../archive/constitution';
import { inquiriesOf } from '../../archive/inquiries';
import { classicOf, elementMeta, partnersOf, personaOf, risksOf } from '../../reckoning/persona';
import { lifeStateNow } from '../../archive/scores/lifeScores';
import { FORM_TEXTS } from '../../archive/temperaments/forms';
import { sayOfTypes } from '../../archive/temperaments/sayOfTypes';
import type { Area } from '../../core/area';
import type { OwnRecords } from '../../core/records';
import { refuse } from '../../core/refuse';
import { personOf } from '../../person/person';

const FULL = 100;
const LAST = 5;

/** The more of the latest inquiries found the same type, the surer it is. */
function confidenceOf(own: OwnRecords, typeKey: string): number {
  const alike = inquiriesOf(own)
    .list({ limit: LAST })
    .filter((inquiry) => inquiry.typeKey === typeKey);
  return 68 + 6 * alike.length;
}

/** First the build, then the manner, parted as each language parts its clauses; Thai has no mark there. */
const TWO_PARTS = /^(.+?)(?:[；。]| ?[;؛.] )(.+)/s;

/** Of the care for an element what is not for this reader: directions by their keys, practices by their names. */
function careNotFor(own: OwnRecords, element: FiveElement): string[] {
  const { allows } = gateFor(personOf(own));
  const practices = ELEMENT_WELLNESS[element].flatMap(({ items }) => items);
  return [
    ...Object.entries(ELEMENT_TIPS[element]).flatMap(([key, tip]) => (allows(tip) ? [] : key)),
    ...practices.flatMap(({ name, brief, detail }) => (allows(`${name}。${brief}。${detail}`) ? [] : name)),
  ];
}

export default {
  /** One of the twenty-five types, for anyone who names it, or the user's own. */
  'GET /'(call) {
    const { own, query } = call;
    const asked = query.code || query.key;
    if (asked && !digitalAvatarKey(asked)) return refuse(404, '没有这种气质');
    const type = typeAsked(call);
    if (!type) return { needInquiry: true };
    // What was measured of the user says nothing about another's type.
    const isOwn = currentType(own)?.key === type.key;
    const state = isOwn && lifeStateNow(own);
    const say = sayOfTypes(call);
    const persona = personaOf(type, say);
    const { careers, love, match, wealth } = persona;
    const { colors, physique } = elementMeta(type.element, say);
    const formed = FORM_TEXTS[persona.form];
    const look = say(type.look).replace(/[。.]$/, '');
    const [, build = look, manner] = TWO_PARTS.exec(look) ?? [];
    const classic = classicOf(type.element, say);
    const pair = ({ reason, ...other }: typeof match.best) => ({ ...other, desc: reason });
    return {
      source: asked ? 'specified' : 'inquiry',
      ...(isOwn && { routing: { engine: 'chenglan-quant' }, confidence: confidenceOf(own, type.key) }),
      element: type.element,
      key: persona.key,
      code: persona.code,
      elegantName: persona.name,
      elegantTitle: persona.title,
      fullName: `${persona.yinyang}${type.element}形人`,
      deruDazName: persona.deruDazName,
      stateWord: persona.stateWord,
      yinyang: persona.yinyang,
      form: persona.form,
      formRole: say(formed.role),
      formDesc: say(formed.image),
      colorHex: colors.main,
      particleColor: colors.glow,
      persona: persona.oneLiner.replace(/[。.]$/, ''),
      tags: persona.tags,
      coreDrive: persona.motto,
      // The same text stands in the community and in the shop.
      constitution: (isOwn && constitutionLabel(own)) || `${type.element}形之人`,
      ...(state && { lifeIndex: weightedLife(state) }),
      radarData: persona.radar.map(({ label, value }) => ({ name: say(label), value, max: FULL })),
      classicText: classic,
      modernTranslation: say(CLASSIC_PLAIN_TEXTS[type.element]),
      sourceText: persona.source,
      modernDesc: persona.persona,
      physicalTraits: [
        ...physique.rows.slice(0, 4),
        { label: say('身形'), value: build },
        ...(manner ? [{ label: say('神态'), value: manner }] : []),
      ],
      growthTips: persona.growth,
      highFitJobs: careers.high,
      lowFitJobs: careers.low,
      loveMode: { desc: love.mode, redFlags: love.taboos, sweetSpots: formed.sweet.map((text) => say(text)) },
      wealthView: wealth.desc,
      soulMate: pair(match.best),
      nemesis: pair(match.worst),
      bestPartner: partnersOf(type, say),
      careNotFor: careNotFor(own, type.element),
      luckyElements: { ...persona.lucky, number: persona.lucky.numbers },
      poem: { content: persona.verse, author: persona.verseSource },
      diseaseRisks: risksOf(type),
    };
  },
} satisfies Area;
