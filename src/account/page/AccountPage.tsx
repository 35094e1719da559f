import { useRef, type ComponentRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LanguageButton } from '@/core/language/LanguageButton';
import { useIsKeyboardShown } from '@/core/screen/frame/keyboard';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useResponsive } from '@/core/theme/responsive';

import { Halo } from './Halo';
import { RevealContext, revealIn } from './reveal';
import { SilkBackdrop } from './SilkBackdrop';

type AccountPageProps = {
  /** The way back, where the page has one. */
  corner?: ReactNode;
  /** The sign in the halo. */
  sign: ReactNode;
  title: string;
  line: string;
  children: ReactNode;
  footer: ReactNode;
};

/** A page before the door of the app: one quiet column on silk. */
export function AccountPage({ corner, sign, title, line, children, footer }: AccountPageProps) {
  const { height, insets } = useResponsive();
  const isKeyboardShown = useIsKeyboardShown();
  const heading = useScreenTitle(title);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <Screen safeAreaEdges={[]}>
      <SilkBackdrop />
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.column, { paddingTop: insets.top + Math.round(height * 0.04) }]}
      >
        {/* While one types, the form has the screen to itself and its button stays in sight. */}
        {!isKeyboardShown && (
          <View style={styles.head}>
            <View style={styles.corner}>
              {corner}
              <View style={styles.language}>
                <LanguageButton />
              </View>
            </View>
            <Halo size={Math.max(108, Math.min(132, Math.round(height * 0.165)))}>{sign}</Halo>
            <Text {...heading} size="display" weight="300" style={styles.title}>
              {title}
            </Text>
            <Text size="body" tone="sub" style={styles.line}>
              {line}
            </Text>
          </View>
        )}
        <RevealContext value={(part) => revealIn(scroller.current, part, height)}>{children}</RevealContext>
        <View style={styles.footer}>{footer}</View>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, width: '100%', maxWidth: 460, alignSelf: 'center', paddingHorizontal: 20, gap: 22 },
  // A row, because rows turn round in languages that run right to left.
  corner: { position: 'absolute', top: 0, width: '100%', flexDirection: 'row' },
  language: { marginStart: 'auto' },
  head: { alignItems: 'center' },
  // The last letter's spacing would push the title off the middle.
  title: { marginTop: 2, letterSpacing: 4, paddingStart: 4, textAlign: 'center' },
  line: { marginTop: 2, letterSpacing: 1, textAlign: 'center' },
  footer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center', gap: 4 },
});
