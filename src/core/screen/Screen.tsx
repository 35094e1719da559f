import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { hexToRgba } from '../theme/skins';

import { KeyboardAwareScrollView, useIsKeyboardShown } from './frame/keyboard';
import { pageColorOf } from './frame/pageColor';

type Edge = 'top' | 'left' | 'right' | 'bottom';

type ScreenProps = {
  children?: ReactNode;
  backgroundColor?: string;
  statusBarStyle?: 'light' | 'dark';
  statusBarColor?: string;
  safeAreaEdges?: readonly Edge[];
  style?: StyleProp<ViewStyle>;
  /** The page scrolls by a scroller that cannot be seen from here, such as a list that one of its parts draws. */
  scrollable?: boolean;
  statusBarHidden?: boolean;
};

const ALL_EDGES: readonly Edge[] = ['top', 'left', 'right', 'bottom'];
/** Free room below the last item: the floating tab bar lies there. */
const MIN_BOTTOM = 100;

/** The page of every screen: safe areas, status bar, the theme's background, fields that stay above the keyboard. */
export function Screen({
  children,
  backgroundColor,
  statusBarStyle,
  statusBarColor,
  safeAreaEdges = ALL_EDGES,
  style,
  scrollable,
  statusBarHidden = false,
}: ScreenProps) {
  const { palette, isDark } = useSettings();
  const insets = useSafeAreaInsets();
  const isKeyboardShown = useIsKeyboardShown();

  const inset = (edge: Edge) => (safeAreaEdges.includes(edge) ? insets[edge] : 0);
  const top = statusBarHidden ? 0 : inset('top');
  const bottomPadding = (own = 0) => (isKeyboardShown ? own : Math.max(own + inset('bottom'), MIN_BOTTOM));
  const background = pageColorOf(StyleSheet.flatten(style)?.backgroundColor ?? backgroundColor, palette);
  const scrolls = scrollable || holdsScroller(children);

  return (
    <View
      style={[
        styles.fill,
        {
          backgroundColor: background,
          paddingTop: top,
          paddingLeft: inset('left'),
          paddingRight: inset('right'),
        },
      ]}
    >
      {background === palette.bg && (
        <LinearGradient colors={[palette.primaryLight, hexToRgba(palette.primary, 0)]} style={styles.glow} />
      )}
      <StatusBar style={statusBarStyle ?? (isDark ? 'light' : 'dark')} hidden={statusBarHidden} />
      {statusBarColor && (
        <View style={[styles.statusBar, { height: top, backgroundColor: statusBarColor }]} />
      )}
      {scrolls ? (
        <View style={[styles.fill, style, styles.clear]}>
          {Children.map(children, (child) =>
            isScroller(child) ? keptAboveKeyboard(child, bottomPadding) : child,
          )}
        </View>
      ) : (
        <KeyboardAwareScrollView
          {...KEYBOARD_MANNERS}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.grow, { paddingBottom: bottomPadding() }]}
        >
          <View style={[style, styles.grow, styles.clear]}>{children}</View>
        </KeyboardAwareScrollView>
      )}
    </View>
  );
}

type Scroller = ReactElement<
  ScrollViewProps & { renderItem?: unknown; renderScrollComponent?: (props: ScrollViewProps) => ReactElement }
>;

/** A vertical scroll view or any list: only lists draw items. */
function isScroller(node: ReactNode): node is Scroller {
  if (!isValidElement<Scroller['props']>(node) || node.props.horizontal) return false;
  return node.type === ScrollView || node.type === KeyboardAwareScrollView || !!node.props.renderItem;
}

function holdsScroller(nodes: ReactNode): boolean {
  return Children.toArray(nodes).some((node) => {
    if (!isValidElement<{ children?: ReactNode }>(node)) return false;
    const { children } = node.props;
    return isScroller(node) || (typeof children !== 'function' && holdsScroller(children));
  });
}

/** Taps reach the controls while the keyboard is open, and dragging the page hides it. */
const KEYBOARD_MANNERS = { keyboardShouldPersistTaps: 'handled', keyboardDismissMode: 'on-drag' } as const;

function keptAboveKeyboard(scroller: Scroller, bottomPadding: (own?: number) => number): ReactElement {
  const { contentContainerStyle } = scroller.props;
  const own = StyleSheet.flatten(contentContainerStyle)?.paddingBottom;
  const props = {
    ...KEYBOARD_MANNERS,
    ...scroller.props,
    contentContainerStyle: [
      contentContainerStyle,
      { paddingBottom: bottomPadding(typeof own === 'number' ? own : 0) },
    ],
  };
  return scroller.props.renderItem
    ? cloneElement(scroller, { renderScrollComponent: renderAwareScroller, ...props })
    : renderAwareScroller(props);
}

const renderAwareScroller = (props: ScrollViewProps) => <KeyboardAwareScrollView {...props} />;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto' },
  clear: { backgroundColor: 'transparent' },
  glow: { position: 'absolute', top: 0, left: 0, right: 0, height: 320, pointerEvents: 'none' },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
