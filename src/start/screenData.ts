import { todayStr } from '@/almanac/calendarDays';
import { entryIn } from '@/almanac/entryIn';
import type { ScreenPath, Screens } from '@/core/navigation/screens';
import { ARCHIVE_FAMILY, ARCHIVE_OVERVIEW, memberRecordOf, SELF } from '@/core/profiles/lifeRecords';
import { prefetch, type ResourceSource } from '@/core/requests/resource';

type Sources = readonly ResourceSource<unknown>[];

type Reader = { userId: string; lang: string };

/** What the screens load that show most. */
const SHOWN: {
  readonly [P in ScreenPath]?: (params: Partial<Screens[P]>, reader: Reader) => Promise<Sources>;
} = {
  '/aroma': async () => {
    const aroma = await import('@/aroma/aromaApi');
    const { TODAYS_BLEND, TODAYS_PRODUCTS, AROMA_OILS, AROMA_BASE_OILS, AROMA_SCENES, AROMA_SYMPTOMS } =
      aroma;
    const own = [TODAYS_BLEND, TODAYS_PRODUCTS, aroma.AROMA_HEALTH, aroma.FORMULAS];
    return [...own, AROMA_OILS, AROMA_BASE_OILS, AROMA_SCENES, AROMA_SYMPTOMS];
  },
  '/cultivation': async ({ date = todayStr() }) => {
    const { CULTIVATION_SETTINGS, dayOn, monthOn } = await import('@/cultivation/cultivationResources');
    return [dayOn(date), monthOn(date.slice(0, 'yyyy-mm'.length)), CULTIVATION_SETTINGS];
  },
  '/current-state': async (_, { lang }) =>
    (await import('@/reckoning/current-state/currentStateApi')).stateOn(todayStr(), lang),
  '/evolution': async () => [(await import('@/temperament/evolution/evolutionProfile')).EVOLUTION],
  '/exercise': async () => {
    const { EXERCISE_SUMMARY, WORKOUTS } = await import('@/body/exercise/exerciseApi');
    return [EXERCISE_SUMMARY, WORKOUTS];
  },
  '/five-elements-temperament': async (asked) => [
    (await import('@/temperament/result/temperamentApi')).temperamentOf(asked),
  ],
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
  '/innate': async () => [(await import('@/reckoning/innate/innateChart')).INNATE_CHART],
  '/life-archive': async ({ memberId = SELF, subTab }) => {
    const own = [ARCHIVE_OVERVIEW, ARCHIVE_FAMILY, memberRecordOf(SELF)];
    if (memberId !== SELF) return [...own, memberRecordOf(memberId)];
    const { sectionAt, TAB_SECTIONS, THREE_TALENT } = await import('@/archive/sections/useSection');
    const section = entryIn(TAB_SECTIONS, subTab ?? '') ?? TAB_SECTIONS.astronomy;
    return [...own, sectionAt(section), sectionAt(THREE_TALENT)];
  },
  '/life-archive-constitution': async ({ source }) => {
    const { CURRENT_CONSTITUTION, INNATE_CONSTITUTION } =
      await import('@/temperament/constitution/constitutionApi');
    return [source === 'innate' ? INNATE_CONSTITUTION : CURRENT_CONSTITUTION];
  },
};

/** Asks for it while the screen itself is still on its way. What fails is that screen's to tell. */
export async function askForScreen<P extends ScreenPath>(
  path: P,
  params: Partial<Screens[P]>,
  reader: Reader,
): Promise<void> {
  const sources = await SHOWN[path]?.(params, reader).catch(() => []);
  sources?.forEach((source) => void prefetch(source, reader.userId));
}
