import createIconSet from '@expo/vector-icons/createIconSet';
import type FontAwesome6 from '@expo/vector-icons/FontAwesome6';
import type { ComponentProps } from 'react';

import { backgroundPart } from '../frame/latePart';
import OURS from './solidIcons.json';

const OurGlyph = createIconSet(OURS, 'SolidIcons', require('../../../../assets/fonts/solidIcons.ttf'));

type AnyGlyphProps = ComponentProps<typeof FontAwesome6>;
const AnyGlyph = backgroundPart<AnyGlyphProps>(
  async () => (await import('@expo/vector-icons/FontAwesome6')).default,
);

type SolidGlyphProps = { name: string; size: number; color: string };

/**
 * An icon of the set in which the service names them. Those that it is known to name are a small file; the whole set
 * comes when it names another.
 */
export const SolidGlyph = ({ name, ...look }: SolidGlyphProps) =>
  Object.hasOwn(OURS, name) ? (
    <OurGlyph name={name as keyof typeof OURS} {...look} aria-hidden />
  ) : (
    <AnyGlyph name={name as AnyGlyphProps['name']} solid {...look} aria-hidden />
  );
