import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';

import { ProductCover } from '../parts/ProductCover';

/** A product's pictures, one a page. */
export function Gallery({ images, name }: { images: readonly string[]; name: string }) {
  const { palette } = useSettings();
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(0);
  // On a screen that is wider than high, the price and the name are in sight as well.
  const picture = [styles.picture, { maxWidth: useWindowDimensions().height * 0.52 }];
  if (images.length < 2) {
    return (
      <View role="img" accessible aria-label={name}>
        <ProductCover uri={images[0]} iconSize={64} style={picture} />
      </View>
    );
  }
  return (
    <View onLayout={(event) => setWidth(event.nativeEvent.layout.width)} style={LEFT_TO_RIGHT}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / (width || 1)))}
      >
        {images.map((image) => (
          <View key={image} role="img" accessible aria-label={name} style={{ width }}>
            <ProductCover uri={image} iconSize={64} style={picture} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {images.map((image, index) => (
          <View
            key={image}
            style={[styles.dot, { backgroundColor: index === page ? palette.primary : palette.border }]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', alignSelf: 'center', aspectRatio: 1.15, borderRadius: 24 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, paddingTop: 10 },
  dot: { width: 7, height: 7, borderRadius: 4 },
});
