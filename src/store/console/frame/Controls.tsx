import { VOICE_UI_ENABLED } from '@/core/config/variant';
import { pause } from '@/core/requests/pause';

import { useGuidance, type Guidance } from '../speech/guidance';
import { ControlRow, type Control } from './ControlRow';
import type { StageCamera } from './stageCamera';

type ControlsProps = {
  guidance: Guidance;
  camera: StageCamera;
  subtitles: { areOn: boolean; toggle: () => void };
  /** Absent in a store without devices. */
  devices?: { isLinked: boolean; open: () => void };
  onListening: (isListening: boolean) => void;
};

/** What staff switch at the foot of the console. */
export function Controls({ guidance, camera, subtitles, devices, onListening }: ControlsProps) {
  const { isPaused } = useGuidance(guidance);

  const takePicture = async () => {
    if (!(await camera.turnOn())) return;
    await pause(500);
    guidance.say((await camera.snap()) ? '拍好了。' : '这张没拍成，请再试一次。');
  };
  const toggleCamera = async () => {
    if (camera.isOn) {
      camera.turnOff();
      guidance.say('镜头关了。');
    } else if (await camera.turnOn()) guidance.say('镜头开了。');
  };
  const toggleVoice = () => {
    onListening(isPaused);
    guidance.say(isPaused ? '继续听你说。' : '好，我先不听了，需要时按一下。');
    guidance.setPaused(!isPaused);
  };

  const others: (Control | false)[] = [
    VOICE_UI_ENABLED && {
      icon: isPaused ? 'mic-off-outline' : 'mic-outline',
      label: isPaused ? '已暂停' : '语音',
      isActive: !isPaused,
      onPress: toggleVoice,
    },
    {
      icon: 'videocam-outline',
      label: camera.isOn ? '镜头开' : '视频',
      isActive: camera.isOn,
      onPress: toggleCamera,
    },
    {
      icon: 'chatbox-ellipses-outline',
      label: subtitles.areOn ? '文字' : '文字关',
      isActive: subtitles.areOn,
      onPress: subtitles.toggle,
    },
    !!devices && {
      icon: 'bluetooth-outline',
      label: '设备',
      isActive: devices.isLinked,
      badge: devices.isLinked ? 1 : 0,
      onPress: devices.open,
    },
  ];
  return (
    <ControlRow
      shutter={{ icon: 'camera-outline', label: '拍照', onPress: takePicture }}
      others={others.filter((control) => control !== false)}
    />
  );
}
