import { ownThread } from './ownThread';

test('a thread that breaks down leaves nobody waiting, and the next call finds a new one', async () => {
  type Functions = { cwd: () => string; exit: () => void };
  const thread = ownThread<Functions>('node:process');
  expect(await thread.ask('cwd')).toBe(process.cwd());
  await expect(thread.ask('exit')).rejects.toThrow('has ended');
  expect(await thread.ask('cwd')).toBe(process.cwd());
});
