import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { loadRecentPhotos } from './recentPhotos';

export type ExpandAction = 'camera' | 'album' | 'file' | 'phone';

const TILES: { key: ExpandAction; label: string; icon: IconName }[] = [
  { key: 'camera', label: '拍照', icon: 'camera-outline' },
  { key: 'album', label: '相册', icon: 'images-outline' },
  { key: 'file', label: '文件', icon: 'document-text-outline' },
  { key: 'phone', label: '打电话', icon: 'call-outline' },
];

type PlusPanelProps = { onAction: (action: ExpandAction) => void; onPhoto: (uri: string) => void };

/** What else can be sent: a photo, a file, one's own voice. */
export function PlusPanel({ onAction, onPhoto }: PlusPanelProps) {
  const { palette, t } = useSettings();
  const photos = useRecentPhotos();
  return (
    <View style={styles.panel}>
      <View style={styles.tiles}>
        {TILES.map(({ key, label, icon }) => (
          <Touch key={key} onPress={() => onAction(key)} style={styles.tile}>
            <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
              <Icon name={icon} size={24} tone="primaryDeep" />
            </View>
            <Text size={12} tone="sub">
              {t(label)}
            </Text>
          </Touch>
        ))}
      </View>
      {photos.length === 0 ? (
        <Text size={13} tone="dim" style={styles.empty}>
          {t('相册暂无图片')}
        </Text>
      ) : (
        <ScrollView style={styles.grid} contentContainerStyle={styles.photos}>
          {photos.map((uri) => (
            <Touch key={uri} aria-label={t('图片')} onPress={() => onPhoto(uri)} style={styles.photo}>
              <Image source={{ uri }} contentFit="cover" style={styles.picture} />
            </Touch>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/** What the last opening showed, until the album has been read again. */
let lastPhotos: string[] = [];

function useRecentPhotos(): string[] {
  const [photos, setPhotos] = useState(lastPhotos);
  useEffect(() => {
    loadRecentPhotos()
      .then((found) => setPhotos((lastPhotos = found)))
      .catch((error) => console.error('加载相册失败:', error));
  }, []);
  return photos;
}

const styles = StyleSheet.create({
  panel: { gap: 14, paddingTop: 16, paddingBottom: 4, paddingHorizontal: 8 },
  tiles: { flexDirection: 'row' },
  tile: { flex: 1, alignItems: 'center', gap: 6 },
  seal: { width: 56, height: 56, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  empty: { textAlign: 'center', paddingVertical: 6 },
  grid: { maxHeight: 200 },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  photo: { flexBasis: '31%', flexGrow: 1, maxWidth: '33%', aspectRatio: 1 },
  picture: { flex: 1, borderRadius: 12 },
});
