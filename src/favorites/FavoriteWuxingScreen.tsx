import { ScrollView, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { zh } from '@/i18n/zh';

import { FavoriteFooter } from './FavoriteFooter';
import { NothingSaved } from './NothingSaved';
import { SavedType } from './SavedType';
import { StarButton } from './StarButton';
import { useFavorite } from './useFavorite';

/** The user's type as it was found when they saved it. */
export function FavoriteWuxingScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { favorite, askToRemove, canRemove } = useFavorite('wuxing');
  const hasType = !!favorite.data?.payload;
  return (
    <Screen>
      <PageHeader
        title={t('五行气质收藏')}
        right={<StarButton disabled={!canRemove} onPress={askToRemove} />}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[page.column, { flexGrow: 1 }]}>
        <Loaded
          resource={favorite}
          isEmpty={() => !hasType}
          empty={<NothingSaved title={zh('收藏内容为空')} />}
        >
          {(item) => <SavedType item={item!} />}
        </Loaded>
      </ScrollView>
      {hasType && (
        <FavoriteFooter>
          <View style={{ flex: 1 }}>
            <Button
              icon="planet-outline"
              label={t('查看最新五行气质')}
              onPress={router.to('/life-archive-constitution')}
            />
          </View>
        </FavoriteFooter>
      )}
    </Screen>
  );
}
