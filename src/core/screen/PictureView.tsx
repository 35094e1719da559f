import { Image, type ImageProps } from 'expo-image';

/** A picture. Screen readers pass it by unless its `alt` says what it tells. */
export const PictureView = ({ alt = '', ...image }: ImageProps) => <Image alt={alt} {...image} />;
