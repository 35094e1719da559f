/*
 * Stores a series of past photo inspections, from oldest to latest, all for one constitution type.
 * Syndrome and advice come from the care texts of that type, and findings from its usual signs for
 * the inspected part.
 */
import { HERE } from '../core/ownAddress';
import { usualSigns, type InspectedPart } from '../inspection/inspection';
import { keepLooking } from '../examinations/lookings';
import { daysAgo, type Sample } from '../household/household';
import { faceOf, PEOPLE } from '../household/people';
import { CARE } from '../inquiry/care';

/**
 * Has to be a key of CARE and a type that usualSigns knows; changing it changes the texts of all
 * six inspections together.
 */
const TYPE = '气虚质';
const drawn = (name: string) => `${HERE}/api/v1/assets/${name}.png`;

const PHOTOS: readonly { part: InspectedPart; days: number; time: string; imageUrl: string }[] = [
  { part: 'tongue', days: 40, time: '07:30', imageUrl: drawn('tongue-map') },
  { part: 'face', days: 26, time: '08:10', imageUrl: faceOf(PEOPLE.zhixia) },
  { part: 'tongue', days: 19, time: '07:25', imageUrl: drawn('tongue-map') },
  { part: 'hand', days: 12, time: '20:50', imageUrl: drawn('hand-map') },
  { part: 'face', days: 6, time: '08:05', imageUrl: faceOf(PEOPLE.zhixia) },
  { part: 'tongue', days: 1, time: '07:20', imageUrl: drawn('tongue-map') },
];

/** Photos that the camera has taken for looking; drawn ones stand for them. */
const fill: Sample = ({ records, userId }) => {
  const { main: syndrome, reason: syndromeDesc, living } = CARE[TYPE];
  for (const { part, days, time, imageUrl } of PHOTOS) {
    // Depends on the part and the type only. Nothing is read off the picture, so swapping an image
    // leaves its findings as they are.
    const findings = usualSigns(part, TYPE).map(({ said, hint }) => `${said}：${hint}`);
    const advice = living.slice(0, 2);
    keepLooking(
      records.of(userId),
      { part, imageUrl, confidence: 50, syndrome, syndromeDesc, findings, advice },
      daysAgo(days, time),
    );
  }
};

export default fill;
