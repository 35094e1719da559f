// Says why the assistant answers as it does: npm run why -- "膝盖疼" "那晚上呢" is a talk of two sentences.
import { spawnSync } from 'node:child_process';

import { alarmIn } from '@/hearing/danger/alarmIn';
import { loadOpinion } from '@/hearing/danger/opinion';

import { answerWithQuestion } from '../server/assistant/answerFor';
import { backgroundOf } from '../server/assistant/answers/urgentAnswer';
import { urgentBefore } from '../server/assistant/answers/urgentBefore';
import { calledByItself, guesses } from '../server/topics/findTopic';
import { withReasons } from '../server/core/reasons';
import { forgottenRecords } from '../server/core/records';
import { learnTexts } from './learnTexts';

const sentences = process.argv.slice(2);
if (!sentences.length)
  throw new Error('Name a sentence, and what is said next: npm run why -- "膝盖疼" "那晚上呢"');
// What was added a moment ago counts.
await learnTexts();
await loadOpinion();

const percent = (share: number) => `${Math.round(share * 100)} %`;

/** Where the first sentence of an answer is written, with the words of its row. */
function rowOf(answer: string): string | undefined {
  const [said] = answer.match(/[^。！？：；\n]{6,}/g) ?? [];
  if (!said) return undefined;
  const { stdout } = spawnSync(
    'git',
    ['grep', '-nF', '-B1', said, '--', 'server/*.ts', 'src/hearing', ':!*.test.ts'],
    {
      encoding: 'utf8',
    },
  );
  const [before, line = before] = stdout
    .split('\n')
    .map((one) => /^(.+?\.ts)[:-](\d+)[:-]\s*(.*)/.exec(one) ?? []);
  const [, file, at, text] = line;
  if (!file) return undefined;
  const [, , , above = ''] = before;
  return `${file}:${at}  ${(above.endsWith(':') ? above : text).slice(0, 60)}`;
}

const own = forgottenRecords();
const talk: { role: 'user' | 'assistant'; content: string }[] = [];
for (const [place, text] of sentences.entries()) {
  const earlier = sentences.slice(0, place).reverse();
  const { result, reasons } = await withReasons(() => answerWithQuestion({ own }, { text, earlier, talk }));
  const { question, answer } = result;
  const alarm = alarmIn(question.text, backgroundOf(question));
  const before = urgentBefore(question);
  const likely = guesses(question.text, question.person.group).slice(0, 3);
  const rows: readonly (readonly [string, string | undefined])[] = [
    ...reasons,
    ['written in', rowOf(answer.text)],
    [
      'sounds like',
      likely
        .map(({ label, share }) => `${label ? calledByItself(label) : 'no topic'} ${percent(share)}`)
        .join(', '),
    ],
    [
      'danger',
      alarm
        ? `${alarm.kind} ${percent(alarm.share)}, ${alarm.isSure ? 'for sure' : 'perhaps'}`
        : 'none heard',
    ],
    ['urgent before', before?.danger],
    ['known', question.person.health],
  ];
  console.log(`\n━━ ${text}\n${answer.text.split('\n\n')[0]}\n`);
  for (const [what, why] of rows)
    if (why) console.log(`${what.padEnd(16)}${why.replaceAll('\n', `\n${' '.repeat(16)}`)}`);
  talk.push({ role: 'user', content: text }, { role: 'assistant', content: answer.text });
}
process.exit();
