import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { isWebAddress } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text, useTypeSize } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba, inkOf } from '@/core/theme/skins';
import { BRAND } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import type { PostVisibility } from '../feed/feedRecords';
import { uploadDmMedia } from '../feed/uploads';

import { shareTextToZoderer } from './creationShare';
import { FriendPickerSheet } from './FriendPickerSheet';
import { ShareToZodererSheet } from './ShareToZodererSheet';

export type InAppChannel = 'zoderer' | 'friend';

/** Each channel has its colour, a lighter one on dark ground. */
const CHANNELS = {
  zoderer: { label: zh('分享到气场'), icon: 'planet-outline', color: PAINT.amber, onDark: PAINT.apricot },
  friend: { label: zh('分享给好友'), icon: 'paper-plane-outline', color: BRAND, onDark: PAINT.hyacinth },
} as const;

type CardProps = { channel: InAppChannel; hint?: string; dark?: boolean; onPress: () => void };

/** The way to one channel within the app. */
export function InAppShareCard({ channel, hint, dark, onPress }: CardProps) {
  const { t, isDark } = useSettings();
  const typeSize = useTypeSize();
  const { label, icon, color, onDark } = CHANNELS[channel];
  const isOnDark = dark ?? isDark;
  const tint = isOnDark ? onDark : color;
  return (
    <Touch
      onPress={onPress}
      style={[
        styles.card,
        // In large type each stands in a row of its own.
        { minWidth: typeSize(130) },
        { backgroundColor: hexToRgba(tint, 0.1), borderColor: hexToRgba(tint, 0.4) },
      ]}
    >
      <View style={styles.name}>
        <Icon name={icon} size={18} color={tint} />
        <Text size="body" weight="600" style={[styles.label, { color: inkOf(tint, isOnDark) }]}>
          {t(label)}
        </Text>
      </View>
      {hint && (
        <Text size="mark" tone="sub" style={styles.hint}>
          {hint}
        </Text>
      )}
    </Touch>
  );
}

type InAppShareRowProps = {
  message: string;
  /** Pictures for the post, also such as lie on the device; friends get the text alone. */
  images?: readonly string[];
  /** It stands on dark ground; where that isn't said, the theme knows. */
  dark?: boolean;
  onDone?: (channel: InAppChannel) => void;
};

const MOST_IMAGES = 3;

/** Shares what stands above it with the community or with friends there. */
export function InAppShareRow({ message, images = [], dark, onDone }: InAppShareRowProps) {
  const [open, setOpen] = useState<InAppChannel>();
  const close = () => setOpen(undefined);
  const publish = async (content: string, visibility: PostVisibility) => {
    const pictures = await resolveImages(images);
    return shareTextToZoderer(content, visibility, pictures.length > 0 ? { images: pictures } : undefined);
  };
  return (
    <View style={styles.row}>
      <InAppShareCard channel="zoderer" dark={dark} onPress={() => setOpen('zoderer')} />
      <InAppShareCard channel="friend" dark={dark} onPress={() => setOpen('friend')} />
      <ShareToZodererSheet
        visible={open === 'zoderer'}
        defaultContent={message}
        onSubmit={publish}
        onDone={() => onDone?.('zoderer')}
        onClose={close}
      />
      <FriendPickerSheet
        visible={open === 'friend'}
        message={message}
        onSent={() => onDone?.('friend')}
        onClose={close}
      />
    </View>
  );
}

/** Addresses that others can open; a picture that does not get to the server is left out. */
async function resolveImages(images: readonly string[]): Promise<string[]> {
  const resolved: string[] = [];
  for (const image of images.slice(0, MOST_IMAGES)) {
    const url = isWebAddress(image) ? image : await uploadDmMedia(image, 'image');
    if (url) resolved.push(url);
  }
  return resolved;
}

type InAppShareButtonProps = Pick<InAppShareRowProps, 'message' | 'dark'> & {
  channel: InAppChannel;
  onDone?: () => void;
};

/** One of the two ways alone. */
export function InAppShareButton({ channel, message, dark, onDone }: InAppShareButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <InAppShareCard channel={channel} dark={dark} onPress={() => setIsOpen(true)} />
      {channel === 'zoderer' ? (
        <ShareToZodererSheet
          visible={isOpen}
          defaultContent={message}
          onSubmit={(content, visibility) => shareTextToZoderer(content, visibility)}
          onDone={onDone}
          onClose={close}
        />
      ) : (
        <FriendPickerSheet visible={isOpen} message={message} onSent={onDone} onClose={close} />
      )}
    </>
  );
}

export const InAppShareSpinner = ({ dark = false }: { dark?: boolean }) => (
  <ActivityIndicator size="small" color={CHANNELS.zoderer[dark ? 'onDark' : 'color']} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  card: {
    flex: 1,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    paddingHorizontal: 10,
    paddingVertical: 10,
    borderRadius: 18,
    borderWidth: StyleSheet.hairlineWidth,
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1 },
  hint: { textAlign: 'center' },
});
