import { isMicrophoneTaken, takeSound, useIsInCall } from './audioMode';

const mockModes: Record<string, unknown>[] = [];
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async (mode: object) => void mockModes.push({ ...mode }),
}));

beforeEach(() => jest.useFakeTimers());

/** What is heard of a player: each time it begins and each time it falls silent. */
function playerIn(heard: string[], name: string) {
  return { play: () => heard.push(`${name} plays`), pause: () => heard.push(`${name} pauses`) };
}

test('music is silent while an answer is read and somebody speaks, and comes back in its own mode', async () => {
  const heard: string[] = [];
  const music = takeSound('music', playerIn(heard, 'music'));
  await music.ready;
  const speech = takeSound('speech', playerIn(heard, 'speech'));
  await speech.ready;
  const recording = takeSound('recording');
  await recording.ready;
  expect(mockModes.at(-1)).toMatchObject({ allowsRecording: true, shouldPlayInBackground: true });
  expect(isMicrophoneTaken()).toBe(true);

  speech.giveBack();
  recording.giveBack();
  expect(heard).toEqual(['music plays', 'music pauses', 'speech plays', 'speech pauses']);
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard.at(-1)).toBe('music plays');
  expect(mockModes.at(-1)).toMatchObject({ allowsRecording: false, shouldPlayInBackground: true });

  music.giveBack();
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockModes.at(-1)).toEqual({ allowsRecording: false, playsInSilentMode: true });
});

test('of two voices only the later one is heard, and one that was stopped while it waited never is', async () => {
  const heard: string[] = [];
  const first = takeSound('speech', playerIn(heard, 'first'));
  await first.ready;
  const second = takeSound('speech', playerIn(heard, 'second'));
  await second.ready;
  first.giveBack();
  second.giveBack();
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard).toEqual(['first plays', 'first pauses', 'second plays']);

  const call = takeSound('call');
  const third = takeSound('speech', playerIn(heard, 'third'));
  await third.ready;
  expect(useIsInCall.getState()).toBe(true);
  third.giveBack();
  call.hearAtEar(true);
  await jest.advanceTimersByTimeAsync(0);
  expect(mockModes.at(-1)).toMatchObject({ shouldRouteThroughEarpiece: true });
  call.giveBack();
  expect(useIsInCall.getState()).toBe(false);
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard).not.toContain('third plays');
});
