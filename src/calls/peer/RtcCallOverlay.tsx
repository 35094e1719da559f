import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAnnounced } from '@/core/screen/Announced';
import { Overlay } from '@/core/screen/layers/Overlay';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { useSaidInCar } from '@/core/voice/sayAloud';
import { zh } from '@/i18n/zh';

import { NIGHT } from '../look/night';
import { useVirozaCall } from '../mirror/virozaCall';

import { CallView } from './CallView';
import { useRtcCall, type RtcEndReason } from './rtcCall';

/** What somebody who does not see the call's page leave has to be told. What failed is told by a toast. */
const ENDS: Partial<Record<RtcEndReason, string>> = zh({
  remote_cancel: '对方已取消',
  remote_reject: '对方已拒绝',
  timeout: '未接听',
  busy: '对方正在通话中',
  remote_hangup: '对方已挂断',
});

const INVITES = zh({ video: '邀请你进行视频通话', audio: '邀请你进行语音通话' });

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

  const ended = useRtcCall((calls) => calls.lastEndedCall);
  const end = ended ? ENDS[ended.reason] : undefined;
  useAnnounced(end && [ended?.peerName, t(end)].join('\n'), true);

  const news = end ?? ended?.errorMessage;
  const ending = news ? [ended?.peerName, t(news)].join('\n') : undefined;
  // No car trembles in somebody's hand.
  useSaidInCar(call.phase === 'incoming' ? [call.peerName, t(INVITES[call.mode])].join('\n') : ending);

  return (
    <Overlay
      open={isShown}
      label={[t(call.mode === 'video' ? '视频通话' : '语音通话'), call.peerName].join(' ')}
    >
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
