import type { WSContext } from 'hono/ws';
import type { WebSocket } from 'ws';
import { Refusal, type Broadcast, type Channels, type Listener } from './channels';
import { readFrame, writeFrame, type Frame } from './frames';

/** In bytes. */
const MOST_UNREAD = 1024 * 1024;

/** What somebody does not read is kept here for them. */
function tell({ raw }: WSContext, frame: Frame) {
  const socket = raw as WebSocket;
  if (socket.bufferedAmount > MOST_UNREAD) socket.terminate();
  else socket.send(writeFrame(frame));
}

type Joined = Listener & { hearsItself: boolean };

/** What one socket says, and the channels that it has joined. */
export function openConversation(channels: Channels) {
  const joined = new Map<string, Joined>();

  function join({ topic, payload: request }: Frame, socket: WSContext) {
    const { config } = request as JoinRequest;
    if (config?.postgres_changes?.length) throw new Refusal('Changes of tables are not broadcast');
    const listener: Joined = {
      topic: topic.replace(/^realtime:/, ''),
      isPrivate: config?.private === true,
      token: tokenIn(request),
      hearsItself: config?.broadcast?.self === true,
      hear(message) {
        const payload = { type: 'broadcast', ...message };
        tell(socket, { joinRef: null, ref: null, topic, event: 'broadcast', payload });
      },
    };
    leave(topic);
    channels.join(listener);
    joined.set(topic, listener);
  }

  function leave(topic: string) {
    const listener = joined.get(topic);
    if (listener) channels.leave(listener);
    joined.delete(topic);
  }

  function broadcast(listener: Joined, { event, payload }: Broadcast) {
    const skip = listener.hearsItself ? undefined : listener;
    channels.broadcast(listener, { event, payload }, { token: listener.token, skip });
  }

  function obey(frame: Frame, socket: WSContext) {
    if (frame.event === 'heartbeat') return;
    if (frame.event === 'phx_join') return join(frame, socket);
    const listener = joined.get(frame.topic);
    if (!listener) throw new Refusal('This channel has not been joined');
    if (frame.event === 'phx_leave') leave(frame.topic);
    if (frame.event === 'access_token') listener.token = tokenIn(frame.payload);
    if (frame.event === 'broadcast') broadcast(listener, frame.payload as Broadcast);
  }

  return {
    /** Answers everything, also what nobody waits for: the client passes over such answers. */
    take(data: unknown, socket: WSContext) {
      let frame: Frame;
      try {
        frame = readFrame(data);
      } catch {
        socket.close(1007, 'Not a message of this protocol');
        return;
      }
      const answer = (status: 'ok' | 'error', response: { reason?: string }) =>
        tell(socket, { ...frame, event: 'phx_reply', payload: { status, response } });
      try {
        obey(frame, socket);
        answer('ok', {});
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        answer('error', { reason: error.message });
      }
    },

    end() {
      for (const topic of joined.keys()) leave(topic);
    },
  };
}

const tokenIn = ({ access_token: token }: Frame['payload']) =>
  typeof token === 'string' ? token : undefined;

type JoinRequest = {
  config?: { private?: boolean; broadcast?: { self?: boolean }; postgres_changes?: unknown[] };
};
