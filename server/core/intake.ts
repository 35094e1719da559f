import type { Call, Endpoint, Intake } from './area';
import type { SentFile } from './fileTypes';

type WithFile = Intake & Required<Pick<Intake, 'file'>>;

/** Declares what an endpoint takes. It is called once all of that is there and in order. */
export function taking(intake: WithFile, answer: (call: Call & { file: SentFile }) => unknown): Endpoint;
export function taking(intake: Intake, answer: (call: Call) => unknown): Endpoint;
export function taking(intake: Intake, answer: (call: Call & { file: SentFile }) => unknown): Endpoint {
  return Object.assign((call: Call) => answer(call as Call & { file: SentFile }), { intake });
}
