import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { Icon } from '@/core/screen/Icon';

type RecipientPortraitProps = { name: string; uri?: string | null; size: number };

/** The person's picture, or a sign for one. */
export function RecipientPortrait({ name, uri, size }: RecipientPortraitProps) {
  const { palette } = useSettings();
  if (uri) return <UserAvatar uri={uri} name={name} size={size} />;
  return (
    <View style={[styles.nobody, { width: size, height: size, backgroundColor: palette.primaryLight }]}>
      <Icon name="person" size={size * 0.55} tone="primaryDeep" />
    </View>
  );
}

const styles = StyleSheet.create({
  nobody: { borderRadius: 40, alignItems: 'center', justifyContent: 'center' },
});
