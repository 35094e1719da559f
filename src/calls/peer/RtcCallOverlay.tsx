import { useEffect } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PaletteScope } from '@/core/theme/PaletteScope';

import { NIGHT } from '../look/night';
import { useVirozaCall } from '../mirror/virozaCall';

import { CallLayer } from './CallLayer';
import { CallView } from './CallView';
import { useRtcCall } from './rtcCall';

/** A call to or from somebody, over whatever screen is open. */
export function RtcCallOverlay() {
  const { t } = useSettings();
  const call = useRtcCall();
  const isShown = call.phase !== 'idle';

  // The mirror would listen to the two.
  const isMirrorOn = useVirozaCall((mirror) => mirror.phase !== 'off');
  useEffect(() => {
    if (isShown && isMirrorOn) useVirozaCall.getState().endCall();
  }, [isShown, isMirrorOn]);

  return (
    <CallLayer open={isShown} label={t(call.mode === 'video' ? '视频通话' : '语音通话')}>
      <PaletteScope dark={NIGHT}>
        <CallView call={call} />
      </PaletteScope>
    </CallLayer>
  );
}
