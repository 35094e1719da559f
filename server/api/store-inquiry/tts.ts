import type { Area } from '../../area';
import { refuse } from '../../refuse';
import { chime } from '../../stores/chime';
import { storeOf } from '../../stores/storeSessions';

const MS_PER_CHARACTER = 60;
const [SHORTEST_MS, LONGEST_MS] = [400, 2400];

/** No voice is at hand here: each line gets a soft tone, and about the time in which it can be read. */
export default {
  'POST /'(call) {
    storeOf(call);
    const text = String(call.body.text ?? '').trim();
    if (!text) refuse(400, '没有要说的话');
    const ms = Math.min(Math.max(text.length * MS_PER_CHARACTER, SHORTEST_MS), LONGEST_MS);
    return { audioUrl: `${call.origin}/api/v1/store-inquiry/tts/${ms}.wav` };
  },

  'GET /:clip'({ params }) {
    const ms = Number(/^(\d+)\.wav$/.exec(params.clip)?.[1]);
    if (!(ms >= SHORTEST_MS && ms <= LONGEST_MS)) refuse(404, '没有这段语音');
    return new Response(chime(ms), {
      headers: { 'content-type': 'audio/wav', 'cache-control': 'public, max-age=86400' },
    });
  },
} satisfies Area;
