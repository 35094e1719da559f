import { View, type StyleProp, type ViewStyle } from 'react-native';

import { initialOf } from '@/core/profiles/avatarUri';

import { FeedText } from './FeedLook';
import { useQcStyles } from './feedColors';

type NameDiscProps = {
  name: string;
  /** The other side of a conversation or a follow, whose missing name reads "fellow". */
  isPeer?: boolean;
  size?: number;
  /** Of the sign. */
  tint?: string;
  style?: StyleProp<ViewStyle>;
};

/** A person by the first sign of their name, which is written beside it. */
export const NameDisc = ({ name, isPeer = false, size = 40, tint, style }: NameDiscProps) => {
  const qcStyles = useQcStyles();
  return (
    <View aria-hidden style={[qcStyles.avatar, { width: size, height: size, borderRadius: size / 2 }, style]}>
      <FeedText
        look="avatarText"
        maxFontSizeMultiplier={1}
        style={[{ fontSize: size * 0.4 }, tint !== undefined && { color: tint }]}
      >
        {!name && isPeer ? '同' : initialOf(name)}
      </FeedText>
    </View>
  );
};
