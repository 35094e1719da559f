import WebView from 'react-native-webview';

export type PageViewProps = {
  html: string;
  /** What the page has posted. */
  onMessage: (text: string) => void;
  onFail: () => void;
};

/** Shows a page of our own making, apart from the app; nothing in it leads anywhere. */
export const PageView = ({ html, onMessage, onFail }: PageViewProps) => (
  <WebView
    source={{ html }}
    // An address that is not listed would be opened outside of the app.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) => url === 'about:blank'}
    domStorageEnabled={false}
    allowFileAccess={false}
    setSupportMultipleWindows={false}
    cacheEnabled={false}
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    onError={onFail}
    onRenderProcessGone={onFail}
    onContentProcessDidTerminate={onFail}
  />
);
