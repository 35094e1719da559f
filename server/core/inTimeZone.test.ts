import { inTimeZone, whileOthersGoOn } from './inTimeZone';

test('one zone waits for another, but not for what takes long there', async () => {
  const zone = async () => process.env.TZ;
  const printing = Promise.withResolvers<void>();
  const first = inTimeZone('Asia/Tokyo', async () => {
    await whileOthersGoOn(() => printing.promise);
    return zone();
  });
  expect(await inTimeZone('Europe/London', zone)).toBe('Europe/London');
  printing.resolve();
  expect(await first).toBe('Asia/Tokyo');
});
