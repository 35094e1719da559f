import { setTimeout as pause } from 'node:timers/promises';
import { todayStr } from '@/almanac/calendarDays';
import { numberOf, recordsOf, textOf } from '@/core/requests/replyFields';
import type { Area, Call } from '../core/area';
import { allowanceAfter, talkedOn, type TalkTime } from '../mirrorTalks/allowance';
import { has, isFault, setFault } from '../mirrorTalks/faults';
import { recordPage, type SpokenLine } from '../mirrorTalks/recordPage';
import { beginTalk, endTalk } from '../mirrorTalks/talks';
import { refuse } from '../core/refuse';
import { keepReport, newToken } from '../reports/publishedReports';

type Talk = { durationMs?: number };

const timeOf = ({ visitor }: Call) => visitor.one<TalkTime>('mirror-time');
const talksOf = ({ visitor }: Call) => visitor.many<Talk>('mirror-talks');

/** The talk that a request names, of the one who began it. */
const talkOf = (call: Call) => talksOf(call).get(textOf(call.body.sessionId));

export default {
  async 'POST /session'(call) {
    if (has('slow-session')) await pause(13_000);
    if (has('no-session')) refuse(503, '演练的故障');
    const quota = allowanceAfter(talkedOn(todayStr(), timeOf(call).read()));
    if (quota.remainPct === 0) refuse(429, '今天的实时对话时间用完了，明天再来吧');
    return {
      sessionId: talksOf(call).put({}).id,
      model: 'written-lines',
      iceServers: [],
      quota,
      instructions: '你是镜子里的中医养生师，说话温和简短。',
      voice: 'bowl',
      silenceMs: 800,
      frameFps: 2,
      maxDurationSec: 600,
      idleCloseSec: 60,
    };
  },

  async 'POST /sdp'(call) {
    const { id } = talkOf(call);
    const offer = textOf(call.body.sdp);
    if (!offer.includes('v=0')) refuse(400, '缺少通话描述');
    return new Response(has('bad-answer') ? '演练的故障' : await beginTalk(id, offer));
  },

  'POST /close'(call) {
    const { id, durationMs: toldMs = 0 } = talkOf(call);
    void endTalk(id);
    if (has('no-record')) refuse(500, '演练的故障');
    const durationMs = Math.max(0, numberOf(call.body.durationMs) ?? 0);
    talksOf(call).patch(id, { durationMs });
    const time = timeOf(call);
    const date = todayStr();
    time.write({ date, ms: talkedOn(date, time.read()) + durationMs - toldMs });
    const lines = recordsOf(call.body.transcript).filter(isSpoken);
    if (lines.length === 0) return {};
    const token = newToken();
    keepReport(call.records, token, { html: recordPage({ lines, durationMs, now: new Date() }), shots: [] });
    return { reportUrl: `${call.origin}/r/${token}` };
  },

  /** Without a name everything works again. */
  'PUT /fault'({ body: { name } }) {
    if (!process.env.REHEARSALS) return refuse(404, '没有这个接口');
    if (name !== undefined && !isFault(name)) return refuse(400, '没有这种故障');
    setFault(name);
  },
} satisfies Area;

const isSpoken = (line: object): line is SpokenLine => {
  const { role, text } = line as Partial<SpokenLine>;
  return (role === 'user' || role === 'assistant') && typeof text === 'string';
};
