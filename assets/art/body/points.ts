import { INNER_ANKLE, legAxes, OUTER_ANKLE } from './bareBody.ts';
import { ARM, BODY, type ViewName } from './bareViews.ts';
import { SIDES } from './skeleton.ts';
import { add, between, dot, length, place, sub, times, type Vec } from './space.ts';

/** A place under the skin and the direction from which a finger comes to it. */
export type Spot = readonly [at: Vec, from: Vec];

export interface Point {
  name: string;
  view: ViewName;
  /** Where it lies; on both halves of the body where the picture shows both. */
  at: readonly Spot[];
  /** Lines that lead there from bones and folds that are easy to find; a dot is one cun, or one bone of the spine. */
  ways?: readonly (readonly Spot[])[];
}

const FRONT: Vec = [0, 0, 1];
const BACK: Vec = [0, 0, -1];
const both = (spot: (s: 1 | -1) => Spot): Spot[] => [spot(1), spot(-1)];
/** Evenly from one spot to another; as many steps as there are cun. */
const steps = (from: Spot, to: Spot, cun: number): Spot[] =>
  Array.from({ length: Math.ceil(cun) + 1 }, (_, i) => {
    const part = Math.min(1, i / cun);
    return [between(from[0], to[0], part), between(from[1], to[1], part)] as const;
  });

// Trunk, in front: eight cun from the lower end of the breastbone to the navel, five from there to the pubic bone.
const BREASTBONE_END = place(BODY.chest, [0, -3, 0]);
const NAVEL = place(BODY.pelvis, [0, 9, 0]);
const PUBIC_BONE = place(BODY.pelvis, [0, -5, 0]);
const aboveNavel = (cun: number): Spot => [between(NAVEL, BREASTBONE_END, cun / 8), FRONT];
const belowNavel = (cun: number): Spot => [between(NAVEL, PUBIC_BONE, cun / 5), FRONT];
/** The fourth space between the ribs. */
const FOURTH_RIB: Spot = [place(BODY.chest, [0, 3, 0]), FRONT];

// Trunk, behind: how high each bone of the spine is, from the first below the neck to the fourth of the loins.
const VERTEBRAE = [2, 2.1, 2.2, 2.25, 2.3, 2.35, 2.4, 2.5, 2.55, 2.6, 2.7, 2.8, 3.1, 3.2, 3.3, 3.35];
const NECK_BONE = place(BODY.chest, [0, 20.5, 0]);
const HIP_CREST = place(BODY.pelvis, [0, 7.5, 0]);
const heightOf = (bones: number) => VERTEBRAE.slice(0, bones).reduce((sum, height) => sum + height, 0);
const vertebra = (number: number): Spot => [
  between(NECK_BONE, HIP_CREST, heightOf(number) / heightOf(VERTEBRAE.length)),
  BACK,
];
/** From the middle to the inner edge of the shoulder blade. */
const THREE_CUN_BEHIND = 7.5;
const besideSpine = (bone: number, cun: number) =>
  both((s) => [add(vertebra(bone)[0], [(s * cun * THREE_CUN_BEHIND) / 3, 0, 0]), BACK]);
const backShu = (bone: number) => ({
  view: 'back' as const,
  at: besideSpine(bone, 1.5),
  ways: [Array.from({ length: bone + 1 }, (_, i) => vertebra(i)), besideSpine(bone, 1.5)],
});

// Forearm: twelve cun from the fold of the elbow to the fold of the wrist.
const PALM_SIDE: Vec = [0, 0, 1];
const inHand = (x: number, y: number, z = 0): Vec => place(ARM.hand.frame, [x, y, z]);
const aboveWrist = (cun: number, x = 0): Vec =>
  add(between(ARM.wrist, ARM.elbow, cun / 12), sub(inHand(x, 0), ARM.wrist));
const THUMB_SIDE: Vec = [-1, 0, 0.25];

// Lower leg: sixteen cun from the lower edge of the knee cap to the outer ankle, thirteen from below the inner
// head of the shin bone to the inner ankle.
const { thigh, shin } = legAxes(BODY.legs.left, 1);
const FOOT = BODY.legs.left.foot;
const SHIN_LENGTH = length(sub(BODY.legs.left.ankle, BODY.legs.left.knee));
const down = times(sub(BODY.legs.left.ankle, BODY.legs.left.knee), 1 / SHIN_LENGTH);
const partOf = (at: Vec) => dot(sub(at, BODY.legs.left.knee), down) / SHIN_LENGTH;
const KNEE_CAP_END = 0.05;
const OUTER = partOf(place(FOOT, OUTER_ANKLE));
const INNER = partOf(place(FOOT, INNER_ANKLE));
const belowKnee = (cun: number) => KNEE_CAP_END + ((OUTER - KNEE_CAP_END) * cun) / 16;
const aboveInnerAnkle = (cun: number) => INNER - ((INNER - 0.11) * cun) / 13;
const FRONT_OUTSIDE: Vec = [0.6, 0, 1];
const INSIDE: Vec = [-1, 0, -0.12];
/** The front edge of the shin bone, and fingers' breadths outwards from it. */
const besideShin = (part: number, cun: number): Spot => [shin(part, 0.6 - cun * 2.2, 0.8), FRONT_OUTSIDE];

/** From the inner upper corner of the knee cap up the inner muscle of the thigh. */
const aboveKneeCap = (cun: number): Spot => [thigh(0.92 - cun * 0.055, 3.2, 2.4), [-0.7, 0, 1]];

const inFoot = (x: number, y: number, z: number): Vec => place(FOOT, [x, y, z]);

const inHead = (x: number, y: number, z: number): Vec => place(BODY.head, [x, y, z]);
const UP: Vec = [0, 1, 0];
const EAR_TOP = -0.7;

export const POINTS: Readonly<Record<string, Point>> = {
  lr3: {
    name: '太冲',
    view: 'footTop',
    at: [[inFoot(1.25, 7.4, -4), UP]],
    ways: [
      [
        [inFoot(1.45, 13.7, -5), UP],
        [inFoot(1.6, 10.4, -4), UP],
        [inFoot(1.25, 7.4, -4), UP],
      ],
    ],
  },
  sp6: {
    name: '三阴交',
    view: 'shinInner',
    at: [[shin(aboveInnerAnkle(3), 0, -1.1), INSIDE]],
    ways: [steps([inFoot(...INNER_ANKLE), INSIDE], [shin(aboveInnerAnkle(3), 0, -1.1), INSIDE], 3)],
  },
  ki3: {
    name: '太溪',
    view: 'ankleInner',
    at: [[inFoot(0, -2.1, 0.2), INSIDE]],
    ways: [
      [
        [inFoot(...INNER_ANKLE), INSIDE],
        [inFoot(0, -4.4, 0.1), INSIDE],
      ],
    ],
  },
  ki1: {
    name: '涌泉',
    view: 'sole',
    at: [[inFoot(0.15, 7.2, -5), [0, -1, 0]]],
    ways: [steps([inFoot(0.1, 13.8, -5.5), [0, -1, 0]], [inFoot(0.1, -5.6, -5), [0, -1, 0]], 3)],
  },
  st36: {
    name: '足三里',
    view: 'shinOuter',
    at: [besideShin(belowKnee(3), 1)],
    ways: [steps([shin(KNEE_CAP_END, -1.8, 1), FRONT_OUTSIDE], besideShin(belowKnee(3), 1), 3)],
  },
  st40: {
    name: '丰隆',
    view: 'shinOuter',
    at: [besideShin(belowKnee(8), 1.5)],
    ways: [steps([inFoot(...OUTER_ANKLE), [1, 0, 0.3]], besideShin(belowKnee(8), 1.5), 8)],
  },
  sp10: {
    name: '血海',
    view: 'thighInner',
    at: [aboveKneeCap(2)],
    ways: [steps(aboveKneeCap(0), aboveKneeCap(2), 2)],
  },
  gv20: {
    name: '百会',
    view: 'crown',
    at: [[inHead(0, 16, EAR_TOP), UP]],
    ways: [
      [
        [inHead(-7.6, 15, EAR_TOP), [-1, 0.6, 0]],
        [inHead(0, 16, EAR_TOP), UP],
        [inHead(7.6, 15, EAR_TOP), [1, 0.6, 0]],
      ],
    ],
  },
  'ex-hn1': {
    name: '四神聪',
    view: 'crown',
    at: [
      [inHead(0, 16, EAR_TOP + 2.4), UP],
      [inHead(0, 16, EAR_TOP - 2.4), UP],
      ...both((s) => [inHead(s * 2.4, 16, EAR_TOP), UP]),
    ],
  },
  'ex-hn3': { name: '印堂', view: 'face', at: [[inHead(0, 14.6, 4), FRONT]] },
  'ex-hn5': { name: '太阳', view: 'temple', at: [[inHead(3, 13.7, 4.9), [1, 0, 0.2]]] },
  bl1: { name: '睛明', view: 'face', at: both((s) => [inHead(s * 1.35, 12.95, 4), FRONT]) },
  li20: { name: '迎香', view: 'face', at: both((s) => [inHead(s * 1.95, 10.2, 4), FRONT]) },
  gb20: { name: '风池', view: 'nape', at: both((s) => [inHead(s * 3.3, 8.9, 0), BACK]) },
  gb21: {
    name: '肩井',
    view: 'back',
    at: SIDES.map(([side]) => [between(NECK_BONE, BODY.arms[side].shoulder, 0.5), [0, 1, -0.6]]),
    ways: SIDES.map(([side]) => [vertebra(0), [add(BODY.arms[side].shoulder, [0, 2, 0]), [0, 1, -0.6]]]),
  },
  pc6: {
    name: '内关',
    view: 'palm',
    at: [[aboveWrist(2, 0.55), PALM_SIDE]],
    ways: [steps([aboveWrist(0, 0.55), PALM_SIDE], [aboveWrist(2, 0.55), PALM_SIDE], 2)],
  },
  ht7: {
    name: '神门',
    view: 'palm',
    at: [[inHand(-1.65, -0.1), PALM_SIDE]],
    ways: [
      [
        [inHand(2, 0), PALM_SIDE],
        [inHand(-1.65, -0.1), PALM_SIDE],
      ],
    ],
  },
  ht8: { name: '少府', view: 'palm', at: [[inHand(-2.1, 6.5), PALM_SIDE]] },
  lu7: {
    name: '列缺',
    view: 'wristSide',
    at: [[aboveWrist(1.5), THUMB_SIDE]],
    ways: [steps([aboveWrist(0), THUMB_SIDE], [aboveWrist(1.5), THUMB_SIDE], 1.5)],
  },
  lu9: {
    name: '太渊',
    view: 'palm',
    at: [[inHand(1.75, -0.1), PALM_SIDE]],
    ways: [
      [
        [inHand(-2, 0), PALM_SIDE],
        [inHand(1.75, -0.1), PALM_SIDE],
      ],
    ],
  },
  li11: {
    name: '曲池',
    view: 'elbow',
    at: [[add(ARM.elbow, [-3, 0, 0.9]), [-1, 0, 0.45]]],
    ways: [
      [
        [ARM.elbow, PALM_SIDE],
        [add(ARM.elbow, [-3, 0, 0.9]), [-1, 0, 0.45]],
      ],
    ],
  },
  li4: {
    name: '合谷',
    view: 'handBack',
    at: [[inHand(3, 5, 0), [0.1, 0, -1]]],
    ways: [
      [
        [inHand(1.3, 1.4), BACK],
        [inHand(2.5, 8.6), BACK],
      ],
    ],
  },
  cv17: {
    name: '膻中',
    view: 'front',
    at: [FOURTH_RIB],
    ways: [both((s) => [add(FOURTH_RIB[0], [s * 9, 0, 0]), FRONT])],
  },
  cv12: { name: '中脘', view: 'front', at: [aboveNavel(4)], ways: [steps(aboveNavel(0), aboveNavel(8), 8)] },
  cv6: { name: '气海', view: 'front', at: [belowNavel(1.5)], ways: [steps(belowNavel(0), belowNavel(5), 5)] },
  cv4: { name: '关元', view: 'front', at: [belowNavel(3)], ways: [steps(belowNavel(0), belowNavel(5), 5)] },
  bl13: { name: '肺俞', ...backShu(3) },
  bl20: { name: '脾俞', ...backShu(11) },
  bl23: { name: '肾俞', ...backShu(14) },
};
