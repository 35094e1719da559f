import type { UserPrefs } from '@/core/preferences/userPrefs';
import type { OwnRecords } from '../../core/records';
import type { Draft } from '../../advice/gate';
import type { Person } from '../../person/person';
import type { TakenBack } from './takenBack';

/** What the scanner has recognised. */
export type Scanned = {
  /** In a sentence. */
  shown: string;
  /** What somebody would ask of it themselves; empty where nothing could be recognised. */
  asked: string;
};

export type Asked = {
  text: string;
  /** What of it are the user's own words, where the app has written the rest. */
  said?: string;
  /** Where the question is about that. */
  scanned?: Scanned;
  person: Person;
  /** They say that the last answer had misheard them; `text` is then what they meant, as far as they name it. */
  takenBack?: TakenBack;
  /** What the assistant had offered to choose from just before. */
  offered?: readonly string[];
};

export type Question = Asked & {
  /** Who asks, also where it is about somebody else. */
  asker?: Person;
  /** What the user has asked before, the latest first. */
  earlier: readonly Asked[];
  /** What the assistant has said before in this talk. */
  heard?: readonly string[];
  now: Date;
  photo?: {
    /** The part of the body that it was taken of, where the app said so. */ part?: string;
    isHuman: boolean;
  };
  file?: { name: string; text: string };
  prefs: UserPrefs;
  /** They only hear the answer. */
  isCall?: boolean;
  /** They speak from a car. */
  isInCar?: boolean;
  /** Their latest checkup as it is read out; undefined where there is none. */
  latestReport?: () => string | undefined;
  /** What the asker's own archive, calendar and reminders hold. */
  own?: OwnRecords;
};

/** Undefined when the question is not for this one. What it would say to anybody, the gate fits to who asks. */
export type Answerer = (question: Question) => Draft | undefined | Promise<Draft | undefined>;
