import { SAMPLE_MEMBER } from '@/social/feed/sampleMembers';
import { recordsWith, SERVICE } from '../core/records';

/**
 * SQL for the tables and for `openPeople`. `one`, `from` and the like are SQL of people's ids. Columns come with their table's
 * name: inside these expressions a bare one could be another's.
 */
export const areRelatives = (one: string, other: string) =>
  eitherWay(one, other, (host, guest) => `${recordsWith('family', 'userId', guest)} AND owner = ${host}`);

export const isChild = (one: string) =>
  `EXISTS (SELECT 1 FROM records
    WHERE owner = ${one} AND kind = 'preferences' AND id = '' AND body ->> 'appMode' = 'child')`;

/** Everybody who uses the child form. */
export const CHILDREN = `SELECT owner ${recordsWith('preferences', 'appMode', "'child'")}`;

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

/** Only relatives see a child. */
export const isOpenTo = (reader: string, person: string) =>
  `(NOT ${isChild(person)} OR ${person} IS ${reader} OR ${areRelatives(reader, person)})`;

/** Whether pages and lists show a reader what somebody does, and that they are there. */
export const isSeenBy = (reader: string, person: string) =>
  `(NOT ${hasSilenced(reader, person)} AND ${isOpenTo(reader, person)})`;

/**
 * Whether somebody is told at once when this sender's body gives cause for worry: relatives always, and others once they
 * have agreed to it.
 */
export const takesAlertsOf = (to: string, from: string) =>
  `CASE ${tieSql(from, to)} WHEN 'relative' THEN TRUE WHEN 'barred' THEN FALSE ELSE EXISTS (SELECT 1 FROM records
    WHERE owner = ${to} AND kind = 'alert-senders' AND id = ${from} AND body ->> 'answer' = 'yes') END`;

function eitherWay(one: string, other: string, rows: (one: string, other: string) => string): string {
  return `(EXISTS (SELECT 1 ${rows(one, other)}) OR EXISTS (SELECT 1 ${rows(other, one)}))`;
}
