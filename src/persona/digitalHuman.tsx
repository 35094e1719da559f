import type { ImageProps } from 'expo-image';

import { useProfile } from '@/core/profiles/profileApi';
import { PictureView } from '@/core/screen/PictureView';

import { digitalAvatarFor, picturesOf, type DigitalAvatar } from './avatars';
import { SPIRIT_IMAGE } from './personaSlots';

/** The figure of the person's temperament, or the app's own spirit. */
export type DigitalHumanSourceKind = 'spirit' | 'temperament';

/** Where the device keeps which of the two the user has chosen; the temperament, unless the other is named. */
export const DIGITAL_HUMAN_SOURCE_KEY = 'life_archive_digital_human_source_v1';

/** Names of one temperament, the most trusted first: codes, keys, titles. */
type Names = readonly (string | null | undefined)[];

export function resolveTemperamentAvatar(names: Names): DigitalAvatar | undefined {
  for (const name of names) {
    const avatar = digitalAvatarFor(name);
    if (avatar) return avatar;
  }
  return undefined;
}

/** The picture that stands for someone. Whose temperament has no figure is shown as the spirit. */
export function digitalHumanSource(names: Names, gender: string | undefined): number {
  const avatar = resolveTemperamentAvatar(names);
  return avatar ? picturesOf(avatar, gender).image3d : SPIRIT_IMAGE;
}

type DigitalHumanAvatarProps = Omit<ImageProps, 'source'> & { source?: DigitalHumanSourceKind; names: Names };

/** A type as the user would be it, so that it is one person on all their screens. */
export function DigitalHumanAvatar({ source = 'temperament', names, ...image }: DigitalHumanAvatarProps) {
  const { gender } = useProfile().data ?? {};
  return (
    <PictureView
      contentFit="contain"
      {...image}
      source={source === 'spirit' ? SPIRIT_IMAGE : digitalHumanSource(names, gender)}
    />
  );
}
