import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';

/** Tells the frame around the tabs when the whole screen is needed: its bar hides meanwhile. */
export function useFrameEvent(name: 'keyboardVisible' | 'recordingVisible', isOn: boolean) {
  useEffect(() => {
    DeviceEventEmitter.emit(name, isOn);
    return () => {
      if (isOn) DeviceEventEmitter.emit(name, false);
    };
  }, [name, isOn]);
}
