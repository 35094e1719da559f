import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Overlay } from '@/core/screen/layers/Overlay';
import { PaletteScope } from '@/core/theme/PaletteScope';

import { NIGHT } from '../look/night';
import { useVirozaCall } from '../mirror/virozaCall';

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
    <Overlay open={isShown} label={t(call.mode === 'video' ? '视频通话' : '语音通话')}>
      {(presence) => (
        <Animated.View style={[styles.layer, { opacity: presence }]}>
          <PaletteScope dark={NIGHT}>
            <CallView call={call} />
          </PaletteScope>
        </Animated.View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
