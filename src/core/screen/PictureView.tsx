import { Image, type ImageProps } from 'expo-image';

/** A picture. Screen readers pass it by unless its `alt` says what it tells. */
export const PictureView = ({ alt = '', ...image }: ImageProps) => (
  // In a browser the package leaves out its own `alt`.
  <Image accessibilityLabel={alt} {...image} />
);
