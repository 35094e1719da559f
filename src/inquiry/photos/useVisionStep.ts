import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';
import { useState } from 'react';

import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { readablePictures } from '@/core/images/readablePictures';
import { trackOnboarding } from '@/core/guide/onboarding';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAuth } from '@/core/session/AuthProvider';
import { zh } from '@/i18n/zh';

import { examinePhoto, takeBackPhoto, type TakenImage } from './examinePhoto';
import {
  beginPhoto,
  confirmPhoto,
  endPhoto,
  retakePhoto,
  returnToPhoto,
  skipPhoto,
  slotOf,
  unconfirmedPhoto,
  type VisionPhotos,
} from './visionPhotos';
import { INQUIRY_VISION_SLOTS, type VisionSlotKey } from './visionSlots';

const PICKED: ImagePickerOptions = { mediaTypes: 'images', quality: 0.7 };
const CUT: ImagePickerOptions = { ...PICKED, allowsEditing: true, aspect: [1, 1] };

export type VisionStepProps = {
  vision: VisionPhotos;
  /** What the photos are after a change of what they were. */
  change: (change: (vision: VisionPhotos) => VisionPhotos) => VisionPhotos;
  /** Another finding counts. */
  onFinding: () => void;
  onContinue: () => void;
};

/** What can be done with the nine photos. */
export function useVisionStep({ vision, change, onFinding, onContinue }: VisionStepProps) {
  const { t } = useSettings();
  const { session } = useAuth();
  const isRead = useRemoteConfig().flag('READS_PHOTOS', true);
  const [picking, setPicking] = useState<VisionSlotKey | null>(null);

  async function examine(key: VisionSlotKey, image: TakenImage) {
    setPicking(null);
    const photo = { uri: image.uri };
    void takeBackPhoto(vision.photos[key]);
    change((now) => beginPhoto(now, key, photo));
    const found = await examinePhoto(slotOf(key), image, session?.access_token);
    const { photos } = change((now) => endPhoto(now, key, { photo, found }));
    // Refused or replaced before anybody had looked.
    if (photos[key]?.imageKey !== found.imageKey) void takeBackPhoto(found);
  }

  /** Whoever closes the picker has only changed their mind. */
  async function examinePicked(key: VisionSlotKey, pick: () => Promise<ImagePickerResult>) {
    const [image] = await readablePictures(pick);
    if (image) void examine(key, image);
  }

  function settle(settled: VisionPhotos) {
    onFinding();
    if (settled.confirmed.length < INQUIRY_VISION_SLOTS.length) return;
    showAlert(t('望诊采集完成'), t('九处征象已逐一确认，是否进入闻诊声音采集？'), [
      { text: t('继续查看'), style: 'cancel' },
      { text: t('进入闻诊声音采集'), onPress: onContinue },
    ]);
  }

  const leave = () => {
    void trackOnboarding('inquiry.done');
    onContinue();
  };

  return {
    picking,
    setPicking,
    examine,
    /** For the place that the camera is held to. */
    async pickForCamera() {
      const { key } = INQUIRY_VISION_SLOTS[vision.slotIndex];
      await examinePicked(key, () => launchImageLibraryAsync(PICKED));
    },
    takeByCamera: (key: VisionSlotKey) =>
      examinePicked(key, async () => {
        if ((await requestCameraPermissionsAsync()).granted) return launchCameraAsync(CUT);
        tellToAllow(t('需要相机权限'), t('请在系统设置中允许澄岚使用相机'));
        return { canceled: true, assets: null };
      }),
    takeFromAlbum: (key: VisionSlotKey) => examinePicked(key, () => launchImageLibraryAsync(CUT)),

    confirm: (key: VisionSlotKey) => settle(change((now) => confirmPhoto(now, key))),
    skip(key: VisionSlotKey) {
      void takeBackPhoto(vision.photos[key]);
      settle(change((now) => skipPhoto(now, key)));
    },
    retake(key: VisionSlotKey) {
      void takeBackPhoto(vision.photos[key]);
      change((now) => retakePhoto(now, key));
    },

    goOn() {
      const open = unconfirmedPhoto(vision);
      if (open) {
        showAlert(t('还有征象未确认'), t('请先对每张已拍照片确认采集到的征象是否准确，再进入闻诊。'), [
          { text: t('知道了'), style: 'cancel' },
          { text: t('去确认'), onPress: () => void change((now) => returnToPhoto(now, open)) },
        ]);
      } else if (!vision.confirmed.length) {
        const words = isRead
          ? zh('望诊数据能显著提升辨证准确度，确定跳过吗？')
          : zh('照片只留存在你的档案里，不计入辨证，可以放心跳过。');
        showAlert(t('跳过望诊'), t(words), [
          { text: t('继续拍摄'), style: 'cancel' },
          { text: t('确定跳过'), onPress: leave },
        ]);
      } else {
        leave();
      }
    },
  };
}

export type VisionActions = ReturnType<typeof useVisionStep>;
