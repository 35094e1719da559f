import { AVATAR_IMAGES, COUNTERPART_IMAGES, type AvatarImages } from './avatarImages';
import { AVATAR_NAMES, digitalAvatarKey, isCounterpart, type AvatarNames, type Named } from './avatarNames';

/** The figure of one of the twenty-five types. */
export type DigitalAvatar = AvatarNames & {
  index: number;
  /** The whole figure on a transparent ground. */
  image3d: number;
  /** The figure before its own background. */
  card: number;
  /** Head and shoulders, for a small circle. */
  portrait: number;
  model3d: null;
};

export const DIGITAL_AVATARS: readonly DigitalAvatar[] = AVATAR_NAMES.map((names, index) => ({
  ...names,
  index,
  ...AVATAR_IMAGES[names.key],
  model3d: null,
}));

/** The type as a man or a woman; without a gender as it is known. */
export const picturesOf = (avatar: DigitalAvatar, gender: string | undefined): AvatarImages =>
  isCounterpart(avatar.key, gender) ? COUNTERPART_IMAGES[avatar.key] : avatar;

export const digitalAvatarByKey = (key: Named): DigitalAvatar | undefined =>
  DIGITAL_AVATARS.find((avatar) => avatar.key === key?.trim());

export const digitalAvatarFor = (text: Named): DigitalAvatar | undefined =>
  digitalAvatarByKey(digitalAvatarKey(text));

/** The figure that stands for an element alone. */
export const digitalAvatarForElement = (element: Named): DigitalAvatar | undefined =>
  DIGITAL_AVATARS.find((avatar) => avatar.element === element?.trim() && avatar.form === '君');
