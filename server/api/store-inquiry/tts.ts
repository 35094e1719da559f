import { textOf } from '@/core/requests/replyFields';
import type { Area } from '../../core/area';
import { LONGEST_CLIP_MS, spokenUrl } from '../../assistant/speech';
import { RATE, singingBowl } from '../../music/singingBowl';
import { wavFile } from '../../music/wavFile';
import { refuse } from '../../core/refuse';
import { storeOf } from '../../stores/storeSessions';

export default {
  'POST /'(call) {
    storeOf(call);
    const text = textOf(call.body.text).trim();
    return { audioUrl: spokenUrl(text || refuse(400, '没有要说的话'), call.origin) };
  },

  'GET /:clip'({ params }) {
    const [, ms, pitch] = /^(\d+)(?:-(\d{2,4}))?\.wav$/.exec(params.clip) ?? [];
    if (!(Number(ms) <= LONGEST_CLIP_MS)) refuse(404, '没有这段语音');
    return new Response(wavFile(singingBowl(Number(ms), pitch ? Number(pitch) : undefined), RATE), {
      headers: { 'content-type': 'audio/wav', 'cache-control': 'public, max-age=86400' },
    });
  },
} satisfies Area;
