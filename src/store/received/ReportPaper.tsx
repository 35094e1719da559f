import WebView from 'react-native-webview';

/** Shows a store's page as it came: nothing in it runs, and nothing leads elsewhere. */
export const ReportPaper = ({ html }: { html: string; title: string }) => (
  <WebView
    source={{ html }}
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:blank')}
    javaScriptEnabled={false}
    domStorageEnabled={false}
    allowFileAccess={false}
    setSupportMultipleWindows={false}
  />
);
