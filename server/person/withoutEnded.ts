import { allMatches } from '@/i18n/allMatches';
import { rowOfKin } from './kin';
import { isExpecting } from '@/hearing/expecting/isExpecting';

const LONG_AGO = '早|早已|很久|[去前]年|今年年?初|[\\d一二两三四五六七八九十几多好]+(?:年|个月)(?:以?前)?';
const BESIDE = '已经|现在|后来|都|全|也|就';
const NAME = '([^，。；！？\\s我你他她让把能要可想该刚昨今天周不没停]{2,12}?)';

/** "我早就不吃华法林了", "我去年停了华法林", "华法林早停了". */
function stopsBy(when: string) {
  const takesNone = `不(?:再|用|需要)*(?:吃|服用?|用|打)${NAME}了|(?:不再|没有?[再在])(?:吃|服用?|用|打)${NAME}了?`;
  const stops = `停[掉用服]?了${NAME}`;
  const isStopped = `${NAME}${when}(?:停[药掉用]?|不[吃服用])了`;
  return new RegExp(
    `^${rowOfKin('其实 对了 我 本人 他 她 的')}(?:${when}(?:${takesNone}|${stops})|${isStopped})[，,。；;！!\\s]*$`,
  );
}
const STOPPED_LONG_AGO = stopsBy(`(?:${BESIDE})*(?:${LONG_AGO})(?:${LONG_AGO}|${BESIDE})*`);
const STOPPED = stopsBy(`(?:${LONG_AGO}|${BESIDE})*`);

const CLAUSE = /[^，,。；;！!？?\n]+[，,。；;！!？?\n]*/g;
const TAKES = /吃|服|用|打/;
const CANNOT = /过敏|不能|忌/;

const MAY_END_PREGNANCY = /流产|小产|引产|生[了完下](?![^，。]{0,4}[病气疮疹炎火虫锈根])|产后|月子/;
/** "我上周生了" */
export const endsPregnancy = (clause: string) =>
  MAY_END_PREGNANCY.test(clause) && !isExpecting(clause, '怀孕');
const tellsOfPregnancy = (clause: string) => /[孕胎怀]/.test(clause) && isExpecting(clause);

type Said = {
  text: string;
  /** Whose medicines it tells of, where several people are spoken of. */
  whose?: string;
  /** It was said some weeks ago: the body is rid by now of what had just been stopped then. */
  isOld?: boolean;
};

/** What people say of their health, the latest first, without the medicines and the pregnancy that later words end. */
export function withoutEnded<One extends Said>(said: readonly One[]): One[] {
  const stopped: { name: string; whose?: string }[] = [];
  const delivered: (string | undefined)[] = [];
  const holds = (clause: string, { whose, isOld }: Said) => {
    const name = (isOld ? STOPPED : STOPPED_LONG_AGO).exec(clause)?.slice(1).find(Boolean);
    if (name) stopped.push({ name, whose });
    if (endsPregnancy(clause)) delivered.push(whose);
    const isTaken = TAKES.test(clause) && !CANNOT.test(clause);
    return (
      !name &&
      !(isTaken && stopped.some((one) => one.whose === whose && clause.includes(one.name))) &&
      !(delivered.includes(whose) && tellsOfPregnancy(clause))
    );
  };
  return said.map((one) => {
    const clauses = allMatches(one.text, CLAUSE).map(([clause]) => clause);
    const left = clauses
      .reverse()
      .filter((clause) => holds(clause, one))
      .reverse();
    return left.length === clauses.length ? one : { ...one, text: left.join('') };
  });
}
