import { askQuestions, observeSlot, type InquiryRecord } from './inquiryApi';
import { VISION_SLOTS } from './visionSlots';

jest.mock('@/store/account/storeLogin', () => ({ currentSession: async () => ({ session: 's' }) }));

const record = { profile: {}, findings: [], answers: [] } as unknown as InquiryRecord;
const ask = () => askQuestions({ ...record, round: 1, covered: [] });
const answerWith = (status: number, text: string | Promise<string>) => {
  const response = { ok: status < 300, status, text: async () => text };
  global.fetch = jest.fn(async () => response as Response);
};

test.each([
  [401, '{"msg":"no"}', '门店登录已过期，请重新登录。'],
  [500, '<html>', '请求失败（500）'],
  [200, '{"code":3,"msg":"名额用完了"}', '名额用完了'],
  [200, '{"code":3,"msg":""}', '请求失败（200）'],
  [200, '{"code":0}', '服务端返回格式异常。'],
])('status %i with %s is told as "%s"', async (status, text, hint) => {
  answerWith(status, text);
  await expect(ask()).rejects.toThrow(hint);
});

test('a reply that stops in the middle ends with its time limit', async () => {
  const limit = new AbortController();
  jest.spyOn(AbortSignal, 'timeout').mockReturnValueOnce(limit.signal);
  answerWith(200, new Promise((_, reject) => limit.signal.addEventListener('abort', reject)));
  setTimeout(() => limit.abort());
  await expect(ask()).rejects.toThrow('这一步算得太久了，请稍后重试。');
});

test('a question without anything to tap is left out, and what is missing is empty', async () => {
  answerWith(
    200,
    '{"data":{"questions":[{"id":"a","text":"怕冷吗？"},{"text":"睡得好吗？","options":["好"]}]}}',
  );
  await expect(ask()).resolves.toEqual({
    questions: [{ id: '', text: '睡得好吗？', hint: '', options: ['好'] }],
    covered: [],
    confidence: 0,
  });
  await expect(
    observeSlot(VISION_SLOTS[0], { uri: 'data:image/jpeg;base64,/9j/', customerId: 'c1' }),
  ).resolves.toMatchObject({
    valid: false,
    slot: 'face-left',
    signs: [],
  });
});
