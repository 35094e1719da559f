import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

export type SportType = {
  /** Stays with every saved workout. */
  key: string;
  name: string;
  icon: IconName;
  /** The metabolic equivalent: how many times the energy of sitting still it takes. */
  met: number;
  /** In km/h. Where no position is known, the distance is told by it; 0 where there is none to tell. */
  speedKmh: number;
  /** It leads across open ground. */
  gps: boolean;
};

export type SportCategory = {
  key: string;
  name: string;
  icon: IconName;
  desc: string;
  sports: readonly SportType[];
};

const sport = (
  key: string,
  name: string,
  icon: IconName,
  [met, speedKmh = 0]: readonly [met: number, speedKmh?: number],
  gps = false,
): SportType => ({ key, name, icon, met, speedKmh, gps });

export const SPORT_CATEGORIES: readonly SportCategory[] = zh([
  {
    key: 'running',
    name: '跑步运动',
    icon: 'footsteps',
    desc: '跑步 / 健走 / 步行',
    sports: [
      sport('outdoor_run', '户外跑', 'footsteps', [9, 8.5], true),
      sport('outdoor_walk', '户外步行', 'walk', [3.5, 4.8], true),
      sport('brisk_walk', '健走', 'walk', [5, 6.4], true),
      sport('treadmill', '跑步机', 'footsteps', [8.5, 8]),
      sport('indoor_walk', '室内步行', 'walk', [3, 4]),
      sport('indoor_run', '室内跑步', 'footsteps', [8, 7.5]),
      sport('trail_run', '越野跑', 'trail-sign', [10.5, 7], true),
      sport('race_walk', '竞走', 'walk', [6.5, 8], true),
      sport('long_run', '长跑', 'footsteps', [10, 9], true),
    ],
  },
  {
    key: 'cycling',
    name: '骑行运动',
    icon: 'bicycle',
    desc: '户外骑行 / 动感单车',
    sports: [
      sport('outdoor_cycling', '户外骑行', 'bicycle', [7.5, 18], true),
      sport('indoor_cycling', '室内骑行', 'bicycle', [8.5, 20]),
      sport('mountain_bike', '山地骑行', 'bicycle', [9, 14], true),
    ],
  },
  {
    key: 'outdoor',
    name: '户外运动',
    icon: 'trail-sign',
    desc: '登山 / 徒步 / 攀岩',
    sports: [
      sport('hiking', '徒步', 'trail-sign', [6, 4.5], true),
      sport('mountaineering', '登山', 'triangle', [8, 2.5], true),
      sport('climbing', '攀岩', 'body', [8]),
      sport('cross_country', '越野穿越', 'map', [7, 4], true),
    ],
  },
  {
    key: 'indoor',
    name: '室内运动',
    icon: 'barbell',
    desc: '健身 / 瑜伽 / 普拉提',
    sports: [
      sport('fitness', '健身训练', 'barbell', [6]),
      sport('yoga', '瑜伽', 'body', [3]),
      sport('pilates', '普拉提', 'body', [3.8]),
      sport('elliptical', '椭圆机', 'sync', [5.5]),
      sport('rowing', '划船机', 'boat', [7]),
      sport('rope_skip', '跳绳', 'repeat', [10]),
    ],
  },
  {
    key: 'dance',
    name: '舞蹈运动',
    icon: 'musical-notes',
    desc: '舞蹈 / 健身操',
    sports: [
      sport('dance', '舞蹈', 'musical-notes', [6.5]),
      sport('square_dance', '广场舞', 'musical-notes', [4.5]),
      sport('aerobics', '健身操', 'body', [7]),
    ],
  },
  {
    key: 'combat',
    name: '搏击运动',
    icon: 'flash',
    desc: '拳击 / 武术 / 跆拳道',
    sports: [
      sport('boxing', '拳击', 'flash', [9]),
      sport('taekwondo', '跆拳道', 'flash', [8]),
      sport('martial_arts', '武术套路', 'flame', [6.5]),
      sport('taichi', '太极拳', 'leaf', [4]),
      sport('baduanjin', '八段锦', 'leaf', [3.5]),
    ],
  },
  {
    key: 'ball',
    name: '球类运动',
    icon: 'basketball',
    desc: '篮球 / 足球 / 羽毛球',
    sports: [
      sport('basketball', '篮球', 'basketball', [8]),
      sport('football', '足球', 'football', [9]),
      sport('badminton', '羽毛球', 'tennisball', [7]),
      sport('table_tennis', '乒乓球', 'tennisball', [4.5]),
      sport('tennis', '网球', 'tennisball', [7.5]),
      // Saved workouts carry this key: it stays as it is.
      sport('swim_ball', '排球', 'baseball', [6]),
    ],
  },
  {
    key: 'water',
    name: '水上运动',
    icon: 'boat',
    desc: '游泳 / 划船 / 冲浪',
    sports: [
      sport('swimming', '游泳', 'water', [8.5, 2.5]),
      sport('kayaking', '皮划艇', 'boat', [6, 6], true),
      sport('surfing', '冲浪', 'water', [5]),
    ],
  },
  {
    key: 'winter',
    name: '冰雪运动',
    icon: 'snow',
    desc: '滑雪 / 滑冰',
    sports: [sport('skiing', '滑雪', 'snow', [7, 20], true), sport('skating', '滑冰', 'snow', [7, 15])],
  },
]);

const SPORTS = SPORT_CATEGORIES.flatMap((category) =>
  category.sports.map((one) => ({ sport: one, category })),
);

/** A sport with its category; null for a key that the table does not have. */
export const findSport = (key?: string): { sport: SportType; category: SportCategory } | null =>
  SPORTS.find(({ sport }) => sport.key === key) ?? null;

/** Taken where nobody has been weighed. */
export const USUAL_WEIGHT_KG = 60;

/** In kilocalories, with one decimal. */
export function estimateCalories(met: number, weightKg: number, seconds: number): number {
  const weight = weightKg > 0 ? weightKg : USUAL_WEIGHT_KG;
  return Math.round(((met * weight * seconds) / 3600) * 10) / 10;
}
