import type { Say } from '../../core/speaker';
import { CONSTITUTIONS_25, type Constitution25 } from '@/almanac/constitutions25';
import { typeOrBorn } from '../../archive/bornType';
import { typeAsked } from '../../archive/constitution';
import { officialPairsOf, typeOfCode, type TypeInPair } from '../../archive/officialPairs';
import { elementColor, personaOf } from '../../reckoning/persona';
import { sayOfTypes } from '../../archive/temperaments/sayOfTypes';
import type { Area } from '../../core/area';
import { refuse } from '../../core/refuse';
import { comparePair } from '../../reckoning/comparePair';

function cardOf(type: Constitution25, say: Say) {
  const { code, name, title, element, form, yinyang, oneLiner } = personaOf(type, say);
  return { code, name, title, element, form, yinyang, oneLiner, colorHex: elementColor(element) };
}

const typeNamed = (code = '') => typeOfCode(code) ?? refuse(400, '没有这种气质');

export default {
  /** All types, with the official pairs of the one that is named, or else of the user's own. */
  'GET /'(call) {
    const self =
      typeAsked(call) ?? typeOrBorn(call.own) ?? refuse(404, '完成一次 AI 探询后，即可推演你的五行配对');
    const say = sayOfTypes(call);
    const withTarget = (pair: TypeInPair) => ({ ...pair, target: cardOf(typeOfCode(pair.code)!, say) });
    const { best, buddy, worst } = officialPairsOf(self, say);
    return {
      self: cardOf(self, say),
      catalog: CONSTITUTIONS_25.map((type) => cardOf(type, say)),
      matches: { best: withTarget(best), buddy: withTarget(buddy), worst: withTarget(worst) },
    };
  },

  'GET /match'(call) {
    const { a, b } = call.query;
    return comparePair(typeNamed(a), typeNamed(b), sayOfTypes(call));
  },
} satisfies Area;
