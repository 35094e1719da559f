import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Overlay } from '@/core/screen/layers/Overlay';
import { useIsRtl } from '@/core/screen/text/readingDirection';
import { GOLD_LINE } from '@/core/theme/tokens';

import type { HistoryGroup } from './historyGroups';
import type { SidebarNotice } from './notices';
import { Sidebar } from './Sidebar';
import { useSwipe } from './useSwipe';

type SidebarDrawerProps = {
  open: boolean;
  width: number;
  notices: readonly SidebarNotice[];
  unread: number;
  onClose: () => void;
};

/** Slides in from the side on which reading begins. */
export function SidebarDrawer({ open, width, notices, unread, onClose }: SidebarDrawerProps) {
  const { palette, t } = useSettings();
  const outside = useIsRtl() ? 1 : -1;
  const closeSwipe = useSwipe(outside, onClose);
  const [collapsed, setCollapsed] = useState<readonly HistoryGroup[]>([]);
  const toggleSection = (group: HistoryGroup) =>
    setCollapsed(
      collapsed.includes(group) ? collapsed.filter((other) => other !== group) : [...collapsed, group],
    );

  return (
    <Overlay open={open} label={t('侧边栏')} onClose={onClose}>
      {(presence) => (
        <Animated.View
          {...closeSwipe}
          style={[
            styles.panel,
            { width, backgroundColor: palette.bg },
            {
              transform: [
                {
                  translateX: presence.interpolate({ inputRange: [0, 1], outputRange: [outside * width, 0] }),
                },
              ],
            },
          ]}
        >
          <Sidebar
            notices={notices}
            unread={unread}
            collapsed={collapsed}
            onToggle={toggleSection}
            onClose={onClose}
          />
        </Animated.View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, borderEndWidth: StyleSheet.hairlineWidth, borderColor: GOLD_LINE },
});
