/*
 * Draws a sideways row of tabs, one for each ranking scope it is given. It holds no choice of its
 * own: the parent passes the chosen scope in, a press reports the new one through `onChoose`, and
 * the highlight moves when the parent renders again.
 */
import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { SideRow } from '@/core/screen/lists/SideRow';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { fillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { SolidIcon } from '../look/SolidIcon';
import type { RankScope } from '../pointsApi';
import type { ScopeTab } from './rankScopes';
import { useScopeName } from './useScopeName';

/**
 * `chosen` should be the scope of one of `scopes`; otherwise no tab is marked as selected.
 */
type ScopeTabsProps = {
  scopes: readonly ScopeTab[];
  chosen: RankScope;
  onChoose: (scope: RankScope) => void;
};

export function ScopeTabs({ scopes, chosen, onChoose }: ScopeTabsProps) {
  const { palette } = useSettings();
  return (
    <SideRow role="tablist" padding={16} contentContainerStyle={styles.tabs}>
      {scopes.map((tab) => {
        const { scope, icon } = tab;
        const isChosen = scope === chosen;
        // Icon and name share this colour, which has to contrast with the tab's ground: white on
        // the primary fill, deep primary on the card colour.
        const color = isChosen ? WHITE : palette.primaryDeep;
        return (
          <Touch
            key={scope}
            role="tab"
            aria-selected={isChosen}
            onPress={() => onChoose(scope)}
            style={[styles.tab, { backgroundColor: isChosen ? fillOf(palette.primary) : palette.card }]}
          >
            <SolidIcon name={icon} size={13} color={color} />
            <TabName tab={tab} color={color} />
          </Touch>
        );
      })}
    </SideRow>
  );
}

/**
 * A component of its own because `useScopeName` is a hook. Called inside the `map` above, the
 * number of hook calls would change with the number of tabs, which React does not allow.
 */
function TabName({ tab, color }: { tab: ScopeTab; color: string }) {
  const { t } = useSettings();
  return (
    <Text size="body" weight="600" style={{ color }}>
      {useScopeName(tab) ?? t('总榜')}
    </Text>
  );
}

const styles = StyleSheet.create({
  tabs: { gap: 8 },
  tab: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 16,
    borderRadius: 22,
  },
});
