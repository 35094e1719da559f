import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { isWebAddress } from '@/core/navigation/addresses';
import { BLACK } from '@/core/theme/tokens';

import { Buffering } from './Buffering';
import { REFERER } from './videoAddress';

/** Sites send an unknown browser to their app. */
const WEBVIEW_USER_AGENT =
  'Mozilla/5.0 (Linux; Android 12; SM-G991B) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/120.0.0.0 Mobile Safari/537.36';

export type PageVideoProps = { page: string; title: string; onFail: () => void };

/** A video within the page that it belongs to. */
export function PageVideo({ page, onFail }: PageVideoProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <View style={styles.stage}>
      <WebView
        source={{ uri: page, headers: { Referer: REFERER } }}
        userAgent={WEBVIEW_USER_AGENT}
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        allowsFullscreenVideo
        // A page shall not open an app by itself.
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => isWebAddress(url) || url === 'about:blank'}
        onLoadEnd={() => setIsLoaded(true)}
        onError={onFail}
        onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 400 && onFail()}
        style={styles.page}
      />
      {!isLoaded && <Buffering text="正在载入播放器…" />}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  page: { backgroundColor: BLACK },
});
