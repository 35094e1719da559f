import { textOf } from '@/core/requests/replyFields';

/** What can go wrong with a conversation, so that it can be tried: `PUT /api/v1/viroza-rt/fault` on a service with REHEARSALS=1. */
const FAULTS = {
  'no-session': 'the service refuses',
  'slow-session': 'the service answers too late',
  'bad-answer': 'the service answers with something else than a description of the connection',
  'never-ready': 'the mirror takes no settings',
  'model-error': 'the mirror tells of an error and goes on',
  'breaks-off': 'the connection ends after the first words',
  'no-record': 'nobody takes the report',
};

export type Fault = keyof typeof FAULTS;

let current: Fault | undefined;

export const presentFault = () => current;
export const has = (fault: Fault) => fault === current;
export const isFault = (name: unknown): name is Fault => Object.hasOwn(FAULTS, textOf(name));
/** Every conversation has this one until there is another, or none. */
export const setFault = (fault: Fault | undefined) => void (current = fault);
