import { fmtDate } from '@/almanac/calendarDays';
import { ELEMENTS, isElement } from '@/almanac/fiveElements';
import { numberOf, textOf, textsOf } from '@/core/requests/replyFields';
import type { HealingCatalog, HealingGenerateResult, HealingTrack } from '@/music/healingRecords';
import type { Area, Call } from '../core/area';
import { HERE } from '../core/ownAddress';
import { refuse } from '../core/refuse';
import { speakerOf } from '../core/speaker';
import { CLASSICS } from '../music/classics';
import { diagnose, MANNERS, pickFor, prescribe, recommend, type Felt } from '../music/forPerson';
import { MUSIC_IN_ENGLISH } from '../english/music';
import { EMOTIONS, INSTRUMENTS, listed, STYLES, SYMPTOMS, TUNINGS } from '../music/options';
import { keepTrack, tracksOf } from '../music/keptTracks';
import { recipeFor, recipeOf } from '../music/recipe';
import { BEATS, catalogScenes, sceneKeyOf, SCENES, seasonOf } from '../music/scenes';
import { soundOf } from '../music/sound/soundOf';
import { soundReply } from '../music/soundReply';
import { TONES, toneOf } from '../music/tones';

const MOST_SYMPTOMS = 6;

const feltBy = ({ visitor }: Pick<Call, 'visitor'>) => visitor.many<Felt>('healing-feedback');
const speaker = (call: Pick<Call, 'header'>) => speakerOf(call, MUSIC_IN_ENGLISH);
const recipeAt = (url: string) => recipeOf(url.slice(url.lastIndexOf('/') + 1));

export default {
  'GET /prescriptions'(call) {
    // Whoever asks without any identity is told so.
    void call.visitor;
    const speak = speaker(call);
    return speak.all(prescribe(call.own, new Date(), speak));
  },

  'GET /scenes': (call): HealingCatalog =>
    speaker(call).all({
      scenes: catalogScenes(),
      instruments: listed(INSTRUMENTS),
      styles: listed(STYLES),
      tunings: [...TUNINGS],
      tunes: ELEMENTS.map((element) => {
        const { note, organ, tune } = TONES[element];
        return { ...tune, note, element, organ };
      }),
      symptomGroups: ELEMENTS.map((element) => ({
        organ: TONES[element].organ,
        element,
        items: [...SYMPTOMS[element]],
      })),
      emotions: Object.entries(EMOTIONS).map(([label, { hint }]) => ({ label, hint })),
      ...seasonOf(new Date()),
    }),

  'GET /tracks': (call): { tracks: HealingTrack[] } => {
    const tracks = tracksOf(call.visitor)
      .list()
      .flatMap(({ id, url, durationSec, created_at: createdAt }) => {
        const recipe = recipeAt(url);
        if (!recipe || !Number(id)) return [];
        const { scene, tone, instrument, style, tuning, classic } = recipe;
        return {
          id: Number(id),
          url: HERE + new URL(url).pathname,
          element: tone,
          // Two pieces for one scene would stand there under one name.
          sceneLabel: classic ? CLASSICS[classic].title : SCENES[scene].label,
          tone: { note: TONES[tone].note },
          instrumentLabel: INSTRUMENTS[instrument].label,
          styleLabel: STYLES[style].label,
          tuning,
          durationSec,
          createdAt,
        };
      });
    return speaker(call).all({ tracks });
  },

  'GET /healing-pick'(call) {
    void call.visitor;
    const speak = speaker(call);
    return speak.all(pickFor(call.own, new Date(), speak));
  },

  'GET /recommend'(call) {
    const most = Math.min(Math.max(Math.floor(Number(call.query.topK)) || 6, 1), 10);
    const speak = speaker(call);
    return speak.all(recommend(call.own, feltBy(call).list(), { most, now: new Date(), speaker: speak }));
  },

  async 'POST /generate'(call): Promise<HealingGenerateResult> {
    const { scene, durationSec, classicTitle, ...wish } = call.body;
    const title = textOf(classicTitle);
    const [classic, piece] =
      Object.entries(CLASSICS).find(([, row]) => [row.title, speaker(call).say(row.title)].includes(title)) ??
      [];
    const { instrument: suited, style: fitting } = MANNERS[SCENES[sceneKeyOf(textOf(scene))].element];
    const recipe = recipeFor({
      instrument: suited,
      style: fitting,
      ...wish,
      scene,
      seconds: durationSec,
      day: fmtDate(new Date()).replaceAll('-', ''),
      classic,
      // What the conversation asks for by its name alone is played as its own recipe says.
      ...(piece && { tone: piece.element }),
    });
    const { tone, secondary, instrument, style, tuning, seconds } = recipe;
    const { label, beat } = SCENES[recipe.scene];
    // It is made now, so that it starts at once when it is played.
    await soundOf(recipe);
    const { id, url } = keepTrack(call.visitor, recipe, { title });
    return speaker(call).all({
      id,
      url,
      scene: { label, beat: { label: BEATS[beat].label } },
      tone: toneOf(tone),
      instrument: { label: INSTRUMENTS[instrument].label },
      style: { label: STYLES[style].label },
      tuning: { hz: tuning },
      ...(secondary && { secondaryTone: { note: TONES[secondary].note } }),
      durationSec: seconds,
    });
  },

  'POST /diagnose'(call) {
    void call.visitor;
    const speak = speaker(call);
    const inChinese = (texts: readonly string[], told: string) =>
      texts.find((text) => text === told || speak.say(text) === told);
    const symptoms = textsOf(call.body.symptoms).flatMap(
      (told) => inChinese(Object.values(SYMPTOMS).flat(), told) ?? [],
    );
    if (symptoms.length > MOST_SYMPTOMS) refuse(400, '症状至多选 6 项');
    const emotion = inChinese(Object.keys(EMOTIONS), textOf(call.body.emotion));
    return speak.all(diagnose(call.own, { symptoms, emotion }, new Date(), speak));
  },

  'POST /feedback'(call) {
    const { wuyin, rating, trackId } = call.body;
    const stars = numberOf(rating) ?? 0;
    if (!Number.isInteger(stars) || stars < 1 || stars > 5) refuse(400, '请选择 1 到 5 颗星');
    // The title that the app reads the note from may be in any language: the track itself knows better.
    const track = tracksOf(call.visitor).find(String(numberOf(trackId)));
    const element =
      (track && recipeAt(track.url)?.tone) ?? ELEMENTS.find((one) => TONES[one].note === wuyin) ?? '土';
    if (!isElement(element)) return refuse(400, '没有这个音');
    feltBy(call).put({ element, rating: stars });
    const tip =
      stars >= 4
        ? '这一音与你相合，往后会多为你挑选同气的曲子'
        : stars === 3
          ? '记下了，下次换一件乐器试试'
          : '记下了，往后会少推这一音的曲子';
    return speaker(call).all({ tip });
  },

  async 'GET /tracks/:file'({ params, header }) {
    const recipe = recipeOf(params.file);
    if (!recipe) return refuse(404, '没有这首曲子');
    return soundReply(await soundOf(recipe), header('range'));
  },
} satisfies Area;
