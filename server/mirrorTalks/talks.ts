import { refuse } from '../core/refuse';
import { answerCall, type Connection } from './connection';

/** Those that go on at this moment, by their id. */
const connections = new Map<string, Connection>();

export async function beginTalk(id: string, offer: string): Promise<string> {
  if (connections.has(id)) refuse(409, '这次对话已经接通');
  const connection = await answerCall(offer, { onEnd: () => connections.delete(id) });
  connections.set(id, connection);
  return connection.answer;
}

export const endTalk = (id: string) => connections.get(id)?.close();

/** An open line would keep the process alive. */
export const endAllTalks = () => [...connections.keys()].forEach(endTalk);
