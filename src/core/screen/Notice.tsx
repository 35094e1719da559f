import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { GOLD_LINE } from '@/core/theme/tokens';

import { Icon, type IconName } from './Icon';
import { useScreenTitle } from './presence/useScreenTitle';
import { Text, type TextProps } from './Text';

type NoticeProps = { icon: IconName; title: string; text?: string; children?: ReactNode };

/** Stands where content would be and says why there is none; what to do about it comes as children. */
export const Notice = (props: NoticeProps) => <Reason {...props} />;

/** The same where it is all that the screen has: its title is the screen's. */
export const PageNotice = (props: NoticeProps) => <Reason {...props} heading={useScreenTitle(props.title)} />;

function Reason({ icon, title, text, children, heading }: NoticeProps & { heading?: TextProps }) {
  const { palette } = useSettings();
  return (
    <View style={styles.notice}>
      <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
        <Icon name={icon} size={30} tone="primaryDeep" />
      </View>
      <Text {...heading} size="heading" weight="600" style={styles.centred}>
        {title}
      </Text>
      {!!text && (
        <Text size="body" tone="sub" style={styles.centred}>
          {text}
        </Text>
      )}
      {children && <View style={styles.actions}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    minHeight: 240,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 32,
    paddingHorizontal: 36,
  },
  seal: {
    width: 84,
    height: 84,
    marginBottom: 12,
    borderRadius: 42,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  centred: { textAlign: 'center', maxWidth: 360 },
  actions: { marginTop: 16, gap: 12 },
});
