import type { CameraView } from 'expo-camera';
import { useIsFocused } from 'expo-router';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DEVICE_UI_ENABLED } from '@/core/config/variant';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { REACH } from '@/core/theme/responsive';
import { noteCustomer, onceStaffComes } from '@/store/account/staffPresence';
import { isBackupDue } from '@/store/customers/backup/backup';
import { constitutionOf, type VirozaCustomer } from '@/store/customers/archive/customer';

import { CustomerSheet } from '../customers/CustomerSheet';
import { StoreSheet } from '../desk/StoreSheet';
import { DeviceSheet } from '../devices/DeviceSheet';
import { useStoreDevices } from '../devices/useStoreDevices';
import { SessionButton } from '../overlays/SessionButton';
import { SessionOverlay } from '../overlays/SessionOverlay';
import { ReportSheet } from '../report/ReportSheet';
import { confirmLoss } from '../session/confirmLoss';
import { useCustomerSession } from '../session/useCustomerSession';
import { createGuidance, useGuidance } from '../speech/guidance';
import { Subtitles } from '../speech/Subtitles';
import { ConsoleTopBar } from './ConsoleTopBar';
import { Controls } from './Controls';
import { Stage, StageTag, type ConsoleStage } from './Stage';
import { useStageCamera } from './stageCamera';
import { useLeftAlone } from './useLeftAlone';

const SPEAKING_MS = 2200;

/** The build decides once whether a store has devices. */
const useDevices = DEVICE_UI_ENABLED ? useStoreDevices : () => undefined;

/** The panels that lie over the console, one at a time. */
type OpenSheet = 'none' | 'store' | 'customers' | 'devices' | 'report';

export type ConsoleProps = {
  /** The first thing that the mirror says. */
  greeting: string;
  onRest: () => void;
};

/** The mirror while staff work with it. Going to rest ends all that it holds. */
export function Console({ greeting, onRest }: ConsoleProps) {
  const router = useSafeRouter();
  const [guidance] = useState(createGuidance);
  const { isPaused } = useGuidance(guidance);
  const [stage, setStage] = useState<ConsoleStage>('speaking');
  const [sheet, setSheet] = useState<OpenSheet>('none');
  const [hasSubtitles, setHasSubtitles] = useState(true);
  const cameraView = useRef<CameraView>(null);
  const camera = useStageCamera(cameraView);
  const devices = useDevices(guidance);
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const isWide = width > height;

  const closeSheet = () => setSheet('none');
  const showReport = () => {
    setStage('speaking');
    setSheet('report');
  };
  const session = useCustomerSession({ guidance, camera, devices, onReport: showReport });
  const { customer, progress, isOpen } = session;

  useLayoutEffect(() => {
    guidance.say(greeting);
    return guidance.end;
  }, [guidance, greeting]);
  useEffect(() => {
    if (stage !== 'speaking') return;
    const calm = setTimeout(() => setStage('idle'), SPEAKING_MS);
    return () => clearTimeout(calm);
  }, [stage]);

  useEffect(
    () =>
      onceStaffComes(() => {
        void isBackupDue().then((isDue) => isDue && remindOfBackup(() => setSheet('store')));
      }),
    [],
  );

  // Whoever talks with the mirror on the screen above is there.
  const isOnTop = useIsFocused();
  const noteTouch = useLeftAlone(isOnTop && progress, () => isOnTop && onRest());

  const talk = () => {
    noteCustomer(customer?.id);
    camera.turnOff();
    router.push('/viroza-realtime');
  };
  const endAndRest = () => {
    session.cancel();
    onRest();
  };
  const greet = ({ name, bound, birth }: VirozaCustomer) => {
    const chart = birth ? '没有装 APP，我按生辰排了八字。' : '没有装 APP，也没有生辰，先不排八字。';
    guidance.say(`${name} 的档案建好了。${bound ? '已授权，能读他允许的资料。' : chart}`);
  };

  return (
    <View
      onTouchStart={noteTouch}
      onPointerDown={noteTouch}
      style={[
        styles.console,
        { paddingTop: insets.top + 14 * REACH, paddingBottom: insets.bottom + 18 * REACH },
      ]}
    >
      <ConsoleTopBar
        customer={customer}
        onCustomer={isOpen ? undefined : () => setSheet('customers')}
        onTalk={isOpen ? undefined : talk}
        onStore={() => setSheet('store')}
        onRest={isOpen ? () => confirmLoss('结束这一轮，回到待机？', endAndRest) : onRest}
      />
      <View style={[styles.work, isWide && styles.wide]}>
        <Stage
          stage={session.isRunning ? 'speaking' : stage}
          phase={progress?.phase}
          isVoicePaused={isPaused}
          cameraView={cameraView}
          isCameraOn={camera.isOn || !!progress?.vision}
          isFlashing={camera.isFlashing}
        >
          {customer && !isOpen && (
            <StageTag label={constitutionOf(customer)} onPress={() => setSheet('customers')} />
          )}
          <SessionOverlay
            session={session}
            voice={{ isOn: !isPaused, toggle: () => guidance.setPaused(!isPaused) }}
            onLogin={() => setSheet('store')}
          />
        </Stage>
        <View style={[styles.talk, isWide && styles.beside]}>
          {hasSubtitles && <Subtitles guidance={guidance} />}
          <SessionButton session={session} onChoose={() => setSheet('customers')} />
          {!isOpen && (
            <Controls
              guidance={guidance}
              camera={camera}
              subtitles={{ areOn: hasSubtitles, toggle: () => setHasSubtitles(!hasSubtitles) }}
              devices={
                devices && {
                  isLinked: devices.ring.linked,
                  open() {
                    setSheet('devices');
                    void devices.probePulse();
                  },
                }
              }
              onListening={(isListening) => setStage(isListening ? 'listening' : 'idle')}
            />
          )}
        </View>
      </View>

      <StoreSheet visible={sheet === 'store'} onClose={closeSheet} />
      <CustomerSheet
        visible={sheet === 'customers'}
        activeId={customer?.id}
        onClose={closeSheet}
        onSelect={({ id }) => session.select(id)}
        onStart={(chosen) => {
          closeSheet();
          void session.start(chosen);
        }}
        onReport={({ id }, report) => {
          session.select(id, report);
          setSheet('report');
        }}
        onSave={greet}
        onRemove={(id) => id === customer?.id && session.select()}
      />
      {devices && <DeviceSheet visible={sheet === 'devices'} devices={devices} onClose={closeSheet} />}
      <ReportSheet visible={sheet === 'report'} session={session} guidance={guidance} onClose={closeSheet} />
    </View>
  );
}

const remindOfBackup = (onOpen: () => void) =>
  showAlert('该备份了', '到店记录和报告只在这台镜子上，已经一个月没有备份。', [
    { text: '以后再说', style: 'cancel' },
    { text: '去备份', onPress: onOpen },
  ]);

const styles = StyleSheet.create({
  console: { flex: 1, gap: 16 * REACH, paddingHorizontal: 18 * REACH },
  work: { flex: 1, gap: 16 * REACH },
  wide: { flexDirection: 'row' },
  talk: { gap: 16 * REACH },
  beside: { width: '36%', justifyContent: 'flex-end' },
});
