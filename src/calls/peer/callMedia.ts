import { mayUseCamera } from '@/core/images/mayUseCamera';
import { askForMicrophone } from '@/core/voice/voiceTakes';
import { zh } from '@/i18n/zh';
import { loadRtc, type Webrtc } from '@/native/webrtc/webrtc';

import type { CallMode } from './rtcSignal';

const LENSES = { front: 'user', back: 'environment' };
const PICTURE = {
  width: { ideal: 640 },
  height: { ideal: 480 },
  frameRate: { ideal: 24 },
};

/** Somebody has refused the microphone or the camera once: the system does not ask again. */
export class MediaRefused extends Error {
  override name = 'MediaRefused';
}

/** The microphone and, for a video call, the front camera. Rejects with what the user can be told. */
export async function acquireMedia(mode: CallMode): Promise<{ webrtc: Webrtc; stream: MediaStream }> {
  const refused = () => false;
  if (!(await askForMicrophone().catch(refused))) throw new MediaRefused(zh('麦克风权限未授权，无法通话'));
  if (mode === 'video' && !(await mayUseCamera().catch(refused)))
    throw new MediaRefused(zh('相机权限未授权，视频通话不可用'));
  const webrtc = await loadRtc().catch((cause) => {
    throw new Error(zh('当前客户端不支持音视频通话（缺少通话原生模块）'), { cause });
  });
  const video = mode === 'video' && { ...PICTURE, facingMode: LENSES.front };
  const stream = await webrtc.openMedia({ audio: true, video });
  return { webrtc, stream };
}

/** False where there is no such camera, as on most computers. */
export async function turnCamera(track: MediaStreamTrack, lens: keyof typeof LENSES): Promise<boolean> {
  try {
    await track.applyConstraints({ ...PICTURE, facingMode: { exact: LENSES[lens] } });
    return true;
  } catch {
    return false;
  }
}
