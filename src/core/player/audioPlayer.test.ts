import { audioPlayer } from './audioPlayer';
import { draggedTo, dropped, firstPlace, unfolded } from './floatingPlace';

type Listener = (status: object) => void;
const mockPlayers: { url: string; log: string[]; playing: boolean; report: Listener }[] = [];
let mockRefusal: Error | undefined;

jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {
    if (mockRefusal) throw mockRefusal;
  },
  createAudioPlayer: (url: string) => {
    const player = { url, log: [] as string[], playing: false, report: (() => {}) as Listener };
    mockPlayers.push(player);
    return Object.assign(player, {
      play: () => void (player.log.push('play'), (player.playing = true)),
      pause: () => void (player.log.push('pause'), (player.playing = false)),
      seekTo: async (seconds: number) => void player.log.push(`seek ${seconds}`),
      setActiveForLockScreen: () => {},
      clearLockScreenControls: () => {},
      remove: () => player.log.push('remove'),
      addListener: (_: string, listener: Listener) => {
        player.report = listener;
        return { remove: () => (player.report = () => {}) };
      },
    });
  },
}));

const track = (id: number) => ({ id, url: `${id}.wav`, title: `第${id}首`, subtitle: '' });
const { play, playOrToggle, stopAndClear } = audioPlayer.getState();
const state = () => audioPlayer.getState();

beforeEach(async () => {
  mockRefusal = undefined;
  await stopAndClear();
  mockPlayers.length = 0;
});

test('a track plays, pauses, goes on, and begins anew near its end and after it', async () => {
  await playOrToggle(track(1));
  expect(state()).toMatchObject({ current: { id: 1 }, isPlaying: true, busy: false, duration: 0 });
  const [player] = mockPlayers;
  player.report({ currentTime: 29.6, duration: 30 });
  expect(state()).toMatchObject({ position: 29600, duration: 30000 });

  await play(track(1));
  expect(state()).toMatchObject({ isPlaying: true, position: 29600 });
  await playOrToggle({ ...track(1), url: 'other.wav' });
  expect(state().isPlaying).toBe(false);
  await playOrToggle(track(1));
  expect(player.log.slice(-2)).toEqual(['seek 0', 'play']);

  player.report({ currentTime: 30, duration: 30, didJustFinish: true });
  expect(state()).toMatchObject({ current: { id: 1 }, isPlaying: false, position: 0 });
  expect(mockPlayers).toHaveLength(1);
});

test('one track at a time is heard, whoever taps how often', async () => {
  await Promise.all([playOrToggle(track(1)), playOrToggle(track(2))]);
  expect(state().current?.id).toBe(1);
  await playOrToggle(track(2));
  expect(mockPlayers.map(({ url, playing }) => [url, playing])).toEqual([
    ['1.wav', false],
    ['2.wav', true],
  ]);
  const starting = playOrToggle(track(3));
  await stopAndClear();
  await starting;
  expect(state()).toMatchObject({ current: null, isPlaying: false, busy: false });
  expect(mockPlayers.some(({ playing }) => playing)).toBe(false);
});

test('a track that cannot be heard leaves the player empty', async () => {
  await playOrToggle(track(1));
  mockPlayers[0].report({ currentTime: 0, duration: 0, error: 'no such file' });
  expect(state().current).toBeNull();
  mockRefusal = new Error('the device is in a call');
  await playOrToggle(track(2));
  expect(state()).toMatchObject({ current: null, busy: false });
});

test('the floating card keeps to its room and folds where the finger lets go at an edge', () => {
  const room = { width: 390, height: 844, top: 8, bottom: 66 };
  expect(firstPlace(room)).toEqual({ x: 12, y: 608 });
  expect(draggedTo(room, { x: 500, y: 900 })).toEqual({ x: 294, y: 662 });
  expect(dropped(room, { x: 100, y: 300 }, 120)).toEqual({
    side: 'left',
    isFolded: false,
    at: { x: 12, y: 300 },
  });
  expect(dropped(room, { x: 290, y: 300 }, 346)).toEqual({
    side: 'right',
    isFolded: true,
    at: { x: 366, y: 300 },
  });
  expect(unfolded(room, 'right', 710)).toEqual({ x: 282, y: 662 });
});
