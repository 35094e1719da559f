import { presentCaller } from '../core/caller';
import { refuse } from '../core/refuse';
import { answerCall, type Connection } from './connection';

/** A mirror has one; a store has a few behind one address. */
const MOST_EACH = 10;

/** Those that go on at this moment, by their id. */
const connections = new Map<string, { caller: string; begun: Promise<Connection> }>();

export async function beginTalk(id: string, offer: string): Promise<string> {
  if (connections.has(id)) refuse(409, '这次对话已经接通');
  const caller = presentCaller();
  const others = [...connections.values()].filter((one) => one.caller === caller);
  if (others.length >= MOST_EACH) refuse(429, '请求过于频繁，请稍后再试');
  const onEnd = () => connections.delete(id);
  const begun = answerCall(offer, { onEnd });
  connections.set(id, { caller, begun });
  begun.catch(onEnd);
  return (await begun).answer;
}

export const endTalk = (id: string) =>
  void connections.get(id)?.begun.then(
    ({ close }) => close(),
    () => {},
  );

/** An open line would keep the process alive. */
export const endAllTalks = () => [...connections.keys()].forEach(endTalk);
