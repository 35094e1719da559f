import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import type { Palette } from '@/core/theme/palettes';

import { useTypeSize } from './Text';
import { useIsRtl } from './text/readingDirection';

export type IconName = ComponentProps<typeof Ionicons>['name'];

type IconProps = { name: IconName; size?: number; tone?: keyof Palette; color?: string };

/** They point along the lines, or against them. */
const TURNED: Partial<Record<IconName, IconName>> = {
  'arrow-back': 'arrow-forward',
  'arrow-forward': 'arrow-back',
  'caret-forward': 'caret-back',
  'chevron-back': 'chevron-forward',
  'chevron-forward': 'chevron-back',
  'return-down-forward-outline': 'return-down-back-outline',
};

/** Only to be seen: what it means is said by the text or the label beside it. */
export function Icon({ name, size = 20, tone = 'text', color }: IconProps) {
  const { palette } = useSettings();
  const typeSize = useTypeSize();
  const shown = (useIsRtl() && TURNED[name]) || name;
  return <Ionicons name={shown} size={typeSize(size)} color={color ?? palette[tone]} aria-hidden />;
}
