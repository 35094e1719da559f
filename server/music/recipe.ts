import { isElement, type FiveElement } from '@/almanac/fiveElements';
import { textOf } from '@/core/requests/replyFields';
import { CLASSICS } from './classics';
import { instrumentNamed, styleNamed, TUNINGS, type InstrumentKey, type StyleKey } from './options';
import { SCENES, sceneKeyOf } from './scenes';
import { TONES } from './tones';

/** All that makes a track what it is. */
export type Recipe = {
  scene: string;
  instrument: InstrumentKey;
  style: StyleKey;
  /** The element whose note the tune rests on. */
  tone: FiveElement;
  secondary?: FiveElement;
  /** The a' in hertz. */
  tuning: number;
  tempoScale: number;
  /** The key of the famous piece in whose spirit it is made. */
  classic?: string;
  /** Such as 20261223: another day has another tune. Famous pieces and those of former days may have none. */
  day?: string;
  seconds: number;
};

const LENGTHS = [30, 60, 120];
const [SLOWEST, FASTEST] = [0.5, 1.5];

type Wish = Partial<Record<keyof Recipe | 'tune', unknown>>;

/** What can be played of a wish; what it leaves out or gets wrong is as usual. */
export function recipeFor(wish: Wish): Recipe {
  const scene = sceneKeyOf(textOf(wish.scene));
  const ofTune = Object.keys(TONES).find((element) => TONES[element as FiveElement].tune.key === wish.tune);
  const tone = [ofTune, wish.tone].find(isElement) ?? SCENES[scene].element;
  const scale = Number(wish.tempoScale) || 1;
  const classic = textOf(wish.classic);
  return {
    scene,
    instrument: instrumentNamed(textOf(wish.instrument)),
    style: styleNamed(textOf(wish.style)),
    tone,
    ...(isElement(wish.secondary) && wish.secondary !== tone && { secondary: wish.secondary }),
    tuning: TUNINGS.find(({ hz }) => hz === Number(wish.tuning))?.hz ?? TUNINGS[0].hz,
    tempoScale: Math.min(Math.max(scale, SLOWEST), FASTEST),
    ...(Object.hasOwn(CLASSICS, classic) && { classic }),
    ...(/^\d{8}$/.test(textOf(wish.day)) && { day: textOf(wish.day) }),
    seconds: LENGTHS.find((length) => length === Number(wish.seconds)) ?? 60,
  };
}

/** The recipe is the file's name: nothing has to be kept for a track to be heard again. */
export function fileOf(recipe: Recipe): string {
  const { scene, instrument, style, tone, secondary, tempoScale, classic, day, tuning, seconds } = recipe;
  const made = [
    scene,
    instrument,
    style,
    keyOf(tone),
    keyOf(secondary),
    Math.round(tempoScale * 100),
    classic,
    day,
  ];
  return `${made.join('_')}-${tuning}-${seconds}.wav`;
}

/** Undefined for the name of no track. Those made before there were instruments to choose name their scene alone. */
export function recipeOf(file: string): Recipe | undefined {
  const [, made, tuning, seconds] = /^([a-z0-9_-]+)-(\d+)-(\d+)\.wav$/.exec(file) ?? [];
  if (!made) return undefined;
  const [scene, instrument, style, tone, secondary, percent, classic, day] = made.split('_');
  const recipe = recipeFor({
    scene,
    instrument,
    style,
    tone: elementOf(tone),
    secondary: elementOf(secondary),
    tempoScale: Number(percent) / 100,
    classic,
    day,
    tuning,
    seconds,
  });
  const isMeant =
    (sceneKeyOf(scene) !== 'meditate' || ['meditate', 'peaceful'].includes(scene)) &&
    recipe.tuning === Number(tuning) &&
    recipe.seconds === Number(seconds);
  return isMeant ? recipe : undefined;
}

const keyOf = (element?: FiveElement) => element && TONES[element].tune.key;
const elementOf = (key?: string) =>
  (Object.keys(TONES) as FiveElement[]).find((element) => TONES[element].tune.key === key);
