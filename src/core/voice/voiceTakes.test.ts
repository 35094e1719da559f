import { isMeaningfulTranscript, recordingFileOf, takeDown } from './transcription';
import { MicrophoneRefused, voiceTakesOf } from './voiceTakes';

let mockPermission = Promise.resolve({ granted: true });
jest.mock('expo-audio', () => ({
  getRecordingPermissionsAsync: () => mockPermission,
  requestRecordingPermissionsAsync: () => mockPermission,
  setAudioModeAsync: async () => {},
}));

let mockHeard: object;
jest.mock('@/core/requests/callServer', () => ({ uploadTo: async () => mockHeard }));

/** A microphone that is open from `prepare` on and whose opening takes a while. */
function slowRecorder() {
  const state = { isOpen: false, uri: 'file:///rec.m4a' };
  return Object.assign(state, {
    prepareToRecordAsync: () => new Promise<void>((resolve) => setTimeout(resolve, 30)),
    record: () => void (state.isOpen = true),
    stop: async () => void (state.isOpen = false),
  });
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

test('a short press leaves no microphone open, and the next one records', async () => {
  const recorder = slowRecorder();
  const takes = voiceTakesOf(recorder);
  const started = takes.start();
  await wait(5);
  expect(await takes.stop()).toEqual({ uri: 'file:///rec.m4a', secs: 0 });
  await started;
  expect(recorder.isOpen).toBe(false);

  await takes.start();
  expect(recorder.isOpen).toBe(true);
  await wait(60);
  expect((await takes.stop())?.secs).toBeGreaterThan(0.04);
  expect(recorder.isOpen).toBe(false);
});

test('nothing records when the finger has left before the permission is given', async () => {
  const recorder = slowRecorder();
  const takes = voiceTakesOf(recorder);
  let grant = (_: { granted: boolean }) => {};
  mockPermission = new Promise((resolve) => (grant = resolve));
  const started = takes.start();
  const stopped = takes.stop();
  grant({ granted: true });
  expect(await stopped).toBeNull();
  await started;
  expect(recorder.isOpen).toBe(false);

  mockPermission = Promise.resolve({ granted: false });
  await expect(takes.start()).rejects.toThrow(MicrophoneRefused);
  expect(await takes.stop()).toBeNull();
});

test('a noise is no message, and a recording travels under its own type', () => {
  const heard = ['', '  ', '【音乐】', '（笑声）', '[笑）', '(笑) 你好', '你好'];
  expect(heard.filter(isMeaningfulTranscript)).toEqual(['(笑) 你好', '你好']);
  expect(['a/rec.WAV', 'a/rec.flac', 'a/'].map(recordingFileOf)).toEqual([
    { name: 'rec.WAV', type: 'audio/wav' },
    { name: 'rec.flac', type: 'audio/m4a' },
    { name: 'voice.m4a', type: 'audio/m4a' },
  ]);
});

test('a length that the server did not measure is our own', async () => {
  const lengthOf = async (duration: number) => {
    mockHeard = { text: '睡不好', duration, audioKey: 'k', audioUrl: 'u' };
    return (await takeDown({ uri: 'a.m4a', secs: 3.4004 }))?.audioDuration;
  };
  expect([await lengthOf(0), await lengthOf(3300)]).toEqual([3400, 3300]);
});
