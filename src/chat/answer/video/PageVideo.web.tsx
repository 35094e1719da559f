import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { pageRightsOf } from '@/core/screen/frame/pageRights';

import { Buffering } from './Buffering';
import type { PageVideoProps } from './PageVideo';

/** A browser does not tell whether a page of another site has failed: `onFail` is never called. */
export function PageVideo({ page, title }: PageVideoProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <View style={styles.stage}>
      <iframe
        src={page}
        title={title}
        sandbox={pageRightsOf(page)}
        allow="autoplay; fullscreen; picture-in-picture"
        referrerPolicy="no-referrer"
        onLoad={() => setIsLoaded(true)}
        style={{ flex: 1, border: 0 }}
      />
      {!isLoaded && <Buffering text="正在载入播放器…" />}
    </View>
  );
}

const styles = StyleSheet.create({ stage: { flex: 1 } });
