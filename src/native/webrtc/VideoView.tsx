import { lazy, Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoViewProps = {
  stream: MediaStream;
  /** As people know their own face. */
  isMirrored?: boolean;
  style?: StyleProp<ViewStyle>;
};

// Whoever has a stream has loaded the module.
const NativeView = lazy(async () => ({ default: (await import('react-native-webrtc')).RTCView }));

/** The picture of a stream, cropped to fill its place. */
export function VideoView({ stream, isMirrored, style }: VideoViewProps) {
  const streamURL = (stream as MediaStream & { toURL(): string }).toURL();
  return (
    <Suspense fallback={null}>
      <NativeView
        streamURL={streamURL}
        mirror={isMirrored}
        objectFit="cover"
        zOrder={isMirrored ? 1 : 0}
        style={style}
      />
    </Suspense>
  );
}
