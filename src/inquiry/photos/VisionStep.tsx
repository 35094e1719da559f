import { useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { tpl } from '@/i18n/tpl';

import { PrimaryBtn } from '../look/inquiryButtons';

import { CameraGuide } from './CameraGuide';
import { PhotoSourceSheet } from './PhotoSourceSheet';
import { useVisionStep, type VisionStepProps } from './useVisionStep';
import { VisionConfirmCard } from './VisionConfirmCard';
import { VisionGrid } from './VisionGrid';
import { INQUIRY_VISION_SLOTS } from './visionSlots';

const ALL = INQUIRY_VISION_SLOTS.length;

/** Nine photos of face, tongue and hands: through the app's own camera, or one by one where it may not be used. */
export function VisionStep({
  page,
  ...props
}: VisionStepProps & { page: RefObject<ScrollViewInstance | null> }) {
  const { vision } = props;
  const { t } = useSettings();
  const actions = useVisionStep(props);
  const [permission, ask] = useCameraPermissions();
  const shouldAsk = !!permission && !permission.granted && permission.canAskAgain;
  useEffect(() => {
    if (shouldAsk) void ask();
  }, [shouldAsk, ask]);

  // The question lies below the picture, and so out of sight on most phones.
  const asked = vision.analyzing.length ? undefined : vision.awaiting.at(0);
  const bringIntoView = useEffectEvent(() => {
    if (asked) page.current?.scrollToEnd();
    else page.current?.scrollTo({ y: 0 });
  });
  useEffect(() => {
    const drawn = requestAnimationFrame(() => bringIntoView());
    return () => cancelAnimationFrame(drawn);
  }, [asked]);

  const allow = async () => {
    const { granted } = await ask();
    if (!granted) tellToAllow(t('需要相机权限'), t('请在系统设置中允许澄岚使用相机'));
  };
  const confirmed = vision.confirmed.length;
  return (
    <>
      {permission?.granted ? (
        <CameraGuide vision={vision} change={props.change} actions={actions} />
      ) : (
        <VisionGrid vision={vision} isAsking={!permission} onAsk={allow} onSlot={actions.setPicking} />
      )}
      <VisionConfirmCard vision={vision} actions={actions} />
      <PrimaryBtn
        label={
          confirmed >= ALL
            ? t('望诊完成，进入闻诊声音采集')
            : confirmed
              ? tpl(t, '进入闻诊声音采集（已确认 {n}/9）', { n: confirmed })
              : t('跳过望诊，进入闻诊声音采集')
        }
        onPress={actions.goOn}
      />
      <PhotoSourceSheet actions={actions} />
    </>
  );
}
