import { AsyncLocalStorage } from 'node:async_hooks';
import { inTimeZone, toldZone } from './inTimeZone';

const HEADERS = {
  'content-type': 'text/event-stream; charset=utf-8',
  'cache-control': 'no-store, no-transform',
  // Else some proxies keep an answer until it is whole.
  'x-accel-buffering': 'no',
};

type Events = AsyncIterable<object> | Iterable<object>;

/**
 * Sends each record as an event of its own, as soon as it is there. A client that leaves ends the source. The events are
 * made when they are sent, but still for whoever asked and by their clock.
 */
export function eventStream(events: Events): Response {
  const frames = framesOf(events);
  const zone = toldZone();
  const forCaller = AsyncLocalStorage.snapshot();
  const asAsked = <T>(work: () => T): T => forCaller(() => inTimeZone(zone, work));
  const body = new ReadableStream<Uint8Array>({
    async pull(controller) {
      const { done, value } = await asAsked(() => frames.next());
      if (done) controller.close();
      else controller.enqueue(value);
    },
    cancel: async () => void (await asAsked(() => frames.return())),
  });
  return new Response(body, { headers: HEADERS });
}

async function* framesOf(events: Events): AsyncGenerator<Uint8Array, void, void> {
  const encoder = new TextEncoder();
  for await (const event of events) yield encoder.encode(`data: ${JSON.stringify(event)}\n\n`);
  yield encoder.encode('data: [DONE]\n\n');
}
