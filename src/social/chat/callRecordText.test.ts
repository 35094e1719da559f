import { callRecordText } from './callRecordText';

const call = { mode: 'audio', reason: 'timeout', durationMs: 0, errorMessage: null } as const;

test.each([
  [{}, '语音通话 · 未接听'],
  [{ mode: 'video', reason: 'remote_hangup', durationMs: 65_000 }, '视频通话 · 通话时长 1:05'],
  [{ reason: 'failed', errorMessage: 'E' }, '语音通话 · 通话中断（E）'],
] as const)('a call that ended so leaves its record: %j', (change, text) => {
  expect(callRecordText({ ...call, ...change }, (words) => words)).toBe(text);
});
