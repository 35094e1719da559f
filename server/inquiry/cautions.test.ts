/*
 * Checks the caution questions together with the record that is read from their answers: what each
 * choice rules out, that its English exists, how things told earlier are kept or withdrawn, and
 * that a pregnancy reaches the later questions. Questions and answers are matched by text, so the
 * tests take the texts from cautionQuestionsFor and do not write them out.
 */
import { unfitFor } from '@/hearing/unfit/unfitFor';
import { cautionQuestionsFor } from './cautions';
import { readRecord } from './inquiryRecord';
import { nextQuestions } from './nextQuestions';
import { QUESTION_BANK } from './questionBank';

test('whatever a customer chooses there rules something out, and is no sign of a constitution', () => {
  const questions = cautionQuestionsFor({ gender: '女' });
  for (const { text, options } of questions) {
    const [none, ...choices] = options;
    const isUntold = (a: string) =>
      readRecord({ answers: [{ q: text, a }] }).untold?.length === questions.length - 1;
    expect([isUntold(none), isUntold('（客户未作答）')]).toEqual([true, false]);
    expect(readRecord({ answers: [{ q: text, a: none }] })).toMatchObject({ health: '', answers: [] });
    // What is still untold once this question is answered with none. Measured against it, a
    // difference comes from the choice itself and not from the questions left open.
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
  // Each text is paired with its English so that a failure names the one that lacks it.
  for (const { text, hint, options, english } of cautionQuestionsFor({ gender: '女' }))
    for (const said of [text, hint, ...options])
      expect([said, english[said]]).toEqual([said, expect.any(String)]);
});

test('what was told before holds until it is taken back', () => {
  const profile = { gender: '女', told: ['已经怀孕', '血压高', '别的病或药', '老客'] };
  const [expecting, foods, illness] = cautionQuestionsFor(profile);
  expect(foods.options[0]).toBe('都没有');
  expect(illness.text).toBe('上次说血压高、别的病或药，还是这样吗？');
  const after = (...answers: [question: { text: string }, a: string][]) => {
    const { health, untold } = readRecord({
      profile,
      answers: answers.map(([{ text }, a]) => ({ q: text, a })),
    });
    return [health, untold];
  };
  expect(after()).toEqual(['已经怀孕；血压高', ['过敏和忌口', '病和用药']]);
  expect(after([expecting, '还是这样'], [foods, '都没有'])).toEqual(['已经怀孕；血压高', ['病和用药']]);
  expect(after([expecting, '还是这样'], [foods, '都没有'], [illness, '血糖高；还是这样'])).toEqual([
    '已经怀孕；血压高；血糖高',
    ['病和用药'],
  ]);
  // A single choice replaces what was known, so 正在哺乳 ends 已经怀孕. With several choices only what is
  // named as over goes, so 血压高 stays although nobody repeated it.
  expect(after([expecting, '正在哺乳'], [foods, '吃素'], [illness, '不是了：别的病或药；血糖高'])).toEqual([
    '正在哺乳；吃素；血压高；血糖高',
    [],
  ]);
  expect(
    after([expecting, '都没有'], [foods, '都没有'], [illness, '不是了：血压高；不是了：别的病或药']),
  ).toEqual(['', []]);
});

test('a pregnant woman is not asked about her period', () => {
  // With all but the cycle question covered, the count can only be that one question or none.
  const covered = QUESTION_BANK.map(({ id }) => id).filter((id) => id !== 'cycle');
  const askedNext = (told: string[]) => {
    const record = readRecord({ profile: { gender: '女', told } });
    return nextQuestions({ record, round: 2, covered, isCheck: false }).questions.length;
  };
  expect([askedNext([]), askedNext(['已经怀孕'])]).toEqual([1, 0]);
});
