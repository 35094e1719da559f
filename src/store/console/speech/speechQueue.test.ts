import { createSpeechQueue } from './speechQueue';

/** Clips that last until the test ends them. */
function openStage() {
  const heard: string[] = [];
  const ends: (() => void)[] = [];
  const synthesize = jest.fn(async (text: string) => `${text}.wav`);
  const play = jest.fn(
    (url: string, signal: AbortSignal) =>
      new Promise<void>((resolve) => {
        heard.push(url);
        ends.push(resolve);
        signal.addEventListener('abort', () => resolve());
      }),
  );
  return { heard, synthesize, play, endClip: () => ends.pop()?.() };
}

const turn = () => new Promise((resolve) => setTimeout(resolve));

test('lines are spoken one after the other, and a repeated one is synthesised once', async () => {
  const stage = openStage();
  const { speak } = createSpeechQueue(stage);
  const said = Promise.all([speak('一'), speak('二'), speak(' 一 ')]);
  for (const heard of [['一.wav'], ['一.wav', '二.wav'], ['一.wav', '二.wav', '一.wav']]) {
    await turn();
    expect(stage.heard).toEqual(heard);
    stage.endClip();
  }
  await said;
  expect(stage.synthesize).toHaveBeenCalledTimes(2);
});

test('a stop ends the clip, frees everyone who waits, and the next line has the stage to itself', async () => {
  const stage = openStage();
  const { speak, stop } = createSpeechQueue(stage);
  const said = Promise.all([speak('一'), speak('二')]);
  await turn();
  stop();
  await said;
  void speak('三');
  await turn();
  expect(stage.heard).toEqual(['一.wav', '三.wav']);
});

test.each([
  ['refuses', () => Promise.reject(new Error('没有登录'))],
  ['does not answer', () => new Promise<string>(() => {})],
])('a voice that %s does not hold up the next line', async (_, synthesize) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const stage = openStage();
  stage.synthesize.mockImplementationOnce(synthesize);
  const { speak } = createSpeechQueue(stage);
  void speak('一');
  void speak('二');
  await jest.advanceTimersByTimeAsync(6000);
  expect(stage.heard).toEqual(['二.wav']);
  jest.useRealTimers();
});
