import { dropFirstAlert, useAlertQueue } from '@/core/dialogs/alertQueue';

import { agreed } from './agreed';

const mockService: { answers: Record<string, unknown>; isThere: boolean } = { answers: {}, isThere: true };

jest.mock('@/core/config/variant', () => ({
  ...jest.requireActual('@/core/config/variant'),
  VARIANT: 'standard',
}));
jest.mock('@/core/dialogs/showAlert', () => ({
  showAlert: jest.requireActual('@/core/dialogs/alertQueue').queueAlert,
}));
jest.mock('@/core/requests/callServer', () => ({
  async callServer(_: string, { body }: { body?: object } = {}) {
    if (!mockService.isThere) throw new Error('offline');
    if (body) Object.assign(mockService.answers, body);
    return mockService.answers;
  },
}));

/** What comes of asking for the photos, with this answer where there is a question. */
async function outcome(answer?: '同意' | '不同意') {
  const result = agreed('photoUse').then(
    () => 'goes on',
    (error: Error) => error.name,
  );
  await new Promise((resolve) => setTimeout(resolve, 20));
  const [question] = useAlertQueue.getState().alerts;
  expect(!!question).toBe(!!answer);
  question?.buttons.find(({ text }) => text === answer)?.onPress?.();
  if (question) dropFirstAlert();
  return result;
}

test('it asks before the first of them, goes by the answer, and asks no more once it was yes', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  mockService.answers = { healthUse: true, photoUse: null };
  expect(await outcome('不同意')).toBe('DeclinedError');
  expect(mockService.answers).toEqual({ healthUse: true, photoUse: false });
  expect(await outcome('同意')).toBe('goes on');
  expect(await outcome()).toBe('goes on');
  mockService.isThere = false;
  expect(await outcome()).toBe('goes on');
  // Taken back on another device.
  Object.assign(mockService, { isThere: true, answers: { photoUse: false } });
  expect(await outcome('同意')).toBe('goes on');
});
