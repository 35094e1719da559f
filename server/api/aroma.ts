import { dayNumberOf, fmtDate } from '@/almanac/calendarDays';
import { ELEMENTS } from '@/almanac/fiveElements';
import type { AromaBlend, AromaFormula } from '@/aroma/aromaRecords';
import { MOST_DROPS, MOST_OILS, MOST_ON_SKIN } from '@/aroma/blending';
import { fieldsOf, numberOf, recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import {
  blendOf,
  blendOfDay,
  diagnoseScent,
  healthContext,
  isForSkin,
  oilsFor,
  refuseForAttacks,
  scentGate,
  shownOil,
  type OilRating,
  baseOilFor,
} from '../aroma/compose';
import { AROMA_IN_ENGLISH } from '../english/aroma';
import { AROMA_SCENES, AROMA_SYMPTOMS, BASE_OILS, oilNamed, OILS, QI } from '../aroma/oils';
import { productsWith } from '../aroma/products';
import type { Gate } from '../advice/gate';
import type { Area, Call } from '../core/area';
import { refuse } from '../core/refuse';
import { speakerOf, type Speaker } from '../core/speaker';

const MOST_SYMPTOMS = 6;
const LONGEST_NAME = 24;

const formulasOf = ({ visitor }: Pick<Call, 'visitor'>) =>
  visitor.many<Omit<AromaFormula, 'id' | 'createdAt'>>('aroma-formulas');
const ratingsOf = ({ visitor }: Pick<Call, 'visitor'>) => visitor.many<OilRating>('aroma-feedback');
const speaker = (call: Pick<Call, 'header'>) => speakerOf(call, AROMA_IN_ENGLISH);

const todaysBlend = (call: Call, now: Date) =>
  blendOfDay(call.own, ratingsOf(call).list(), { day: dayNumberOf(now), now, speaker: speaker(call) });

export default {
  'GET /blend'(call) {
    const now = new Date();
    return speaker(call).all({ date: fmtDate(now), blend: todaysBlend(call, now) });
  },

  /** What sells these oils; without any named, those of today's blend. */
  'GET /products'(call) {
    const speak = speaker(call);
    const asked =
      call.query.oils?.split(',') ?? (todaysBlend(call, new Date())?.oils ?? []).map(({ name }) => name);
    const names = asked.flatMap(
      (name) => OILS.find((oil) => [oil.name, speak.say(oil.name)].includes(name))?.name ?? [],
    );
    return speak.all({ products: productsWith(names, speak) });
  },

  'GET /oils'(call) {
    const speak = speaker(call);
    return speak.all({ oils: OILS.map((oil) => shownOil(oil, speak)) });
  },

  'GET /base-oils': (call) => speaker(call).all({ baseOils: BASE_OILS }),
  'GET /scenes'(call) {
    const fitting = oilsFor(scentGate(call.own, new Date())).map(({ id }) => id);
    const scenes = AROMA_SCENES.map((scene) => ({
      ...scene,
      recommend: scene.recommend.filter((id) => fitting.includes(id)),
    }));
    return speaker(call).all({ scenes });
  },

  'GET /symptom-catalog': (call) =>
    speaker(call).all({
      symptomGroups: ELEMENTS.map((element) => ({
        organ: QI[element].zangfu,
        element,
        items: AROMA_SYMPTOMS[element],
      })),
    }),

  'GET /health-context'(call) {
    const speak = speaker(call);
    return speak.all(healthContext(call.own, new Date(), speak));
  },

  'POST /diagnose'(call) {
    const speak = speaker(call);
    const known = Object.values(AROMA_SYMPTOMS).flat();
    const symptoms = textsOf(call.body.symptoms).flatMap(
      (told) => known.find((symptom) => [symptom, speak.say(symptom)].includes(told)) ?? [],
    );
    if (symptoms.length > MOST_SYMPTOMS) refuse(400, '症状至多选 6 项，抓主证即可');
    const ratings = ratingsOf(call).list();
    return speak.all(diagnoseScent(call.own, symptoms, ratings, { now: new Date(), speaker: speak }));
  },

  'POST /custom-blend'(call) {
    const speak = speaker(call);
    const picks = recordsOf(call.body.selections).map(({ oilId, drops }) => {
      const count = numberOf(drops) ?? 0;
      if (!Number.isInteger(count) || count < 1 || count > 6) refuse(400, '每种精油取 1 到 6 滴');
      return { oil: oilNamed(textOf(oilId)) ?? refuse(400, '没有这种精油'), drops: count };
    });
    if (new Set(picks.map(({ oil }) => oil)).size !== picks.length) refuse(400, '同一种精油只选一次');
    if (picks.length < 2 || picks.length > MOST_OILS) refuse(400, '请选择 2 到 6 种精油');
    const total = picks.reduce((sum, { drops }) => sum + drops, 0);
    if (total > MOST_DROPS) {
      refuse(400, '总滴数超出 10ml 基底油的安全上限，请酌减');
    }
    const purpose = textOf(call.body.purpose);
    const gate = scentGate(call.own, new Date());
    refuseForAttacks(gate);
    return speak.all({
      blend: blendOf(picks, {
        baseOil: baseOilFor(gate, textOf(call.body.baseOil)),
        gate,
        purpose,
        reason: speak.say(
          total > MOST_ON_SKIN
            ? '围绕「{purpose}」，{names}彼此相和；滴数偏多，只宜扩香。'
            : isForSkin(picks)
              ? '围绕「{purpose}」，{names}彼此相和，浓度在安全之内。'
              : '围绕「{purpose}」，{names}彼此相和，只宜扩香。',
          { purpose, names: picks.map(({ oil }) => speak.say(oil.name)).join(speak.say('、')) },
        ),
        speaker: speak,
      }),
    });
  },

  'GET /formulas'(call) {
    const speak = speaker(call);
    const gate = scentGate(call.own, new Date());
    const told = (kept: Stored) => ({ ...formulaOf(kept), blend: toldAnew(kept, { gate, speak }) });
    return speak.all({ formulas: formulasOf(call).list().map(told) });
  },

  'POST /formulas'(call) {
    const { name, purposeType, purposeLabel, blend } = call.body;
    const { name: blendName, oils } = fieldsOf(blend);
    if (!textOf(blendName) || !recordsOf(oils).length) refuse(400, '这份香方不完整');
    const given = textOf(name).trim();
    if (given.length > LONGEST_NAME) refuse(400, `名字请在 ${LONGEST_NAME} 字以内`);
    const formula = formulasOf(call).put({
      name: given || textOf(blendName),
      purposeType: purposeType === 'health' ? 'health' : 'scene',
      purposeLabel: textOf(purposeLabel),
      blend: blend as AromaBlend,
    });
    return { formula: formulaOf(formula) };
  },

  'DELETE /formulas/:id'(call) {
    formulasOf(call).remove(call.params.id);
  },

  'POST /feedback'(call) {
    const { oilId, rating } = call.body;
    const stars = numberOf(rating) ?? 0;
    if (!Number.isInteger(stars) || stars < 1 || stars > 5) refuse(400, '请选择 1 到 5 颗星');
    const { id } = oilNamed(textOf(oilId)) ?? refuse(404, '没有这种精油');
    ratingsOf(call).put({ oilId: id, rating: stars });
  },
} satisfies Area;

type Stored = ReturnType<ReturnType<typeof formulasOf>['get']>;

/** A blend was kept in the words of its day; whoever reads another language now is told anew what is in it. */
function toldAnew(
  { blend, purposeLabel: purpose }: Stored,
  { gate, speak }: { gate: Gate; speak: Speaker },
): AromaBlend {
  const picks = blend.oils.flatMap(({ id, drops }) => {
    const oil = oilNamed(id);
    return oil ? [{ oil, drops }] : [];
  });
  if (picks.length < blend.oils.length) return blend;
  const { baseOil, reason } = blend;
  const told = blendOf(picks, { baseOil, purpose, reason, gate, speaker: speak });
  const { name, narrative, oils, method, cautions } = told;
  return { ...blend, name, narrative, oils, method, cautions };
}

/** Saved on the day that the user's calendar shows. */
function formulaOf({ id, name, purposeType, purposeLabel, blend, created_at }: Stored): AromaFormula {
  const at = new Date(created_at);
  const createdAt = `${fmtDate(at)} ${at.toTimeString().slice(0, 5)}`;
  return { id, name, purposeType, purposeLabel, blend, createdAt };
}
