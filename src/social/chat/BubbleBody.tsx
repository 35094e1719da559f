/*
 * Draws the inside of one chat message, chosen by its `msgType`. Pictures and voice go to
 * components of their own, files and places share a card of icon and words, and the rest is text.
 * Nothing is opened here: presses on pictures and files are handed to the caller. Styles come from
 * one hook that follows the feed's colours.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { Touch } from '@/core/screen/Touch';
import { WHITE } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';
import { alertLines } from '@/core/vitals/alertWords';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';

import { FeedText } from '../look/FeedLook';
import { feedStyles, useFeedColors } from '../look/feedColors';
import { PICTURE_SHADES } from '../look/qc';
import type { DmMessage } from '../messages/dmRecords';

import { fmtFileSize, isSvgDataUri, pictureIn } from './bubbleTexts';
import { VoiceBubble } from './VoiceBubble';

export type BubbleBodyProps = {
  msg: DmMessage;
  mine: boolean;
  /**
   * Gets the address that `pictureIn` made of the message's `mediaUrl`, not the raw field.
   */
  onImagePress: (url: string) => void;
  /**
   * Gets the whole message, since a file needs more than its address, such as its name.
   */
  onFilePress: (msg: DmMessage) => void;
};

/** What a message holds. */
export function BubbleBody({ msg, mine, onImagePress, onFilePress }: BubbleBodyProps) {
  const colors = useFeedColors();
  const styles = useStyles();
  const { t } = useSettings();
  const { asRead } = useReadersUnits();
  // For the cards and plain text. System alerts set their own text colour instead, whoever the
  // message is from.
  const color = mine ? WHITE : colors.text;
  switch (msg.msgType) {
    case 'image':
    case 'art':
      return <PictureBody msg={msg} onPress={onImagePress} />;
    case 'voice':
      return <VoiceBubble msg={msg} mine={mine} />;
    // A file without a name is shown and read out under the same substitute, and a missing size
    // counts as 0.
    case 'file':
      return (
        <Touch
          aria-label={msg.fileName || t('未命名文件')}
          onPress={() => onFilePress(msg)}
          style={styles.card}
        >
          <Icon name="document-text-outline" size={26} color={color} />
          <CardWords
            color={color}
            title={msg.fileName || t('未命名文件')}
            line={fmtFileSize(msg.fileSize ?? 0)}
          />
          <Icon name="download-outline" size={18} color={color} />
        </Touch>
      );
    case 'location': {
      const { latitude, longitude, placeName, content } = msg;
      // Turned into text before the test for missing values: a latitude of 0 becomes "0.00000",
      // which counts as present, where the number 0 would not. If either coordinate is missing,
      // the pair is left out and only `content` remains; with neither, the line is empty and
      // CardWords drops it.
      const point = [latitude, longitude].map((degrees) => degrees?.toFixed(5));
      return (
        <View style={styles.card}>
          <Icon name="location-outline" size={26} color={color} />
          <CardWords
            color={color}
            title={placeName || t('当前位置')}
            line={[point.every(Boolean) && point.join(', '), content].filter(Boolean).join('\n')}
          />
        </View>
      );
    }
    case 'emoji':
      return (
        <FeedText look="content" style={styles.emoji}>
          {msg.content}
        </FeedText>
      );
    // With an `alert` record the words are built here, in the reader's language and through
    // `asRead` for temperatures, so two readers may see different text for one message. Without a
    // record the stored `content` is shown.
    case 'system':
      return (
        <View style={styles.alert}>
          <Icon name="warning" size={24} tone="danger" />
          <FeedText look="content" style={styles.alertWords}>
            {msg.alert ? asRead(alertLines(msg.alert, t), 'temperature').join('\n') : msg.content}
          </FeedText>
        </View>
      );
    // Also catches types that have no case above, so a message of an unfamiliar kind still shows
    // its `content`.
    default:
      return (
        <FeedText look="content" style={{ color }}>
          {msg.content}
        </FeedText>
      );
  }
}

/**
 * For photos and drawings alike. A drawing also carries a badge, and its words are part of the
 * label for screen readers.
 */
function PictureBody({ msg, onPress }: { msg: DmMessage; onPress: (url: string) => void }) {
  const styles = useStyles();
  const { t } = useSettings();
  // Without a usable picture the frame stays in its background colour and cannot be pressed, so
  // the list keeps its layout and `onPress` never gets an empty address.
  const picture = pictureIn(msg.mediaUrl);
  return (
    <Touch
      aria-label={msg.msgType === 'art' ? `${t('AI 意境图')} ${msg.content}` : t('图片')}
      disabled={!picture}
      onPress={() => picture && onPress(picture)}
      style={[styles.picture, isSvgDataUri(picture) && styles.drawn]}
    >
      {picture && (
        <PictureView source={{ uri: picture }} contentFit="cover" transition={150} style={styles.fill} />
      )}
      {msg.msgType === 'art' && (
        <View style={styles.badge}>
          <Icon name="color-palette-outline" size={12} color={WHITE} />
          <FeedText look="metaText" style={{ color: WHITE }}>
            {t('AI 意境图')}
          </FeedText>
        </View>
      )}
    </Touch>
  );
}

/**
 * The title is cut to one line, while `line` may hold several, as a place with coordinates and an
 * address does. An empty `line` takes no room.
 */
const CardWords = ({ title, line, color }: { title: string; line: string; color: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.words}>
      <FeedText look="nickname" numberOfLines={1} style={{ color }}>
        {title}
      </FeedText>
      {line !== '' && (
        <FeedText look="metaText" style={[styles.line, { color }]}>
          {line}
        </FeedText>
      )}
    </View>
  );
};

/**
 * `drawn` is applied after `picture` and overrides only its height: 200 by 125 instead of a
 * square. In `words`, `minWidth: 0` lets a long title shrink and be cut instead of pushing the
 * icon after it out of the card.
 */
const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    fill: { flex: 1 },
    picture: {
      width: 200,
      height: 200,
      borderRadius: 14,
      overflow: 'hidden',
      backgroundColor: colors.wash,
    },
    drawn: { height: 125 },
    badge: {
      position: 'absolute',
      start: 6,
      // Above the words that the drawing has at its foot.
      bottom: 24,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 3,
      paddingHorizontal: 6,
      paddingVertical: 2,
      borderRadius: 8,
      backgroundColor: PICTURE_SHADES.deep,
    },
    card: { width: 200, flexDirection: 'row', alignItems: 'center', gap: 8 },
    words: { flex: 1, minWidth: 0 },
    line: { opacity: 0.8 },
    alert: { flexDirection: 'row', gap: 8 },
    alertWords: { flexShrink: 1, color: colors.text },
    emoji: { fontSize: TYPE.figure, lineHeight: 58 },
  }),
);
