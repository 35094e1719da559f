import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { openOutside } from '@/core/navigation/addresses';

import { isOpenableWebUrl } from './webAddresses';

export type PageFrameProps = {
  address: string;
  title: string;
  /** The page leads back into the app. */
  onAppLink: (link: string) => void;
  onLoading: (isLoading: boolean) => void;
  onFail: () => void;
};

const APP_LINK = /^chenglan:/i;

/** A page of ours. It can do nothing to the app but name a link of it. */
export function PageFrame({ address, onAppLink, onLoading, onFail }: PageFrameProps) {
  const mayLoad = (url: string) => {
    if (url === 'about:blank' || isOpenableWebUrl(url)) return true;
    if (APP_LINK.test(url)) onAppLink(url);
    else void openOutside(url);
    return false;
  };
  return (
    <WebView
      source={{ uri: address }}
      domStorageEnabled
      allowFileAccess={false}
      allowFileAccessFromFileURLs={false}
      allowUniversalAccessFromFileURLs={false}
      // Else links of other kinds never come to be judged.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
      onLoadStart={() => onLoading(true)}
      onLoadEnd={() => onLoading(false)}
      onError={onFail}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
