// Puts questions to the assistant, a line of the file each, and prints beside the written answer what the model says that
// MODEL_URL names: to choose one by. A line may begin with the language of its reader: "de-DE: Was hilft gegen Husten?"
//   MODEL_URL=http://127.0.0.1:11434/v1 MODEL=qwen3:8b npm run ask -- questions.txt
import { readFileSync } from 'node:fs';

import { loadOpinion } from '@/hearing/danger/opinion';

import { answerWithQuestion } from '../server/assistant/answerFor';
import { forgottenRecords } from '../server/core/records';
import { answerFreely, mayAnswerFreely } from '../server/model/answerFreely';

const [file] = process.argv.slice(2);
if (!file) throw new Error('Name a file of questions: npm run ask -- questions.txt');
await loadOpinion();

for (const line of readFileSync(file, 'utf8').split('\n').filter(Boolean)) {
  const [, lang = 'zh-CN', text] = /^(?:([a-z]{2}-[A-Z]{2}):\s*)?(.*)/.exec(line)!;
  const own = forgottenRecords();
  const { question, answer } = await answerWithQuestion({ own }, { text, lang });
  console.log(`\n━━ ${text}\n── written\n${answer.text}`);
  if (!mayAnswerFreely({ question, answer })) {
    console.log('── The model is not asked.');
    continue;
  }
  const begun = Date.now();
  let [said, firstAfter] = ['', 0];
  for await (const words of answerFreely({ own, question, answer, lang })) {
    firstAfter ||= Date.now() - begun;
    said += words;
  }
  console.log(
    said === answer.text ? '── The model gave no answer.' : `── model, after ${firstAfter} ms\n${said}`,
  );
}
process.exit();
