import { usePathname, useRouter } from 'expo-router';
import { defaultTabsSlotRender, TabList, Tabs, TabSlot, TabTrigger } from 'expo-router/ui';
import { useEffect, useState } from 'react';
import { DeviceEventEmitter, Pressable, StyleSheet, Text, View } from 'react-native';

import { NewUserGuide } from '@/core/guide/NewUserGuide';
import { wayTo } from '@/core/navigation/openScreen';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useTypeSize } from '@/core/screen/Text';
import { widthOf } from '@/core/screen/text/widthOf';
import { PAINT } from '@/core/theme/paints';
import { CONTENT_MAX_W, useResponsive } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE, BLACK } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';
import { useFeedColors } from '@/social/look/feedColors';

import { Arrival } from './Arrival';
import { ChildGate } from './ChildGate';

const TABS = zh([
  { name: 'index', path: '/', label: '澄岚' },
  { name: 'cultivation', path: '/cultivation', label: '灵境' },
  { name: 'zoderer', path: '/zoderer', label: '气场' },
  { name: 'profile', path: '/profile', label: '真我' },
] as const);

const PILL_SHARE = { standard: 0.8, large: 0.95 };
/** The four names have one row, and the pills around them their height. */
const LARGEST_TYPE = 24;
const BETWEEN_NAMES = 12;
const AROUND_FOCUSED = 10;
const INSET = 8;

/** The frame of the phone app's four main screens. */
export function TabLayout() {
  const isKeyboardShown = useAppEvent('keyboardVisible');
  const isRecorderShown = useAppEvent('recordingVisible');
  return (
    <View style={styles.fill}>
      {/* A tab rests while it is not seen: it neither moves nor asks for anything. */}
      <Tabs activityEnabled options={{ backBehavior: 'history' }}>
        <TabSlot style={styles.slot} renderFn={renderTab} />
        {/* Declares the tabs to the router, each once its screen exists; our bar is drawn over the screens. */}
        <TabList style={styles.declaration}>
          <TabTrigger name="index" href="/" />
          <TabTrigger name="cultivation" href="/cultivation" />
          <TabTrigger name="zoderer" href="/zoderer" />
          <TabTrigger name="profile" href="/profile" />
        </TabList>
      </Tabs>
      {!isKeyboardShown && !isRecorderShown && <TabBar />}
      <NewUserGuide />
    </View>
  );
}

const renderTab: typeof defaultTabsSlotRender = (tab, options) =>
  defaultTabsSlotRender(
    {
      ...tab,
      render: () => (
        <Arrival>
          <ChildGate routeName={tab.route.name}>{tab.render()}</ChildGate>
        </Arrival>
      ),
    },
    options,
  );

/** The last value of an event that the home sends while it needs the whole screen. */
function useAppEvent(name: 'keyboardVisible' | 'recordingVisible'): boolean {
  const [value, setValue] = useState(false);
  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener(name, (next: unknown) => setValue(next === true));
    return () => subscription.remove();
  }, [name]);
  return value;
}

function TabBar() {
  const { palette, resolvedTheme, fontScale, t, isChild } = useSettings();
  const router = useRouter();
  const path = usePathname();
  const { width, insets, fontScaleSafe } = useResponsive();
  const bottom = Math.max(0, insets.bottom);
  const typeSize = useTypeSize();
  const feedColors = useFeedColors();

  const isPill = /(^|\/)cultivation\/?$/.test(path);
  // The community has colours of its own.
  const isFeed = path === '/zoderer';
  const isDark = resolvedTheme === 'dark';
  const gutter = Math.max(0, Math.round((width - CONTENT_MAX_W) / 2));
  const pillShare = PILL_SHARE[fontScale > 1.2 ? 'large' : 'standard'];
  const pillInset = isPill ? Math.round((Math.min(width, CONTENT_MAX_W) * (1 - pillShare)) / 2) : 0;
  const side = gutter + pillInset;
  const names = TABS.map(({ label }) => t(label));
  const room = width - 2 * side - (names.length + 1) * BETWEEN_NAMES - (isPill ? 2 * AROUND_FOCUSED : 0);
  // On a page that was zoomed in the four share what there is.
  const widestPill = Math.min(60, (width - 2 * (side + INSET)) / names.length);
  const largestType = Math.min(LARGEST_TYPE, room / widthOf(names.join('')));
  const tone = isDark ? DARK : LIGHT;

  return (
    <View
      role="tablist"
      style={[
        styles.bar,
        isPill && styles.inset,
        { left: side, right: side, height: (isPill ? 72 : 60) + bottom },
      ]}
    >
      {isPill && (
        <View
          pointerEvents="none"
          style={[styles.pill, { backgroundColor: tone.pill, borderColor: tone.pillEdge }]}
        />
      )}
      {TABS.filter((tab) => tab.name !== 'zoderer' || !isChild).map((tab) => {
        const isFocused = path === tab.path;
        const way = wayTo(tab.path, () => router.navigate(tab.path));
        const { text, sub } = isFeed ? feedColors : palette;
        const color = !isFocused ? sub : isPill && isDark ? PAINT.plum : text;
        return (
          <Pressable
            key={tab.name}
            role="tab"
            aria-selected={isFocused}
            onPressIn={way.prepare}
            onPress={way}
            style={[styles.item, isPill ? { paddingBottom: 12 + bottom } : { paddingBottom: bottom }]}
          >
            <View
              style={
                isPill && [
                  styles.labelPill,
                  { minWidth: widestPill },
                  isFocused && [styles.focused, { backgroundColor: tone.focused }],
                ]
              }
            >
              <Text
                numberOfLines={1}
                // The names share one line: how far they follow the phone's type size is reckoned above.
                allowFontScaling={false}
                style={{
                  color,
                  fontSize: Math.min(
                    typeSize(isPill ? 'reading' : 'body') * fontScaleSafe + (isFocused ? 1 : 0),
                    largestType,
                  ),
                  fontWeight: isFocused ? '700' : isPill ? '500' : '400',
                  textShadowColor: (isPill && isFocused ? LIGHT : tone).glow,
                  textShadowOffset: { width: 0, height: 0 },
                  textShadowRadius: isFocused ? 4 : 6,
                }}
              >
                {t(tab.label)}
              </Text>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

const LIGHT = {
  pill: WHITE,
  pillEdge: hexToRgba(WHITE, 0.7),
  focused: hexToRgba(WHITE, 0.78),
  glow: hexToRgba(WHITE, 0.85),
};
const DARK = {
  pill: PAINT.midnight,
  pillEdge: hexToRgba(WHITE, 0.24),
  focused: hexToRgba(WHITE, 0.92),
  glow: hexToRgba(BLACK, 0.6),
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  declaration: { display: 'none' },
  // By itself it is as high as its screen, which then never scrolls.
  slot: { flexShrink: 1, flexBasis: 0 },
  bar: { position: 'absolute', bottom: 0, flexDirection: 'row' },
  inset: { paddingHorizontal: INSET },
  pill: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 60,
    borderRadius: 30,
    borderWidth: StyleSheet.hairlineWidth,
  },
  item: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  labelPill: { height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center' },
  focused: { paddingHorizontal: AROUND_FOCUSED },
});
