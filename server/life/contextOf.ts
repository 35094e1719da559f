/*
 * Gathers what is known of a person at one moment into the context that an inquiry starts from.
 * contextOf takes the sky and the weather from the heaven section and the rest from the person's
 * own records, through one helper for each kind. What is missing is carried as null, an empty list
 * or a marked default, so that the inquiry can tell it from a real finding. Texts for the
 * questioner are fixed in Chinese, while those the user reads go through `say`.
 */
import { parseBirthText } from '@/almanac/birthText';
import { fmtDate } from '@/almanac/calendarDays';
import type { DeviceRecord } from '@/core/devices/deviceRecords';
import { isRingDevice } from '@/core/devices/ringDevices';
import { recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import type { InquiryContext, InquiryDevice } from '@/inquiry/context/inquiryContext';
import { inUnits } from '@/i18n/joined';
import { checkupsOf } from '../archive/checkups';
import { currentType } from '../archive/constitution';
import type { Person } from '../archive/family';
import { describeLifeState } from '../archive/lifeState';
import { namesOf } from '../reckoning/persona';
import { latestReading } from '../archive/readings';
import { emotionShares } from '../archive/scores/emotionScores';
import { lifeStateNow } from '../archive/scores/lifeScores';
import { moduleReader } from './moduleScores';
import { heavenOf, weatherOf } from './sections/heaven';
import { toldBy } from '../archive/told';
import { describeVital, isVitalMetric } from '../archive/vitalItems';
import type { OwnRecords } from '../core/records';
import { inChinese, type Say } from '../core/speaker';

/**
 * Any other gender, or none, gives undefined here and leaves the rest of the birth information in
 * place.
 */
const GENDERS: Readonly<Record<string, string | undefined>> = { 男: 'M', 女: 'F' };

/** What an inquiry goes by before its own examinations. `say` is for what the user reads as it comes. */
export function contextOf(person: Person, now: Date, say: Say): InquiryContext {
  const { own } = person;
  // Whoever asks the questions reads it in Chinese, whatever the display language.
  const { astronomy, wuyun, jieqi, bazi, wuxing, correlation } = heavenOf(person, now, inChinese);
  const weather = weatherOf(person, now, say);
  const birth = parseBirthText(person.birthTime ?? '');
  // Persona and constitution both hang on this type, so without one neither is filled in.
  const type = currentType(own);
  // A temperature of '--' is the sign that there was no weather to be had, and it puts weather on
  // the list of degraded parts.
  return {
    profile: {
      // Without its hour a birth has no chart, and the inquiry nothing to begin with.
      birthInfo: birth?.hasTime
        ? { date: fmtDate(new Date(birth.iso)), gender: GENDERS[person.gender ?? ''] }
        : null,
      bazi: bazi && { pillars: bazi.pillars.map(({ label, ganZhi }) => ({ label, ganZhi })) },
      wuxing: birth?.hasTime
        ? {
            radar: wuxing.radar.map(({ element, value }) => ({ element, value })),
            analysis: correlation.map((line) => say(line)).join('\n'),
          }
        : null,
      persona: type && { code: namesOf(type).code, name: type.name, title: namesOf(type).title },
      constitution: type && { fullName: type.fullName },
      genetic: geneticOf(own),
      familyHistory: familyIllnessesOf(own),
    },
    spacetime: { weather, jieqi, wuyun, astronomy },
    realtime: { ...stateOf(own, now), ...measuredOf(person, now, say) },
    devices: own
      .many<Omit<DeviceRecord, 'id'>>('devices')
      .list()
      .map((device) => deviceOf(own, device)),
    meta: { identity: 'user', degraded: weather.temperature === '--' ? ['weather'] : [] },
  };
}

/** Whoever was never examined has no parts and no emotions: then the index counts for nothing either. */
function stateOf(own: OwnRecords, now: Date) {
  const state = lifeStateNow(own);
  if (!state) return { lifeIndex: { value: 0, level: '待评定' }, jingQiShen: [], emotions: { items: [] } };
  const { lifeIndex, jingQiShen } = describeLifeState(state, now);
  const parts = ['jing', 'qi', 'shen'] as const;
  // Names come from the described state but values from the raw one, in the fixed order jing, qi,
  // shen.
  return {
    lifeIndex,
    jingQiShen: parts.map((key) => ({ key, name: jingQiShen[key].label, value: state[key] })),
    emotions: { items: emotionShares(state).map(({ emotion, value }) => ({ name: emotion, value })) },
  };
}

/** The latest checkup that has measured something. */
function measuredOf(
  person: Person,
  now: Date,
  say: Say,
): Pick<InquiryContext['realtime'], 'checkup' | 'vitalScore'> {
  // Passes over checkups that hold no value above 0, so an empty newer one does not hide an older
  // one with results. This relies on each() giving the newest first.
  const latest = checkupsOf(person.own)
    .each()
    .find(({ measured = {} }) => Object.values(measured).some((value) => value > 0));
  // Reckoned from the stored readings, with or without a checkup, and 75 where nothing is known.
  // The `source` below tells only whether a checkup was found; the score is worked out the same
  // way in both cases.
  const score = Math.round(moduleReader(person)('vitals', now).score);
  if (!latest) return { checkup: { hasData: false }, vitalScore: { source: 'estimate', score } };
  // Leaves out metrics that have no description and values of 0 or less, which count as not
  // measured.
  const read = Object.entries(latest.measured ?? {}).flatMap(([metric, value]) =>
    isVitalMetric(metric) && value > 0 ? [describeVital(metric, value).item] : [],
  );
  // A checkup without a measuring time of its own goes by the time its record was made.
  return {
    checkup: {
      hasData: true,
      measuredAt: latest.measuredAt ?? latest.created_at,
      summary: read
        .map(({ name, value, unit }) => `${say(name)} ${inUnits(say, value, unit)}`)
        .join(say('、')),
    },
    vitalScore: { source: 'checkup', score },
  };
}

function geneticOf(own: OwnRecords): InquiryContext['profile']['genetic'] {
  const told = toldBy(own, 'genetic').read();
  const geneType = textOf(told?.geneType);
  // The gene type is what makes the entry count: without it, a risk score or traits told alone are
  // dropped.
  if (!geneType) return null;
  // Traits may have been stored as a list or as one text. If both readings come out empty, the
  // field is left out altogether.
  const traits = textsOf(told?.traits).join('、') || textOf(told?.traits);
  return { geneType, riskScore: textOf(told?.riskScore) || '未评估', ...(traits && { traits }) };
}

function familyIllnessesOf(own: OwnRecords): InquiryContext['profile']['familyHistory'] {
  const told = toldBy(own, 'family').read();
  // Null means that the question was never answered, unlike an answer with an empty list of
  // diseases.
  if (!told) return null;
  const named = recordsOf(told.customFamilyDiseases).map((one) => ({
    relation: textOf(one.relation) || undefined,
    name: textOf(one.name),
  }));
  const ticked = textsOf(told.familyDiseaseList).map((name) => ({ name }));
  // An explicit no outweighs diseases that are still on record. Otherwise the ticked ones come
  // first, then those typed in, and entries without a name are dropped.
  const diseases = told.hasFamilyDisease === false ? [] : [...ticked, ...named].filter(({ name }) => name);
  // One named disease is enough for a yes even if the question itself was left open, and a yes
  // stands without any disease named.
  return { hasFamilyDisease: told.hasFamilyDisease === true || diseases.length > 0, diseases };
}

/** A ring hands over what it has measured; of other devices nobody notes when they were last heard. */
function deviceOf(own: OwnRecords, { id, name, model, status = '' }: DeviceRecord): InquiryDevice {
  // The latest heart rate stands for the last contact with a ring. Other devices, and a ring
  // without such a reading, get no time.
  const heard = isRingDevice({ name, model }) ? latestReading(own, 'heartRate') : undefined;
  return { id, name, model, status, last_sync_at: heard && new Date(heard.at).toISOString() };
}
