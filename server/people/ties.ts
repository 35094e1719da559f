import { SAMPLE_MEMBER } from '@/social/feed/sampleMembers';
import { recordsWith, SERVICE } from '../core/records';

/**
 * What two people are to one another, seen from the one who wants to reach the other:
 * - `relative`: one of them has joined the other's family;
 * - `friend`: they follow each other;
 * - `partner`: a heart partner, or somebody met on the heart square where both agreed to talk;
 * - `answered`: the other has written to them;
 * - `stranger`: nothing of all this;
 * - `barred`: one of them is a child, and they are no relatives.
 */
export type Tie = 'relative' | 'friend' | 'partner' | 'answered' | 'stranger' | 'barred';

/** Whose calls ring and whose messages arrive, however many and of whatever kind. A stranger has one text. */
export const KNOWN: readonly Tie[] = ['relative', 'friend', 'partner', 'answered'];

/**
 * SQL for the tables and for `openPeople`. `one`, `from` and the like are SQL of people's ids. Columns come with their table's
 * name: inside these expressions a bare one could be another's.
 */
export const areRelatives = (one: string, other: string) =>
  eitherWay(one, other, (host, guest) => `${recordsWith('family', 'userId', guest)} AND owner = ${host}`);

export const isChild = (one: string) =>
  `EXISTS (SELECT 1 FROM records
    WHERE owner = ${one} AND kind = 'preferences' AND id = '' AND body ->> 'appMode' = 'child')`;

/** Whether somebody has said that nothing of this sender shall reach them. */
export const hasSilenced = (one: string, sender: string) =>
  `EXISTS (SELECT 1 FROM records WHERE owner = ${one} AND kind = 'silenced' AND id = ${sender})`;

const follows = (one: string, other: string) =>
  `EXISTS (SELECT 1 FROM zoderer_follows WHERE follower_id = ${one} AND followee_id = ${other})`;

const arePartners = (one: string, other: string) =>
  `(${eitherWay(one, other, (a, b) => `${recordsWith('heart-bonds', 'from', a)} AND owner = '${SERVICE}' AND body ->> 'to' = ${b}`)}
  OR ${eitherWay(
    one,
    other,
    (a, b) => `${recordsWith('heart-matches', '$.users[0]', a)} AND owner = '${SERVICE}'
      AND body ->> '$.users[1]' = ${b} AND json_array_length(body, '$.accepted') = 2`,
  )})`;

/** What the app sends in somebody's name is no answer. Sample members answer on the device alone. */
const hasWrittenTo = (one: string, other: string) =>
  `(${one} GLOB '${SAMPLE_MEMBER}*' OR EXISTS (SELECT 1 FROM zoderer_messages AS said
    WHERE said.sender_id = ${one} AND said.receiver_id = ${other} AND coalesce(said.msg_type, 'text') NOT IN ('system', 'call')))`;

export const tieSql = (from: string, to: string) =>
  `CASE
    WHEN ${areRelatives(from, to)} THEN 'relative'
    WHEN ${isChild(from)} OR ${isChild(to)} THEN 'barred'
    WHEN ${follows(from, to)} AND ${follows(to, from)} THEN 'friend'
    WHEN ${arePartners(from, to)} THEN 'partner'
    WHEN ${hasWrittenTo(to, from)} THEN 'answered'
    ELSE 'stranger'
  END`;

export const isKnownTo = (to: string, from: string) =>
  `${tieSql(from, to)} IN (${KNOWN.map((tie) => `'${tie}'`)})`;

function eitherWay(one: string, other: string, rows: (one: string, other: string) => string): string {
  return `(EXISTS (SELECT 1 ${rows(one, other)}) OR EXISTS (SELECT 1 ${rows(other, one)}))`;
}
