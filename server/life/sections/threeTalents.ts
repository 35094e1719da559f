import { parseBirthText } from '@/almanac/birthText';
import { placeNamed } from '../../regions/placeNamed';
import { bornTypeOf } from '../../archive/bornType';
import { currentType } from '../../archive/constitution';
import type { Person } from '../../archive/family';
import { judgedConstitution } from '../../archive/inquiries';
import { isTalentKnown, moduleScores, ratingOf, talentScores } from '../moduleScores';
import { regionOf } from '../../archive/scores/regionTexts';

const CLASSICS = {
  tian: '《素问·四气调神大论》：“圣人春夏养阳，秋冬养阴，以从其根。”',
  di: '《素问·异法方宜论》：“一病而治各不同，皆愈何也？……地势使然也。”',
  ren: '《素问·上古天真论》：“食饮有节，起居有常，不妄作劳，故能形与神俱。”',
};

/** What heaven, earth and people themselves bring to somebody. */
export function threeTalentsOf(person: Person, now: Date) {
  const scores = talentScores(moduleScores(person, now));
  const isBornTypeShown = !person.hides?.includes('constitution');
  const birth = isBornTypeShown ? parseBirthText(person.birthTime ?? '') : undefined;
  const born = birth && bornTypeOf(new Date(birth.iso), { hasHour: birth.hasTime }).type;
  const constitutions = {
    tian: born?.fullName ?? '补全出生信息后评定',
    di: regionOf(placeNamed(person.currentPlace ?? '')?.admin1 ?? '')?.reading ?? '填写现居地后评定',
    ren: judgedConstitution(person.own) ?? currentType(person.own)?.fullName ?? '待评定',
  };
  const described = (talent: keyof typeof CLASSICS) => {
    const score = isTalentKnown(person, now, talent) ? Math.round(scores[talent]) : null;
    return {
      score,
      level: score === null ? '待评定' : ratingOf(score),
      constitution: constitutions[talent],
      classics: CLASSICS[talent],
    };
  };
  return { tian: described('tian'), di: described('di'), ren: described('ren') };
}
