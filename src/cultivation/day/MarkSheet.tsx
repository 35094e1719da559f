/*
 * Collects a note and up to three pictures or videos for one task on one date and saves them as a
 * mark. Each file is uploaded as soon as it is picked, so saving sends only the note and the keys
 * that the uploads returned. The picked file goes from add to uploaded, which gives back a list
 * item with its key and something to show. Uploading and saving are separate steps with their own
 * failure alerts, and the save button waits while an upload is under way.
 */
import type { ImageProps } from 'expo-image';
import type { ImagePickerAsset } from 'expo-image-picker';
import { useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused, reasonOf } from '@/core/requests/callServer';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { CornerCross } from '@/core/screen/press/CornerCross';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';
import { tg } from '@/i18n/translate';

import { createMark, uploadMarkMedia } from '../cultivationApi';
import type { CultivationTask } from '../cultivationTask';

import { chooseMedia, takeMedia } from './pickMedia';
import { videoStillOf } from './videoStill';

/**
 * The text box enforces this while typing. The note is trimmed only when it is saved, so spaces at
 * either end count towards the limit.
 */
const LONGEST_NOTE = 200;
const MOST_MEDIA = 3;

/** A task on the day on which it is checked in. */
export type MarkOccasion = { task: CultivationTask; date: string };

/**
 * The occasion is also the open flag: undefined keeps the sheet shut. The same object is handed
 * back through onSaved, so the parent learns which task and date were marked.
 */
type MarkSheetProps = {
  occasion: MarkOccasion | undefined;
  onClose: () => void;
  onSaved: (occasion: MarkOccasion) => void;
};

/** Asks how a practice went: a few words, and up to three pictures. */
export function MarkSheet({ occasion, onClose, onSaved }: MarkSheetProps) {
  const { t } = useSettings();
  // This runs while the sheet is closed too, hence the fallback for a missing occasion.
  const name = t(occasion?.task.taskName ?? '');
  return (
    <Sheet open={!!occasion} title={`${t('留印记')} · ${name}`} isHeld onClose={onClose}>
      {occasion && (
        // What is still on its way for one task never lands in the next one's.
        <MarkForm
          key={`${occasion.date}/${occasion.task.id}`}
          occasion={occasion}
          onSaved={() => onSaved(occasion)}
        />
      )}
    </Sheet>
  );
}

/**
 * The key comes from the upload and does three jobs: it is sent with the mark, tells the tiles
 * apart in the list, and picks out the item to remove.
 */
type MarkMediaItem = { key: string; source: ImageProps['source']; kind: 'image' | 'video' };

/**
 * Holds the draft in local state only, so nothing of the note outlives this form unless it is
 * saved.
 */
function MarkForm({ occasion: { task, date }, onSaved }: { occasion: MarkOccasion; onSaved: () => void }) {
  const { t } = useSettings();
  const [note, setNote] = useState('');
  const [media, setMedia] = useState<readonly MarkMediaItem[]>([]);
  // True from the moment a file is chosen until its upload settles. It holds back both sources and
  // the save button, since a save in that time would send a list without the file on its way.
  const [isUploading, setIsUploading] = useState(false);
  // The closing call to onSaved comes after the awaited request, so a failed save never reaches it
  // and the note and media stay in the form for another try.
  const saving = useWrite(
    async () => {
      const { id: taskId, subType, microType } = task;
      // Keys of videos travel in this list beside those of images, in the order in which the
      // uploads were added.
      const imageKeys = media.map(({ key }) => key);
      // A note of spaces alone is sent as an empty one. Neither words nor media are required, so a
      // bare mark can be saved.
      await createMark({ taskId, date, note: note.trim(), imageKeys, subType, microType });
      onSaved();
    },
    {
      stale: [['cultivation']],
      otherwise: '请检查网络后重试',
      onFailure: (reason) => showAlert(t('印记没有保存'), t(reason)),
    },
  );

  // Shared by camera and album, which differ only in the pick function they pass. Picking and
  // uploading sit in one try, so a failure of either ends in the same alert.
  const add = async (pick: () => Promise<ImagePickerAsset | undefined>) => {
    // The source buttons are not disabled by a full list, so the limit is kept here: with 3 items
    // held, 3 >= 3 returns before the picker opens.
    if (isUploading || media.length >= MOST_MEDIA) return;
    try {
      const asset = await pick();
      if (!asset) return;
      setIsUploading(true);
      const item = await uploaded(asset);
      // Appends to the list as it is now, not as it was when the pick began. A tile removed during
      // the upload would otherwise come back.
      setMedia((held) => [...held, item]);
    } catch (error) {
      // A refusal carries its own reason, which is shown to the user. Anything else is logged and
      // reported as a network problem.
      if (!isRefused(error)) console.error('[mark] pick media failed:', error);
      const reason = isRefused(error) ? reasonOf(error, tg('请重试')) : tg('网络异常，请重试');
      showAlert(tg('上传失败'), reason);
    } finally {
      // Also runs after a cancelled pick, where the flag was never raised and lowering it changes
      // nothing.
      setIsUploading(false);
    }
  };

  // React Native asks the deepest view first, so buttons and the text box keep their own touches.
  // The form takes the rest and puts the keyboard away on release.
  return (
    <View style={styles.form} onStartShouldSetResponder={() => true} onResponderRelease={Keyboard.dismiss}>
      <TextBox
        multiline
        maxLength={LONGEST_NOTE}
        placeholder={t('记录当下的感受（可留空）')}
        value={note}
        onChangeText={setNote}
      />
      <View style={styles.row}>
        <Source
          icon="camera-outline"
          label={t('相机')}
          disabled={isUploading}
          onPress={() => void add(takeMedia)}
        />
        <Source
          icon="images-outline"
          label={t('相册')}
          disabled={isUploading}
          onPress={() => void add(chooseMedia)}
        />
        {isUploading && <ActivityIndicator />}
      </View>
      {media.length > 0 && (
        <View style={styles.row}>
          {media.map(({ key, source, kind }) => (
            <View key={key} style={styles.tile}>
              <PictureView source={source} contentFit="cover" style={styles.picture} />
              {kind === 'video' && (
                <View style={styles.play}>
                  <Icon name="play" size={18} color={WHITE} />
                </View>
              )}
              <CornerCross
                label={t('移除图片')}
                onPress={() => setMedia(media.filter((item) => item.key !== key))}
              />
            </View>
          ))}
        </View>
      )}
      <Button
        label={saving.isBusy ? `${t('保存中')}…` : t('保存印记')}
        disabled={saving.isBusy || isUploading}
        onPress={() => void saving.run()}
      />
    </View>
  );
}

/**
 * Uploads first and looks for a preview afterwards. A failed upload rejects and reaches the alert
 * in add, while a failed still is swallowed, so it can't cost the user a file that has already
 * been stored.
 */
async function uploaded({ uri, fileName, mimeType, type }: ImagePickerAsset): Promise<MarkMediaItem> {
  // Either sign is enough: an asset without a type but with the mime type 'video/mp4' counts as a
  // video, and one with neither counts as an image.
  const isVideo = type === 'video' || !!mimeType?.startsWith('video/');
  const key = await uploadMarkMedia({ uri, fileName, mimeType, isVideo });
  // The tile shows the local file, so the preview needs no download.
  if (!isVideo) return { key, source: { uri }, kind: 'image' };
  // Without a still the badge alone says that there is a video.
  const source = await videoStillOf(uri).catch(() => ({ uri }));
  return { key, source, kind: 'video' };
}

type SourceProps = { icon: IconName; label: string; disabled: boolean; onPress: () => void };

function Source({ icon, label, disabled, onPress }: SourceProps) {
  const { palette } = useSettings();
  return (
    <Touch
      disabled={disabled}
      onPress={onPress}
      style={[styles.source, { backgroundColor: palette.primaryLight }]}
    >
      <Icon name={icon} size={18} tone="primaryDeep" />
      <Text size="body" weight="600" tone="primaryDeep">
        {label}
      </Text>
    </Touch>
  );
}

/**
 * The play overlay covers the whole tile but takes no touches itself.
 */
const styles = StyleSheet.create({
  form: { gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  source: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    minHeight: 44,
    paddingHorizontal: 18,
    borderRadius: 22,
  },
  tile: { width: 84, height: 84 },
  picture: { flex: 1, borderRadius: 16, backgroundColor: PAINT.iris },
  play: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
