import { todayStr } from '@/almanac/calendarDays';
import type { ScreenPath } from '@/core/navigation/screens';
import { prefetch, type ResourceSource } from '@/core/requests/resource';

type Sources = readonly ResourceSource<unknown>[];

/** What the screens load that show most. */
const SHOWN: Partial<Record<ScreenPath, () => Promise<Sources>>> = {
  '/aroma': async () => {
    const aroma = await import('@/aroma/aromaApi');
    const { TODAYS_BLEND, AROMA_OILS, AROMA_BASE_OILS, AROMA_SCENES, AROMA_SYMPTOMS } = aroma;
    return [TODAYS_BLEND, AROMA_OILS, AROMA_BASE_OILS, AROMA_SCENES, AROMA_SYMPTOMS, aroma.FORMULAS];
  },
  '/current-state': async () =>
    (await import('@/reckoning/current-state/currentStateApi')).stateOn(todayStr()),
  '/evolution': async () => [(await import('@/temperament/evolution/evolutionProfile')).EVOLUTION],
  '/exercise': async () => {
    const { EXERCISE_SUMMARY, WORKOUTS } = await import('@/body/exercise/exerciseApi');
    return [EXERCISE_SUMMARY, WORKOUTS];
  },
  '/fubao': async () => {
    const { POINTS_OVERVIEW, TASK_BOARD, POINTS_NEWS } = await import('@/points/pointsApi');
    return [POINTS_OVERVIEW, TASK_BOARD, POINTS_NEWS];
  },
  '/fubao-tasks': async () => [(await import('@/points/pointsApi')).TASK_BOARD],
  '/healing-music': async () => {
    const music = await import('@/music/musicApi');
    const { PRESCRIPTIONS, MUSIC_CATALOG, MY_TRACKS, TODAYS_PICK, RECOMMENDATIONS } = music;
    return [PRESCRIPTIONS, MUSIC_CATALOG, MY_TRACKS, TODAYS_PICK, RECOMMENDATIONS];
  },
};

/** Asks for it while the screen itself is still on its way. What fails is that screen's to tell. */
export async function askForScreen(path: ScreenPath, userId: string): Promise<void> {
  const sources = await SHOWN[path]?.().catch(() => []);
  sources?.forEach((source) => void prefetch(source, userId));
}
