import { countAttempts } from '../accounts/attempts';
import type { Identify } from '../core/identity';
import { openCallDoor } from '../people/callDoor';
import type { People, Way } from '../core/people';

export type Channel = { topic: string; isPrivate: boolean };

export type Broadcast = { event: string; payload: unknown };

export type Listener = Channel & { token: string | undefined; hear(message: Broadcast): void };

/** In ten seconds. While a call is set up, dozens go to and fro. */
const MOST_SENT = 100;
/** Of one user, on all their devices. */
const MOST_HEARD = 20;

/** Its message is for whoever asked. */
export class Refusal extends Error {}

export type Channels = ReturnType<typeof openChannels>;

/** Nothing is kept: who does not listen at that moment misses the message. */
export function openChannels({ identify, people }: { identify: Identify; people: People }) {
  const listeners = new Map<Listener, string>();
  const door = openCallDoor(people);
  const sent = countAttempts({ most: MOST_SENT, forgetAfterMs: 10_000 });

  /** Asked again at each message, so that nobody hears on after signing out. */
  function hearerOf({ topic, isPrivate, token }: Listener): string | undefined {
    const userId = identify(token)?.userId;
    return isPrivate && userId !== topic ? undefined : userId;
  }

  /** Private channels carry the calls between two users. */
  function letIn(way: Way, { event, payload }: Broadcast): Broadcast | undefined {
    if (!door.mayTalk(way)) throw new Refusal('These two do not know each other');
    const heard = door.heardOf(way, payload);
    return heard ? { event, payload: heard } : undefined;
  }

  return {
    join(listener: Listener) {
      const hearer = hearerOf(listener);
      if (!hearer)
        throw new Refusal('Signed-in users hear channels, a private one the user whose id it bears');
      const own = listeners.values().filter((one) => one === hearer);
      if (own.toArray().length >= MOST_HEARD) throw new Refusal('This user hears too many channels');
      listeners.set(listener, hearer);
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
      if (!sender) throw new Refusal('Channels take messages of signed-in users');
      if (!sent.take(sender)) throw new Refusal('These are too many messages at once');
      const { fromUserId = sender } = Object(message.payload);
      if (fromUserId !== sender) throw new Refusal('The message names another sender');
      const heard = isPrivate ? letIn({ from: sender, to: topic }, message) : message;
      if (!heard) return;
      for (const listener of listeners.keys()) {
        const isMeant = listener.topic === topic && listener.isPrivate === isPrivate && listener !== skip;
        if (isMeant && hearerOf(listener)) listener.hear(heard);
      }
    },
  };
}
