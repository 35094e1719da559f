import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';

import { isClosedToChildren } from '@/core/navigation/closedToChildren';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { buildAssetUrl } from '@/core/requests/assetUrl';
import { TabGround } from '@/core/screen/frame/TabGround';
import { IconButton } from '@/core/screen/IconButton';
import { PictureView } from '@/core/screen/PictureView';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Screen } from '@/core/screen/Screen';
import { Row } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { bgImageOpacityFor, scrimColorsFor } from '@/core/theme/palettes';
import { rs, useResponsive } from '@/core/theme/responsive';

import { OfficerBadgeMark } from './officer/OfficerBadgeMark';
import { PersonaFigure } from './PersonaFigure';
import { PROFILE_MENU } from './profileMenu';
import { UserCard } from './UserCard';

/** The user's own page: who they are, and the ways into all that is theirs. */
export function ProfileScreen() {
  const { t, palette, resolvedTheme, childPrivacy } = useSettings();
  const { contentW, fullBleedH, insets, scale } = useResponsive();
  const router = useSafeRouter();
  const title = useScreenTitle(t('真我'));
  const scrim = scrimColorsFor(resolvedTheme);
  const menu = PROFILE_MENU.map((rows) =>
    rows.filter(({ route }) => !(childPrivacy && isClosedToChildren(route))),
  );

  return (
    <Screen safeAreaEdges={['left', 'right']}>
      <PictureView
        source={buildAssetUrl('/api/v1/assets/zhenwo-bg.jpg')}
        contentFit="cover"
        style={[styles.land, { height: fullBleedH, opacity: bgImageOpacityFor(resolvedTheme) }]}
      />
      {scrim && <LinearGradient colors={scrim} style={[styles.land, { height: fullBleedH }]} />}
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.column,
          { width: contentW, paddingTop: insets.top + 6, paddingBottom: rs(76, scale) + insets.bottom },
        ]}
      >
        <View style={styles.head}>
          <Text {...title} size="title" weight="700">
            {t('真我')}
          </Text>
          <View style={[styles.gear, { backgroundColor: palette.card, borderColor: palette.border }]}>
            <IconButton icon="settings-outline" label={t('设置')} onPress={router.to('/settings')} />
          </View>
        </View>
        <PersonaFigure onPress={router.to('/life-archive-digital')} />
        <View>
          <UserCard onPress={router.to('/profile-edit')} />
          <OfficerBadgeMark onPress={router.to('/favorites', { tab: 'certificate' })} style={styles.medal} />
        </View>
        {menu
          .filter(({ length }) => length)
          .map((rows) => (
            <View
              key={rows[0].route}
              style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
            >
              {rows.map(({ label, icon, route }) => (
                <Row
                  key={route}
                  icon={icon}
                  label={t(label)}
                  last={route === rows.at(-1)?.route}
                  onPress={router.to(route)}
                />
              ))}
            </View>
          ))}
      </ScrollView>
      <TabGround />
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center', paddingHorizontal: 16, gap: 14 },
  land: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 4,
    minHeight: 44,
  },
  gear: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  medal: { position: 'absolute', top: 0, end: 0 },
  card: { borderRadius: 18, borderWidth: 1, overflow: 'hidden' },
});
