/*
 * Puts together the earth section for one person: their region, its climate, ground and water,
 * their home and their food. The place they name leads to a region with fixed texts and to the
 * current weather, while home and food come from what they told. Each gap is filled with a
 * placeholder, so the result has the same shape for everybody.
 */
import { textOf, textsOf } from '@/core/requests/replyFields';
import type { Say } from '../../core/speaker';
import { placeNamed } from '../../regions/placeNamed';
import { weatherAt } from '../../regions/weatherAt';
import { SKIES } from '../../regions/skies';
import { currentType } from '../../archive/constitution';
import type { Person } from '../../archive/family';
import { toldBy } from '../../archive/told';
import { HOME_CARE, meetingOf, NO_TYPE, WITH_PLACE } from '../../archive/scores/meetings';
import { regionOf, type RegionTexts } from '../../archive/scores/regionTexts';

const UNKNOWN = '--';
const UNTOLD = '未填写';
const WHERE = '填写现居地后，就能看到当地水土对你的影响';

/** Of whom it is not known where they live, or who lives beyond the regions that we know. */
const ELSEWHERE: Omit<RegionTexts, 'provinces' | 'element'> = {
  direction: UNKNOWN,
  climateZone: UNKNOWN,
  reading: WHERE,
  climate: { type: UNKNOWN, feature: UNKNOWN, effect: WHERE },
  terrain: { type: UNKNOWN, effect: WHERE },
  water: { quality: UNKNOWN, hardness: UNKNOWN, feature: UNKNOWN, effect: WHERE },
  specialty: UNKNOWN,
};

/** How the place where somebody lives, their home and their table shape them. */
export function earthOf({ own, currentPlace = '' }: Person, now: Date, say: Say) {
  const place = placeNamed(currentPlace);
  // A place can be found and still lie in no known region. The region's texts then fall back to
  // ELSEWHERE, while season and altitude are shown, since they need only the place.
  const region = regionOf(place?.admin1 ?? '');
  const { direction, climateZone, reading, climate, terrain, water, specialty } = region ?? ELSEWHERE;
  const sky = place && weatherAt({ ...place, now });
  const dwelling = toldBy(own, 'dwelling').read() ?? {};
  const diet = toldBy(own, 'diet').read() ?? {};
  // Blank text and text of mere spaces count as not told, like a field that is missing.
  const told = (text: unknown) => textOf(text).trim() || UNTOLD;
  const element = currentType(own)?.element;
  // The first line of `correlation` needs a type and a region: with a type alone it asks for the
  // place, and without a type it is NO_TYPE. Advice for the home follows only where the type is
  // known.
  return {
    region: { location: currentPlace || UNTOLD, direction, climateZone, element: reading },
    climate: {
      ...climate,
      season: sky ? `${say(SKIES[sky.weather_code].text)} ${sky.temperature_2m}°C` : UNKNOWN,
    },
    terrain: {
      ...terrain,
      altitude: place ? say('约 {n} 米', { n: Math.round(place.elevation) }) : UNKNOWN,
    },
    water,
    dwelling: {
      type: told(dwelling.houseType),
      orientation: told(dwelling.orientation),
      floor: told(dwelling.floorLight),
      env: told(dwelling.environment),
    },
    diet: {
      staples: told(diet.staples),
      taste:
        textsOf(diet.taste)
          .map((one) => say(one))
          .join(say('、')) || told(diet.taste),
      specialty,
    },
    correlation: [
      element && region ? WITH_PLACE[meetingOf(region.element, element)] : element ? WHERE : NO_TYPE,
      ...(element ? [HOME_CARE[element]] : []),
    ],
  };
}
