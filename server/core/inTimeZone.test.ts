import { eventStream } from './eventStream';
import { inTimeZone } from './inTimeZone';

const zone = () => process.env.TZ;

test('each goes on by the clock of their own zone, side by side', async () => {
  const home = zone();
  const printing = Promise.withResolvers<void>();
  const first = inTimeZone('Asia/Tokyo', async () => {
    await printing.promise;
    return zone();
  });
  expect(zone()).toBe(home);
  expect(await inTimeZone('Europe/London', async () => zone())).toBe('Europe/London');
  printing.resolve();
  expect(await first).toBe('Asia/Tokyo');
  expect(inTimeZone('+09:00', zone)).toBe(home);
});

test('a stream keeps the zone of whoever asked for it to its end', async () => {
  const zones = async function* () {
    for (let event = 0; event < 3; event += 1) yield { zone: zone() };
  };
  const text = await inTimeZone('Asia/Tokyo', () => eventStream(zones())).text();
  expect(text.match(/Asia\/Tokyo/g)).toHaveLength(3);
});
