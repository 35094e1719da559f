import type { Draft } from '../../advice/gate';
import { because } from '../../core/reasons';
import { guesses, wordIn } from '../../topics/findTopic';
import { isSame, isSure, rowMeantByAny } from '../../topics/meaning/nearestRow';
import { nameOf } from '../../topics/topic';
import { sendsBy } from '../../urgency/soonSaid';
import { mayAnswer } from './mayAnswer';
import type { Next } from './next';
import { guessing } from './misheardAnswer';
import { isSaid } from './sayOnce';

/** So many matters that sound like a sentence are looked at. */
const NEAR = 8;
/** And so like what others say there must it be, and so much more than anywhere else: "多久能好" is asked of all. */
const SAID_THERE = 0.8;
const ELSEWHERE = 0.08;

/** "羊脂膏喂之前要擦掉不", in a talk on too little milk, has its answer beside it. */
export function onNearMatter({ question, text, topic, group, heard, matter }: Next): Draft | undefined {
  const isFit = mayAnswer(question);
  const near = [
    ...guesses(`${matter.asked.text}，${text}`, group).slice(0, NEAR),
    ...guesses(text, group)
      .slice(0, NEAR)
      .filter(({ label }) => wordIn(text, label.topic)),
  ];
  const topics = new Set(near.map(({ label }) => label.topic).filter((one) => one !== topic));
  const rows = [...topics]
    .flatMap((one) => {
      const row = rowMeantByAny(text, one, (row) => isFit(row) && !isSaid(row.text, heard));
      return row ? { row, topic: one } : [];
    })
    .sort((one, other) => other.row.likeness - one.row.likeness);
  const [best, other] = rows;
  if (!best || best.row.likeness < SAID_THERE || !isSure(best.row)) return undefined;
  if (other && best.row.likeness - other.row.likeness < ELSEWHERE) return undefined;
  because('row', () => `${best.row.surety.toFixed(1)} like ${best.row.like}, of ${nameOf(best.topic)}`);
  const said: Draft = { text: best.row.text, about: `${best.topic.words}，${text}`, isReply: true };
  const isPerhaps = !isSame(best.row) && !sendsBy(said.text, 'now');
  return isPerhaps ? { ...said, ...guessing(best.row.like!, said.text, question, matter) } : said;
}
