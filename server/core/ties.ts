import { ALERT_METRICS } from '@/core/vitals/alertWords';
import { COOLDOWN_MS } from '@/ring/alerts/alertRules';
import { SAMPLE_MEMBER } from '@/social/feed/sampleMembers';
import { recordsWith, SERVICE } from './records';

/**
 * SQL for the tables and for `openPeople`. `one`, `from` and the like are SQL of people's ids. Columns come with their table's
 * name: inside these expressions a bare one could be another's.
 */
const areRelatives = (one: string, other: string) =>
  `(${eitherWay(one, other, (host, guest) => `${recordsWith('family', 'userId', guest)} AND owner = ${host}`)}
  OR ((${areOfOneFamily(one, other)} OR ${wereOfOneFamily(one, other)}) AND NOT ${haveParted(one, other)}))`;

/** Both have joined the same person's family, as a mother and her son have by grandmother's code. */
const areOfOneFamily = (one: string, other: string) =>
  `EXISTS (SELECT owner ${recordsWith('family', 'userId', one)} INTERSECT SELECT owner ${recordsWith('family', 'userId', other)})`;

/** The kind under which each of a family has the others once whoever held it together has closed their account. */
export const LEFT_BEHIND = 'left-behind';

/** The family was that of somebody whose account is closed. */
const wereOfOneFamily = (one: string, other: string) =>
  eitherWay(
    one,
    other,
    (a, b) => `FROM records WHERE owner = ${a} AND kind = '${LEFT_BEHIND}' AND id = ${b}`,
  );

/** Of those who parted before that was noted, it is known by the alerts that ended on both sides. */
const haveParted = (one: string, other: string) =>
  `(${eitherWay(one, other, (a, b) => `FROM records WHERE owner = ${a} AND kind = 'parted' AND id = ${b}`)}
  OR (${hasEndedAlerts(one, other)} AND ${hasEndedAlerts(other, one)}))`;

const hasEndedAlerts = (to: string, from: string) =>
  answerTo(to, from, "body ->> 'answer' = 'no' AND body ->> 'isForRelative' IS NULL");

/** What somebody has answered to whoever would tell them of health alerts. */
const answerTo = (to: string, from: string, answer: string) =>
  `EXISTS (SELECT 1 FROM records WHERE owner = ${to} AND kind = 'alert-senders' AND id = ${from} AND ${answer})`;

/** A JSON list of everybody to whom somebody is a relative. */
export const relativesOf = (one: string) =>
  `(SELECT json_group_array(known.id) FROM (
    SELECT body ->> 'userId' AS id FROM records WHERE kind = 'family' AND body ->> 'userId' IS NOT NULL
      AND (owner = ${one} OR owner IN (SELECT owner ${recordsWith('family', 'userId', one)}))
    UNION SELECT owner ${recordsWith('family', 'userId', one)}
    UNION SELECT id FROM records WHERE owner = ${one} AND kind = '${LEFT_BEHIND}'
  ) AS known WHERE known.id <> ${one} AND ${areRelatives(one, 'known.id')})`;

/** By their birth, whatever form the phone has that they use. Where nobody knows it, whoever uses the child form is one. */
export const isChild = (one: string) =>
  `coalesce((SELECT is_young(body ->> 'birth_time') FROM records WHERE owner = ${one} AND kind = 'profile' AND id = ''),
    EXISTS (SELECT 1 FROM records
      WHERE owner = ${one} AND kind = 'preferences' AND id = '' AND body ->> 'appMode' = 'child'))`;

/** As births are written, so that the index finds those of this century without reading all others. */
const YOUNG_BIRTHS = ['公历 ', '农历 ', ''].map(
  (
    calendar,
  ) => `SELECT owner FROM records WHERE kind = 'profile' AND body ->> 'birth_time' >= '${calendar}201'
    AND body ->> 'birth_time' < '${calendar}21' AND is_young(body ->> 'birth_time')`,
);

/** Everybody who is a child, or uses the child form. */
export const CHILDREN = [
  `SELECT owner ${recordsWith('preferences', 'appMode', "'child'")}`,
  ...YOUNG_BIRTHS,
].join(' UNION ALL ');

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

/** Somebody wants no health alerts of this sender. What ended with an earlier tie is no answer to a relative. */
export const declinesAlertsOf = (to: string, from: string) =>
  answerTo(
    to,
    from,
    `body ->> 'answer' = 'no' AND (body ->> 'isForRelative' OR NOT ${areRelatives(from, to)})`,
  );

/**
 * Whether somebody is told when this sender's body gives cause for worry: the sender tells them, and they take it, relatives
 * unless they want none, and others once they have agreed to it. That holds also where they want to hear nothing else.
 */
export const takesAlertsOf = (to: string, from: string) =>
  `(EXISTS (SELECT 1 FROM records WHERE owner = ${from} AND kind = 'alert-recipients' AND id = ${to}
    AND body ->> 'isOver' IS NULL)
  AND CASE WHEN ${areRelatives(from, to)} THEN NOT ${declinesAlertsOf(to, from)}
    ELSE ${answerTo(to, from, "body ->> 'answer' = 'yes'")} END)`;

/** Whether one of them tells the other of health alerts, as both have wanted it. */
export const countOnEachOther = (one: string, other: string) =>
  `(${takesAlertsOf(one, other)} OR ${takesAlertsOf(other, one)})`;

/** A message that tells of a health alert. Older apps send its words alone, and nothing else that is `system`. */
export const IS_ALERT =
  "(alert_metric IS NOT NULL OR (coalesce(msg_type, '') = 'system' AND instr(content, char(10)) > 0))";

/** The app tells of one metric no more often, unless it gets worse. */
const ALERTS_APART_MS = Math.min(...Object.values(COOLDOWN_MS));

const METRICS = ALERT_METRICS.map(({ key }) => `'${key}'`);

/** What a body gave, and neither a test nor a flood: the only thing that reaches whoever wants to hear no more of its sender. */
export const IS_MEASURED_ANEW = `(alert_metric IN (${METRICS}) AND alert_value IS NOT NULL AND alert_is_test IS NOT TRUE
  AND NOT EXISTS (SELECT 1 FROM zoderer_messages AS earlier
    WHERE earlier.sender_id = zoderer_messages.sender_id AND earlier.receiver_id = zoderer_messages.receiver_id
      AND earlier.created_at BETWEEN zoderer_messages.created_at - ${ALERTS_APART_MS} AND zoderer_messages.created_at - 1
      AND earlier.alert_metric = zoderer_messages.alert_metric AND earlier.withheld IS NOT TRUE
      AND earlier.alert_level IS zoderer_messages.alert_level))`;

function eitherWay(one: string, other: string, rows: (one: string, other: string) => string): string {
  return `(EXISTS (SELECT 1 ${rows(one, other)}) OR EXISTS (SELECT 1 ${rows(other, one)}))`;
}
