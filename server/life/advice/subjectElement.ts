import { entryIn } from '@/almanac/entryIn';
import { ELEMENTS, FIVE_ELEMENTS, type FiveElement } from '@/almanac/fiveElements';

/** The element whose organ a reading tells of, by the readings' keys without marks. */
const METRICS: Record<FiveElement, string> = {
  木: 'hrv stress bloodpressure anxiety depression depressionrisk emotion sympathetic cortisol',
  火: 'heartrate ecg pulse sleep shen bloodlipid tc tg hdl ldl temperature bodytemperature',
  土: 'bloodsugar bloodglucose weight step steps calorie qi',
  金: 'bloodoxygen spo2 breath resprate skinwater hemoglobin',
  水: 'jing uricacid fatigue',
};

const FURTHER_EMOTIONS: Record<string, FiveElement | undefined> = { 忧: '金', 惊: '水' };

/** The element that a subject of the archive belongs to; undefined for what concerns the whole person. */
export function subjectElement(type: string, key: string): FiveElement | undefined {
  if (type === 'metric') {
    const name = key.toLowerCase().replace(/[^a-z0-9]/g, '');
    return ELEMENTS.find((element) => METRICS[element].split(' ').includes(name));
  }
  if (type !== 'emotion') return undefined;
  return (
    ELEMENTS.find((element) => key.includes(FIVE_ELEMENTS[element].emotion)) ??
    entryIn(FURTHER_EMOTIONS, key[0])
  );
}
