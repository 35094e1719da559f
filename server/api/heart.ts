import { fieldsOf, momentOf, numberOf, recordsOf } from '@/core/requests/replyFields';
import type { HeartMoment } from '@/ring/heart/heartMoments';
import type { Area, Call } from '../core/area';
import { momentsOfDay } from '../core/dayAsked';
import { refuse } from '../core/refuse';

type Sample = { ts: number; hr: number; rmssd?: number };

const momentsOf = ({ mine }: Pick<Call, 'mine'>) => mine.many<HeartMoment>('heart-moments');

const HOUR_MS = 3_600_000;
const MOST_SAMPLES = 200;

export default {
  'POST /moments'(call) {
    const { body } = call;
    const [startedAt, endedAt] = [momentOf(body.startedAt), momentOf(body.endedAt)];
    const [hmi, peakHr, baseHr] = [body.hmi, body.peakHr, body.baseHr].map(numberOf);
    const isWhole = startedAt && startedAt < endedAt && hmi !== null && peakHr !== null && baseHr !== null;
    if (!isWhole) return refuse(400, '心动记录不完整');
    const moment = {
      startedAt: new Date(startedAt).toISOString(),
      endedAt: new Date(endedAt).toISOString(),
      hmi,
      peakHr,
      baseHr,
      peakRmssd: numberOf(body.peakRmssd),
      evidence: fieldsOf(body.evidence),
    };
    // One that is sent again is still one.
    return momentsOf(call).put(moment, { id: moment.endedAt });
  },

  /** Each sample comes up to five times, the last time with all that belongs to it. */
  'POST /samples'({ mine, body }) {
    const samples = recordsOf(body.samples).flatMap(({ ts, hr, rmssd }): Sample[] => {
      const [at, rate] = [numberOf(ts), numberOf(hr)];
      return at && rate ? [{ ts: at, hr: rate, rmssd: numberOf(rmssd) ?? undefined }] : [];
    });
    const hours = mine.many<{ samples: Sample[] }>('heart-samples');
    for (const [hour, added] of Map.groupBy(samples.slice(0, MOST_SAMPLES), ({ ts }) =>
      Math.floor(ts / HOUR_MS),
    )) {
      const id = String(hour);
      const all = [...(hours.find(id)?.samples ?? []), ...added];
      hours.put({ samples: [...new Map(all.map((sample) => [sample.ts, sample])).values()] }, { id });
    }
    return { saved: samples.length };
  },

  'GET /summary'(call) {
    const moments = momentsOf(call);
    return Response.json({
      todayCount: moments.count({ within: momentsOfDay(new Date()) }),
      lastAt: moments.newest({ sortedBy: 'date' })?.endedAt ?? null,
    });
  },
} satisfies Area;
