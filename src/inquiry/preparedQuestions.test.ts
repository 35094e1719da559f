import {
  buildFirstRoundPayload,
  ensureInquiryQuestions,
  inquiryQuestionKey,
  peekInquiryQuestions,
  resetInquiryPreprocess,
  takeInquiryQuestions,
} from './preparedQuestions';

const sent = (text: string) => Promise.resolve({ questions: [{ id: 'q', text }] });
const MINUTES = 60_000;

beforeEach(() => {
  resetInquiryPreprocess();
  jest.useFakeTimers({ now: 0 });
});
afterEach(() => jest.useRealTimers());

it('has the questions of one request written once, and keeps them for twenty minutes', async () => {
  const write = jest.fn(() => sent('睡得好吗？'));
  const both = [ensureInquiryQuestions('a', write), ensureInquiryQuestions('a', write)];
  expect(peekInquiryQuestions('a')).toBeUndefined();
  expect(await takeInquiryQuestions('a')).toMatchObject([{ text: '睡得好吗？' }]);
  expect(await both[0]).toBe(await both[1]);
  expect(write).toHaveBeenCalledTimes(1);

  jest.setSystemTime(20 * MINUTES);
  expect(await takeInquiryQuestions('a')).toHaveLength(1);
  jest.setSystemTime(20 * MINUTES + 1);
  expect(await takeInquiryQuestions('a')).toBeNull();
});

it('makes room without touching what is still being written', async () => {
  void ensureInquiryQuestions('running', () => new Promise(() => {}));
  for (let index = 0; index < 39; index += 1) await ensureInquiryQuestions(`${index}`, () => sent('好吗？'));
  void ensureInquiryQuestions('newest', () => new Promise(() => {}));

  const isThere = (key: string) => peekInquiryQuestions(key) !== undefined;
  const kept = Array.from({ length: 39 }, (_, index) => `${index}`).filter(isThere);
  expect(kept).toHaveLength(18);
  expect(kept[0]).toBe('21');
  const again = jest.fn();
  void ensureInquiryQuestions('running', again);
  expect(again).not.toHaveBeenCalled();
});

it('names a request by all that is in it', () => {
  const payload = buildFirstRoundPayload({ findings: ['舌淡'], contextSummary: '甲' });
  expect(inquiryQuestionKey(payload)).toMatch(/^inq1:[0-9a-f]{8}$/);
  expect(inquiryQuestionKey({ ...payload })).toBe(inquiryQuestionKey(payload));
  expect(inquiryQuestionKey({ ...payload, contextSummary: '乙' })).not.toBe(inquiryQuestionKey(payload));
});
