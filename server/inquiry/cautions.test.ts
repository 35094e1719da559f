import { unfitFor } from '@/hearing/unfit/unfitFor';
import { cautionQuestionsFor } from './cautions';
import { readRecord } from './inquiryRecord';

test('whatever a customer chooses there rules something out, and is no sign of a constitution', () => {
  const questions = cautionQuestionsFor({ gender: '女' });
  for (const { text, options } of questions) {
    const [none, ...choices] = options;
    const isUntold = (a: string) =>
      readRecord({ answers: [{ q: text, a }] }).untold?.length === questions.length - 1;
    expect([isUntold(none), isUntold('（客户未作答）')]).toEqual([true, false]);
    expect(readRecord({ answers: [{ q: text, a: none }] })).toMatchObject({ health: '', answers: [] });
    const others = readRecord({ answers: [{ q: text, a: none }] }).untold;
    for (const a of choices) {
      const { health, answers, untold } = readRecord({ answers: [{ q: text, a }] });
      expect(answers).toEqual([]);
      expect(unfitFor({ words: [health!], untold })).not.toEqual(unfitFor({ untold: others }));
    }
  }
  expect(cautionQuestionsFor({ gender: '男' })).toHaveLength(questions.length - 1);
});

test('whoever reads no Chinese finds the English of all that they are asked', () => {
  for (const { text, hint, options, english } of cautionQuestionsFor({ gender: '女' }))
    for (const said of [text, hint, ...options])
      expect([said, english[said]]).toEqual([said, expect.any(String)]);
});
