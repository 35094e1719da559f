import type { BaziChart } from '@/almanac/baziChart';
import type { Say } from '../core/speaker';
import { patternOf } from './birthPattern';

/** What the archive and the birth report say of a chart, in the reader's language. */
export function birthWords(chart: BaziChart, say: Say) {
  const { geJu, strength, method, xiYongShen } = patternOf(chart).patternParts;
  return {
    dayAnalysis: say('日主{stem}{element}，生于{month}月，{strength}', {
      stem: chart.dayMaster,
      element: say(chart.dayMasterElement),
      month: chart.pillars.month.branch,
      strength: say(strength),
    }),
    pattern: say('{pattern}，日主{strength}，以{method}取用，喜{elements}', {
      pattern: say(geJu),
      strength: say(strength),
      method: say(method),
      elements: xiYongShen.map((element) => say(element)).join(say('、')),
    }),
  };
}
