/*
 * Fetches the archive that a ticket gives access to and turns the loosely typed reply into a
 * `VirozaProfile`. `virozaProfileOf` does the turning without any request, which lets the tests
 * feed it plain objects. It hands each granted part to a reader of its own, and these readers use
 * `pick` to collect fields of one kind under either spelling. A failed request is not caught here;
 * `useGrant` keeps the error in place of the archive.
 */
import {
  fieldsOf,
  momentOf,
  numberOf,
  recordsOf,
  textOf,
  textsOf,
  type Fields,
} from '@/core/requests/replyFields';
import { getDeviceCredential } from '@/store/account/storeDevices';
import { askStore } from '@/store/account/storeRequest';
import type { StoreSession } from '@/store/account/storeSession';
import type {
  ArchiveEntry,
  ArchiveInquiry,
  ArchiveType,
  ArchiveVitals,
  InnateProfile,
} from '@/store/customers/archive/phoneArchive';

/** What a customer let the store read of their archive. What they did not grant is null. */
export interface VirozaProfile {
  ticket: string;
  /** Names the customer to this store, at each grant alike; empty from a service that does not tell. */
  personId: string;
  scope: string[];
  source: string;
  /**
   * True only for a literal `true` in the reply; a missing flag, `1` or `'true'` counts as
   * unavailable.
   */
  available: boolean;
  note: string;
  /** Milliseconds. */
  expiresAt?: number;
  basicProfile: {
    nickname: string;
    realName: string;
    gender: string;
    birthTime: string;
    birthRegion: string;
    currentRegion: string;
    /**
     * With null, `grantedCustomer` keeps the height already on record. It tests with `??`, so a 0
     * would replace that height; the weight works alike.
     */
    height: number | null;
    weight: number | null;
  } | null;
  lifeArchive: {
    lifeIndex: number | null;
    level: string;
    constitutionKey: string;
    reportAt: string;
    history: ArchiveEntry[];
    historyNote: string;
  } | null;
  vitalRealtime: ArchiveVitals | null;
  inquiryReport: ArchiveInquiry | null;
  innate: InnateProfile | null;
}

/**
 * The credential has to be there before the archive can be asked for, and the request is given a
 * timeout of 12 seconds. If either step rejects, the customer is still filed, with the reason in
 * the identity note.
 */
export async function fetchVirozaProfile(ticket: string, session: StoreSession): Promise<VirozaProfile> {
  const credential = await getDeviceCredential(session);
  const reply = await askStore('/viroza-auth/profile', { credential, query: { ticket }, timeoutMs: 12_000 });
  return virozaProfileOf(reply, ticket);
}

/**
 * The ticket named in the reply wins, and the one that was asked with fills in when the reply has
 * none.
 */
export function virozaProfileOf(reply: Fields, ticket: string): VirozaProfile {
  // A moment that could not be read leaves the key out of the result altogether.
  const expiresAt = momentOf(reply.expires_at);
  return {
    ticket: textOf(reply.ticket) || ticket,
    scope: textsOf(reply.scope),
    available: reply.available === true,
    ...pick(textOf, reply, ['personId', 'source', 'note']),
    ...(expiresAt && { expiresAt }),
    basicProfile: granted(reply.basic_profile, basicProfileOf),
    lifeArchive: granted(reply.life_archive, lifeArchiveOf),
    vitalRealtime: granted(reply.vital_realtime, vitalsOf),
    inquiryReport: granted(reply.inquiry_report, inquiryOf),
    innate: granted(reply.innate, innateOf),
  };
}

/**
 * A falsy part counts as not granted. An empty object is truthy and still yields a part, so
 * callers can tell `null`, nothing granted, from a part with nothing in it.
 */
const granted = <T>(part: unknown, read: (fields: Fields) => T): T | null =>
  part ? read(fieldsOf(part)) : null;

/** Reads fields of one kind. The service writes some names in snake case and some as we do. */
function pick<K extends string, T>(read: (value: unknown) => T, fields: Fields, names: readonly K[]) {
  // For `realName` this tries `real_name` first and then `realName`. Only null or a missing field
  // moves on to the second name; an empty string under the first is taken as the answer.
  const entries = names.map((name) => [name, read(fields[snakeCaseOf(name)] ?? fields[name])]);
  return Object.fromEntries(entries) as Record<K, T>;
}

/**
 * Turns `birthTime` into `birth_time`. A name without capitals stays the same, so both lookups in
 * `pick` then hit one field.
 */
const snakeCaseOf = (name: string) => name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

const basicProfileOf = (fields: Fields) => ({
  ...pick(textOf, fields, ['nickname', 'realName', 'gender', 'birthTime', 'birthRegion', 'currentRegion']),
  ...pick(numberOf, fields, ['height', 'weight']),
});

/**
 * History entries are read first and filtered afterwards, so the test sees `at` as text. Those
 * without it are dropped.
 */
const lifeArchiveOf = (fields: Fields) => ({
  ...pick(textOf, fields, ['level', 'constitutionKey', 'reportAt', 'historyNote']),
  ...pick(numberOf, fields, ['lifeIndex']),
  history: recordsOf(fields.history)
    .map(entryOf)
    .filter(({ at }) => at),
});

const entryOf = (fields: Fields): ArchiveEntry => ({
  ...pick(textOf, fields, ['at', 'level', 'syndromeMain', 'syndromeMinor', 'constitutionKey', 'advice']),
  ...pick(numberOf, fields, ['lifeIndex']),
});

const vitalsOf = (fields: Fields): ArchiveVitals => ({
  available: fields.available === true,
  ...pick(textOf, fields, ['at', 'deviceName', 'dataSource', 'note']),
  ...pick(numberOf, fields, [
    'durationSec',
    'heartRate',
    'hrv',
    'bloodOxygen',
    'temperature',
    'stress',
    'anxiety',
    'depression',
  ]),
});

/**
 * `yinYang` goes through `pick` just to be found under either spelling; `yinYangOf` then reads
 * what is inside. The three ratings are nested objects too, which is why they are picked with
 * `ratingOf` and not `numberOf`.
 */
const inquiryOf = (fields: Fields): ArchiveInquiry => ({
  available: fields.available === true,
  ...pick(textOf, fields, [
    'id',
    'at',
    'level',
    'syndromeMain',
    'syndromeMinor',
    'constitutionKey',
    'chief',
    'advice',
    'note',
  ]),
  ...pick(numberOf, fields, ['lifeIndex']),
  ...pick(textsOf, fields, ['suggestions', 'avoid']),
  ...pick(ratingOf, fields, ['jing', 'qi', 'shen']),
  yinYang: yinYangOf(pick(fieldsOf, fields, ['yinYang']).yinYang),
});

/**
 * Gets the raw value from `pick`, so it has to make fields of it before it can read any.
 */
const ratingOf = (value: unknown) => {
  const fields = fieldsOf(value);
  return { ...pick(numberOf, fields, ['score']), ...pick(textOf, fields, ['note']) };
};

const yinYangOf = (fields: Fields) => ({
  ...pick(numberOf, fields, ['yin', 'yang']),
  ...pick(textOf, fields, ['state', 'advice']),
});

/**
 * Gaps are treated by kind: a pillar without `ganZhi` or an energy without `element` is dropped,
 * an energy without a value stays as 0, and a missing `strength` becomes `中和`. Keep the filters
 * after the maps, since they test the text already read.
 */
const innateOf = (fields: Fields): InnateProfile => ({
  available: fields.available === true,
  ...pick(textOf, fields, [
    'birthTimeUsed',
    'dayMaster',
    'dayElement',
    'dayYinYang',
    'dominant',
    'weakest',
    'note',
  ]),
  ...pick(textsOf, fields, ['xiYong', 'ji', 'impact', 'advice']),
  ...pick(typeOf, fields, ['innate', 'current']),
  strength: textOf(fields.strength) || '中和',
  pillars: recordsOf(fields.pillars)
    .map((pillar) => pick(textOf, pillar, ['label', 'ganZhi', 'shishen']))
    .filter(({ ganZhi }) => ganZhi),
  energy: recordsOf(fields.energy)
    .map(({ element, value }) => ({ element: textOf(element), value: numberOf(value) ?? 0 }))
    .filter(({ element }) => element),
  comparison: pick(textOf, fieldsOf(fields.comparison), ['relation', 'text']),
});

/**
 * The key decides whether there is a type at all: without one the result is null, even if a name
 * or other texts were sent.
 */
function typeOf(value: unknown): ArchiveType | null {
  const type = pick(textOf, fieldsOf(value), [
    'key',
    'name',
    'fullName',
    'element',
    'trait',
    'tendency',
    'nourish',
  ]);
  return type.key ? type : null;
}
