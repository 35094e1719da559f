import { RadialGradient, Stop } from 'react-native-svg';

/** The golden light of the sun, of the pearl and of everything that becomes clear. */
export const WarmLight = ({ id }: { id: string }) => (
  <RadialGradient id={id}>
    <Stop offset={0} stopColor="#FFFFFF" />
    <Stop offset={0.2} stopColor="#FFF3CF" />
    <Stop offset={0.45} stopColor="#FFDF9A" stopOpacity={0.4} />
    <Stop offset={1} stopColor="#FFDF9A" stopOpacity={0} />
  </RadialGradient>
);
