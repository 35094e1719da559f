import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { accentFillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import type { PersonaImage } from '../generation/personaApi';
import type { MyFigures } from './useMyFigures';

type FigureGalleryProps = {
  images: readonly PersonaImage[];
  figures: MyFigures;
  onShare: (image: PersonaImage) => void;
};

/** What was painted to the user's own words. */
export function FigureGallery({ images, figures, onShare }: FigureGalleryProps) {
  const { t, palette } = useSettings();
  const [, accent] = accentFillOf(palette.primary);
  return (
    <Plaque title={t('我的形象库')} icon="images-outline">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {images.map((image) => (
          <View key={image.id}>
            <View
              style={[
                styles.picture,
                {
                  backgroundColor: palette.primaryLight,
                  borderColor: image.isActive ? palette.primary : palette.border,
                },
              ]}
            >
              <PictureView
                source={image.url ? { uri: image.url } : undefined}
                contentFit="cover"
                style={StyleSheet.absoluteFill}
              />
              {image.isActive && (
                <View style={[styles.flag, { backgroundColor: accent }]}>
                  <Text size="mark" weight="700" style={styles.light}>
                    {t('使用中')}
                  </Text>
                </View>
              )}
            </View>
            <View style={styles.bar}>
              <Tool
                icon="person-circle-outline"
                label={t('设为形象')}
                onPress={() => void figures.wear(image)}
              />
              <Tool icon="share-social-outline" label={t('发布')} onPress={() => onShare(image)} />
              <Tool icon="trash-outline" label={t('删除')} onPress={() => figures.askToRemove(image)} />
            </View>
          </View>
        ))}
      </ScrollView>
    </Plaque>
  );
}

const Tool = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <Touch aria-label={label} onPress={onPress} style={styles.tool}>
    <Icon name={icon} size={19} tone="sub" />
  </Touch>
);

const styles = StyleSheet.create({
  row: { gap: 12 },
  picture: { width: 96, height: 128, borderWidth: 2, borderRadius: 16, overflow: 'hidden' },
  flag: { position: 'absolute', top: 6, start: 6, paddingHorizontal: 7, paddingVertical: 2, borderRadius: 9 },
  light: { color: WHITE },
  bar: { width: 96, flexDirection: 'row' },
  tool: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
});
