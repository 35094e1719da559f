import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { zh } from '@/i18n/zh';

const ACTIONS = zh({
  camera: { label: '拍照', icon: 'camera-outline' },
  album: { label: '相册', icon: 'images-outline' },
  file: { label: '文件', icon: 'document-text-outline' },
  phone: { label: '打电话', icon: 'call-outline' },
} satisfies Record<string, { label: string; icon: IconName }>);

export type PlusAction = keyof typeof ACTIONS;

type PlusPanelProps = {
  /** Photos that are one tap away. */
  photos: readonly string[];
  /** Stands where there are none. */
  noPhotos?: string;
  onAction: (action: PlusAction) => void;
  onPhoto: (uri: string) => void;
};

/** What else can be sent: a photo, a file, one's own voice. */
export function PlusPanel({ photos, noPhotos, onAction, onPhoto }: PlusPanelProps) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.panel}>
      <View style={styles.tiles}>
        {(Object.keys(ACTIONS) as PlusAction[]).map((key) => (
          <Touch key={key} onPress={() => onAction(key)} style={styles.tile}>
            <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
              <Icon name={ACTIONS[key].icon} size={24} tone="primaryDeep" />
            </View>
            <Text size="note" tone="sub">
              {t(ACTIONS[key].label)}
            </Text>
          </Touch>
        ))}
      </View>
      {photos.length === 0 ? (
        !!noPhotos && (
          <Text size="detail" tone="sub" style={styles.empty}>
            {noPhotos}
          </Text>
        )
      ) : (
        <ScrollView style={styles.grid} contentContainerStyle={styles.photos}>
          {photos.map((uri, index) => (
            <Touch key={index} aria-label={t('图片')} onPress={() => onPhoto(uri)} style={styles.photo}>
              <PictureView source={{ uri }} contentFit="cover" transition={150} style={styles.picture} />
            </Touch>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 14, paddingTop: 16, paddingBottom: 8, paddingHorizontal: 8 },
  // On a page that was zoomed in they take two rows.
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  tile: { flexGrow: 1, flexBasis: '25%', minWidth: 60, alignItems: 'center', gap: 6 },
  seal: { width: 56, height: 56, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  empty: { textAlign: 'center', paddingVertical: 6 },
  grid: { maxHeight: 200 },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  photo: { flexBasis: '31%', flexGrow: 1, maxWidth: '33%', aspectRatio: 1 },
  picture: { flex: 1, borderRadius: 14 },
});
