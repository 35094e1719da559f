import { armFlesh, footFlesh, legFlesh, trunkFlesh } from './bareBody.ts';
import { handBones, handInk, OPEN, RELAXED } from './hand.ts';
import { faceInk, headFlesh } from './head.ts';
import { mix, PORCELAIN, shade } from './paint.ts';
import type { Piece, View } from './sculpt.ts';
import type { Limb } from './surfaces.ts';
import { bonesOf, SIDES, type ArmBones, type ArmPose } from './skeleton.ts';
import { eyeFrom, frameAlong, place, type Vec } from './space.ts';

const hanging: ArmPose = {
  wrist: [32, -32, 2],
  elbow: [0.2, 0, -1],
  fingers: [0.2, -1, 0.05],
  back: [0.3, 0, 1],
  hand: RELAXED,
  from: 'chest',
};
const standing = { x: 10, z: 0, out: 6, heel: 0 };

/** A body that stands upright and looks ahead. */
export const BODY = bonesOf({
  pelvis: [0, 92.5, 0],
  hips: [0, 0, 0],
  spine: [0, 0, 0],
  head: [0, 0, 0],
  arms: { left: hanging, right: hanging },
  legs: { left: standing, right: standing },
});

const wrist: Vec = [0, 4, 0];
/** The left forearm, upright, with its palm towards the viewer. */
export const ARM: ArmBones = {
  shoulder: [0, -48, 0],
  elbow: [0, -20.5, 0],
  wrist,
  hand: handBones(frameAlong(wrist, [0, 1, 0], [0, 0, -1]), 1, OPEN),
};

const trunk = [
  ...trunkFlesh(BODY),
  ...SIDES.flatMap(([side]) => armFlesh(BODY.arms[side])),
  ...headFlesh(BODY.head),
];
const whole = [...trunk, ...SIDES.flatMap(([side, s]) => legFlesh(BODY.legs[side], s))];
const head = [...trunkFlesh(BODY), ...headFlesh(BODY.head)];
const arm = armFlesh(ARM);
const { knee, ankle, foot } = BODY.legs.left;
const leg = legFlesh(BODY.legs.left, 1);

interface BareView extends View {
  limbs: readonly Limb[];
}

const view = (limbs: readonly Limb[], at: Vec, from: Vec, width: number, up?: Vec): BareView => ({
  limbs,
  eye: eyeFrom(at, from, up),
  width,
});

export const VIEWS = {
  front: view(whole, [0, 113, 0], [0, 0, 1], 62),
  back: view(whole, [0, 121, 0], [0, 0, -1], 62),
  palm: view(arm, [-0.5, 7.5, 0], [0, 0, 1], 36),
  handBack: view(arm, [0.4, 9, 0], [0.1, 0, -1], 32),
  elbow: view(arm, [-0.5, -17, 0], [-0.7, 0, 0.8], 34),
  wristSide: view(arm, [0, 5, 0], [-0.85, 0, 0.35], 34),
  shinOuter: view(leg, [knee[0], 27, 0], [0.75, 0, 1], 58),
  thighInner: view(leg, [knee[0], knee[1] + 6, 0], [-0.75, 0, 1], 44),
  shinInner: view(leg, [ankle[0], 20, 5], [-1, 0, -0.12], 44),
  ankleInner: view(leg, [ankle[0], 10, 6.5], [-1, 0, -0.12], 33),
  footTop: view(leg, place(foot, [0, 6.5, -4]), [0, 0.85, 1], 32),
  sole: view(footFlesh(foot, 1), place(foot, [0, 6, -6]), [0, -1, 0.12], 30, [0, 0, 1]),
  face: view(head, place(BODY.head, [0, 12.6, 0]), [0, 0, 1], 29),
  temple: view(head, place(BODY.head, [0, 12.6, 0]), [0.8, 0, 0.7], 31),
  crown: view(head, place(BODY.head, [0, 15, 0]), [0, 1, 0.62], 30),
  nape: view(trunk, place(BODY.head, [0, 8, 0]), [0, 0, -1], 36),
} satisfies Record<string, BareView>;
export type ViewName = keyof typeof VIEWS;

const ROSE = [226, 120, 150] as const;
const LINES = [86, 64, 170] as const;

/** The bare body with the lines of its face and of a hand. */
export const porcelain = (limbs: readonly Limb[], hand = ARM.hand): Piece => ({
  limbs,
  paint: (at, light, facing) => {
    const { eye, brow, mouth, lips } = faceInk(BODY.head, at);
    const { fold, nail } = handInk(hand, at, facing);
    const lines = Math.max(eye * 0.85, brow * 0.45, mouth * 0.6, fold * 0.4);
    const skin = mix(shade(PORCELAIN, light), [255, 255, 255], nail * 0.75);
    return mix(mix(skin, ROSE, lips * 0.3), LINES, lines);
  },
});
