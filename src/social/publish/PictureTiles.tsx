import type { ImagePickerOptions } from 'expo-image-picker';
import { StyleSheet, View } from 'react-native';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { mayUseCamera } from '@/core/images/mayUseCamera';
import { readablePictures } from '@/core/images/readablePictures';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { CornerCross } from '@/core/screen/press/CornerCross';
import { Touch } from '@/core/screen/Touch';
import { tpl } from '@/i18n/tpl';

import { MOST_IMAGES } from '../feed/contentRules';
import { FeedText } from '../look/FeedLook';
import { feedStyles } from '../look/feedColors';

const PHOTO: ImagePickerOptions = { mediaTypes: 'images', quality: 0.8 };

type PictureTilesProps = { pictures: readonly string[]; onChange: (pictures: string[]) => void };

/** The pictures of a post that is being written, and the two ways to more. */
export function PictureTiles({ pictures, onChange }: PictureTilesProps) {
  const styles = useStyles();
  const { t } = useSettings();
  const add = (assets: readonly { uri: string }[]) =>
    // A browser knows no limit to a choice.
    onChange([...pictures, ...assets.map(({ uri }) => uri)].slice(0, MOST_IMAGES));

  const choose = async () => {
    const picker = await import('expo-image-picker');
    const selectionLimit = MOST_IMAGES - pictures.length;
    const options = { ...PHOTO, allowsMultipleSelection: true, selectionLimit };
    add(await readablePictures(() => picker.launchImageLibraryAsync(options)));
  };
  const take = async () => {
    if (!(await mayUseCamera())) return tellToAllow(t('需要相机权限'), t('用于拍摄要分享的图片'));
    const picker = await import('expo-image-picker');
    add(await readablePictures(() => picker.launchCameraAsync(PHOTO)));
  };
  return (
    <View style={styles.grid}>
      {pictures.map((uri, place) => (
        <View key={uri} style={styles.tile}>
          <PictureView
            source={{ uri }}
            contentFit="cover"
            alt={tpl(t, '第 {n} 张图片', { n: String(place + 1) })}
            style={styles.picture}
          />
          <CornerCross
            label={t('移除图片')}
            onPress={() => onChange(pictures.filter((_, other) => other !== place))}
          />
        </View>
      ))}
      {pictures.length < MOST_IMAGES && (
        <>
          <AddTile icon="images-outline" label={t('相册')} onPress={() => void choose()} />
          <AddTile icon="camera-outline" label={t('拍摄')} onPress={() => void take()} />
        </>
      )}
    </View>
  );
}

const AddTile = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => {
  const styles = useStyles();
  return (
    <Touch onPress={onPress} style={[styles.tile, styles.add]}>
      <Icon name={icon} size={24} tone="primaryDeep" />
      <FeedText look="actionText">{label}</FeedText>
    </Touch>
  );
};

const useStyles = feedStyles((colors, qcStyles) =>
  StyleSheet.create({
    grid: { ...qcStyles.imageGrid, gap: 10 },
    tile: { width: 88, height: 88 },
    picture: { flex: 1, borderRadius: 12 },
    add: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      borderRadius: 12,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: colors.line,
      backgroundColor: colors.card,
    },
  }),
);
