import { refuse } from '../core/refuse';
import { answerCall, type Connection } from './connection';
import type { Part } from './mirror';

/** A mirror has one; a store has a few behind one address. */
const MOST_EACH = 10;

/** Those that go on at this moment, by their id. */
const connections = new Map<string, { caller: string; begun: Promise<Connection> }>();

type Talk = { id: string; caller: string; offer: string; part: Part };

export async function beginTalk({ id, caller, offer, part }: Talk): Promise<string> {
  if (connections.has(id)) refuse(409, '这次对话已经接通');
  const others = [...connections.values()].filter((one) => one.caller === caller);
  if (others.length >= MOST_EACH) refuse(429, '请求过于频繁，请稍后再试');
  const onEnd = () => connections.delete(id);
  const begun = answerCall({ offer, part, onEnd });
  connections.set(id, { caller, begun });
  begun.catch(onEnd);
  return (await begun).answer;
}

export const endTalk = (id: string) =>
  connections.get(id)?.begun.then(
    ({ close }) => close(),
    () => {},
  );

export const endAllTalks = async () => void (await Promise.all([...connections.keys()].map(endTalk)));
