import type { Call, Endpoint } from './area';
import type { FileType, SentFile } from './fileTypes';

/** What an endpoint takes beyond the rule: JSON without a file, of anybody, none of its texts longer than an essay. */
export type Intake = {
  /** A form whose part "file" has to come. */
  file?: {
    part?: string;
    /** Without it every kind of file. */
    only?: readonly FileType['category'][];
    /** In place of what a file of its kind may have. */
    mostMb?: number;
  };
  /** Who may send a file: those who are signed in, or anybody at all instead of those whom we could know again. */
  from?: 'members' | 'anybody';
  /** Texts of any length, as long as the whole has no more than so many MB. */
  textMb?: number;
};

type WithFile = Intake & Required<Pick<Intake, 'file'>>;

/** Declares what an endpoint takes. It is called once all of that is there and in order. */
export function taking(intake: WithFile, answer: (call: Call & { file: SentFile }) => unknown): Endpoint;
export function taking(intake: Intake, answer: (call: Call) => unknown): Endpoint;
export function taking(intake: Intake, answer: (call: Call & { file: SentFile }) => unknown): Endpoint {
  return Object.assign((call: Call) => answer(call as Call & { file: SentFile }), { intake });
}
