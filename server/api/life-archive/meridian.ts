import { gateFor } from '../../advice/gate';
import { meridianAnalysis } from '../../life/analyses/meridianAnalysis';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { speakerOf } from '../../core/speaker';
import { personOf } from '../../person/person';

export default {
  'GET /'(call) {
    const person = memberAsked(call);
    const { allows } = gateFor(personOf(person.own));
    return meridianAnalysis(person, { now: new Date(), say: speakerOf(call).say, mayPress: allows('按穴') });
  },
} satisfies Area;
