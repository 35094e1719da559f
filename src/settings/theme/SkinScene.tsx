import Svg, { Circle, Defs, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

import type { WuxingSkin } from '@/core/theme/skins';
import { GOLD_LINE } from '@/core/theme/tokens';

import { SCENE_VIEW, SKIN_SCENES } from './skinScenes';

/** A skin's colours as a landscape. */
export function SkinScene({ skin }: { skin: WuxingSkin }) {
  const { disc, shapes, lines } = SKIN_SCENES[skin.key];
  const id = (part: string) => `${skin.key}-${part}`;
  const url = (part: string) => `url(#${id(part)})`;
  return (
    <Svg width="100%" height="100%" viewBox={SCENE_VIEW} preserveAspectRatio="xMidYMid slice">
      <Defs>
        <LinearGradient id={id('sky')} x1="0" y1="0" x2="1" y2="1">
          {skin.hero.map((color, index) => (
            <Stop key={index} offset={index / (skin.hero.length - 1)} stopColor={color} />
          ))}
        </LinearGradient>
        <LinearGradient id={id('land')} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={skin.primary} />
          <Stop offset="1" stopColor={skin.primary} stopOpacity={0.25} />
        </LinearGradient>
        <RadialGradient id={id('light')}>
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity={0.95} />
          <Stop offset="0.34" stopColor="#FFFFFF" stopOpacity={0.5} />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect width={320} height={150} fill={url('sky')} />
      <Circle {...disc} r={disc.r * 3} fill={url('light')} />
      <Circle {...disc} fill="#FFFFFF" fillOpacity={0.9} />
      <Circle {...disc} r={disc.r + 5} fill="none" stroke={GOLD_LINE} strokeWidth={0.8} />
      {lines.map((d) => (
        <Path key={d} d={d} fill="none" stroke={GOLD_LINE} strokeWidth={0.8} strokeLinecap="round" />
      ))}
      {shapes.map(({ d, opacity, transform }, index) => (
        <Path key={index} d={d} transform={transform} fill={url('land')} fillOpacity={opacity} />
      ))}
    </Svg>
  );
}
