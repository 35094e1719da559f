/*
 * Draws the archive's shortcut buttons and, when a plan is passed, a card with its progress.
 * `isOwn` decides both which shortcuts appear and where they lead: the user's own archive shows
 * all entries, a relative's only those with an `ofRelative` route. The titles are measured
 * together, so the buttons change their layout as one group.
 */
import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ScreenPath } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { breakInEqualShares } from '@/core/screen/text/longWords';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';

import { ArchiveCard } from '../look/ArchiveCard';

type Entry = {
  /**
   * Serves both as React key and as `testID`, so it has to be unique and changing it affects tests
   * that look for it.
   */
  id: string;
  icon: IconName;
  /**
   * Kept in Chinese and passed to `t` at render time, so that it follows the current language.
   */
  title: string;
  route: ScreenPath;
  /** Where the same of a relative is; the other ways lead to the user's own records alone. */
  ofRelative?: ScreenPath;
};

/**
 * The order here is the order on the screen. As the list stands, a relative gets one button,
 * `quick-profile`, which then opens '/life-archive-family' in place of '/life-archive-profile'.
 */
const ENTRIES: readonly Entry[] = zh([
  { id: 'quick-meridian', icon: 'flash', title: '经络穴位', route: '/life-archive-meridian' },
  { id: 'quick-devices', icon: 'watch', title: '设备管理', route: '/life-archive-devices' },
  {
    id: 'quick-profile',
    icon: 'person',
    title: '个人档案',
    route: '/life-archive-profile',
    ofRelative: '/life-archive-family',
  },
  { id: 'quick-medical', icon: 'folder-open', title: '就医资料', route: '/life-archive-medical' },
]);

/** What lies one tap away from the archive, and how the day's plan goes. */
export function EntryCards({ isOwn, plan }: { isOwn: boolean; plan: { percent?: number } | undefined }) {
  const { palette, t, fontScale } = useSettings();
  const router = useSafeRouter();
  // One answer for all titles, including those hidden for a relative. While it is false the
  // buttons share a single row through `flex: 1`; when it is true, `half` gives each a basis of
  // 45%, so two fit in a row and a third wraps. The font scale takes part because larger type
  // needs more room.
  const isWordy = breakInEqualShares(
    ENTRIES.map(({ title }) => t(title)),
    fontScale,
  );
  return (
    <View style={styles.column}>
      <View style={styles.entries}>
        {ENTRIES.map(({ id, icon, title, route, ofRelative }) => {
          // Undefined for a relative's archive when the entry has no `ofRelative`; `way &&` then
          // renders nothing, and the remaining buttons share the space.
          const way = isOwn ? route : ofRelative;
          return (
            way && (
              <Touch
                key={id}
                testID={id}
                onPress={router.to(way)}
                style={[styles.entry, isWordy && styles.half]}
              >
                <View style={[styles.seal, { backgroundColor: palette.card, borderColor: palette.border }]}>
                  <Icon name={icon} size={20} tone="primary" />
                </View>
                <Text size="detail" weight="500" style={styles.centred}>
                  {t(title)}
                </Text>
              </Touch>
            )
          );
        })}
      </View>
      {plan && <PlanCard percent={plan.percent ?? 0} />}
    </View>
  );
}

/** So much of the bar is filled before anything is done. */
const LEAST_PERCENT = 4;

/**
 * The text prints the percentage as it came, while the bar is also given a least fill. A plan
 * without a `percent` arrives here as 0, so it reads 0% beside a bar that is told to show at least
 * 4. No plan at all means that this card is not rendered.
 */
function PlanCard({ percent }: { percent: number }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  return (
    <ArchiveCard>
      <View style={styles.plan}>
        <Icon name="calendar-outline" size={22} tone="primary" />
        <View style={styles.progress}>
          <View style={styles.line}>
            <Text size="body" weight="700">
              {t('养生计划')}
            </Text>
            <Text size="note" tone="sub">
              {`${t('进度')} ${percent}%`}
            </Text>
          </View>
          <FillBar percent={percent} least={LEAST_PERCENT} track={palette.border} height={7} />
        </View>
        <Touch
          testID="plan-go-btn"
          onPress={router.to('/cultivation')}
          style={[styles.go, { backgroundColor: palette.primaryLight }]}
        >
          <Text size="detail" weight="700" tone="primaryDeep">
            {t('去修养')}
          </Text>
        </Touch>
      </View>
    </ArchiveCard>
  );
}

/**
 * `line` may wrap, so in a long language or large type the progress text drops below the title
 * instead of being squeezed. `progress` has `flex: 1` and takes the width that the icon and the
 * button leave over.
 */
const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    gap: 14,
    paddingHorizontal: 18,
    paddingBottom: 16,
  },
  entries: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  entry: { flex: 1, alignItems: 'center', gap: 6 },
  half: { flexBasis: '45%' },
  seal: {
    width: 48,
    height: 48,
    borderRadius: 17,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  centred: { textAlign: 'center' },
  plan: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  progress: { flex: 1, gap: 7 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  go: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 22 },
});
