import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FRAME_SCRIPT, TOUCH } from './frameScript';
import type { PageViewProps } from './PageView';

/** A4 at 96 dots an inch. */
const PAGE_WIDTH = 794;

/** A scroll bar would take its width from the paper. */
const HEAD = `<style>html { scrollbar-width: none }</style><script>${FRAME_SCRIPT}</script>`;

/** A frame without rights of ours, as wide as the paper and scaled from outside. */
export function PageView({ html, onMessage }: PageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [scale, setScale] = useState(0);

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source !== frame.current?.contentWindow) return;
    // Whoever reads in the frame is still at the mirror.
    if (data === TOUCH) frame.current?.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
    else onMessage(String(data));
  });
  useEffect(() => {
    addEventListener('message', receive);
    return () => removeEventListener('message', receive);
  }, []);

  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => setScale(nativeEvent.layout.width / PAGE_WIDTH)}>
      {scale > 0 && (
        <iframe
          ref={frame}
          title="报告"
          sandbox="allow-scripts"
          srcDoc={html.replace('<head>', (head) => head + HEAD)}
          style={{
            width: PAGE_WIDTH,
            height: `${100 / scale}%`,
            flex: 'none',
            border: 0,
            transformOrigin: 'top left',
            transform: `scale(${scale})`,
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
