import type { Identify } from '../accounts/identity';
import { openCallDoor } from '../people/callDoor';
import type { People, Way } from '../people/people';

export type Channel = { topic: string; isPrivate: boolean };

export type Broadcast = { event: string; payload: unknown };

export type Listener = Channel & { token: string | undefined; hear(message: Broadcast): void };

/** Its message is for whoever asked. */
export class Refusal extends Error {}

export type Channels = ReturnType<typeof openChannels>;

/** Nothing is kept: who does not listen at that moment misses the message. */
export function openChannels({ identify, people }: { identify: Identify; people: People }) {
  const listeners = new Set<Listener>();
  const door = openCallDoor(people);

  // Asked again at each message, so that nobody hears on after signing out.
  const mayHear = ({ topic, isPrivate, token }: Listener) => !isPrivate || identify(token)?.userId === topic;

  /** Private channels carry the calls between two users. */
  function letIn(way: Way, { event, payload }: Broadcast): Broadcast | undefined {
    if (!door.mayTalk(way, payload)) throw new Refusal('These two do not know each other');
    const heard = door.heardOf(way, payload);
    return heard ? { event, payload: heard } : undefined;
  }

  return {
    join(listener: Listener) {
      if (!mayHear(listener)) throw new Refusal('A private channel is heard by the user whose id it bears');
      listeners.add(listener);
    },

    leave(listener: Listener) {
      listeners.delete(listener);
    },

    /** `skip` is the sender's own ear where it does not want to hear itself. */
    broadcast(
      { topic, isPrivate }: Channel,
      message: Broadcast,
      { token, skip }: { token: string | undefined; skip?: Listener },
    ) {
      const sender = identify(token)?.userId;
      if (isPrivate && !sender) throw new Refusal('Private channels take messages of signed-in users');
      const { fromUserId = sender } = Object(message.payload);
      if (fromUserId !== sender) throw new Refusal('The message names another sender');
      const heard = isPrivate ? letIn({ from: sender!, to: topic }, message) : message;
      if (!heard) return;
      for (const listener of listeners) {
        const isMeant = listener.topic === topic && listener.isPrivate === isPrivate && listener !== skip;
        if (isMeant && mayHear(listener)) listener.hear(heard);
      }
    },
  };
}
