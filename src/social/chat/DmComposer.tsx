/*
 * Lets the user write, speak or pick a message and hands the result to the sending object given by
 * the caller. Typed text goes out through sendText, emojis and quick phrases through sendEmoji,
 * recordings through useDmRecording, and the tools through takeTool, which either runs a tool at
 * once or opens a panel or sheet. Words and media are put to refuses before they go out this way,
 * and a refusal leaves the draft as it was. The conversation is passed in as children, so that the
 * tools panel and the recording overlay can be laid over it while the input bar stays free below.
 */
import { useRef, useState, type ReactNode } from 'react';
import { ActivityIndicator, Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ComposerField } from '@/core/composer/ComposerField';
import { comeBackTo } from '@/core/form/comeBackTo';
import type { FieldHandle } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';

import { FeedChip } from '../look/FeedChip';
import { FeedText } from '../look/FeedLook';
import { feedStyles, useFeedColors, useQcStyles } from '../look/feedColors';
import { PICTURE_SHADES } from '../look/qc';

import { AiArtSheet, AiReplySheet } from './AiSheets';
import { DM_EMOJIS, DM_QUICK_PHRASES, DM_TOOLS, SENDING_TOOLS, type DmToolKey } from './dmTools';
import { RecordingOverlay } from './RecordingOverlay';
import { useDmRecording } from './useDmRecording';
import type { Sending } from './useSending';

/**
 * Counted on the raw text in the field, with the spaces at either end that sendText later trims
 * away.
 */
const LONGEST_MESSAGE = 1000;

type DmComposerProps = {
  peerName: string;
  /**
   * Shared with the recorder and the sending tools, so the isUploading read from it here is the
   * same state they work with.
   */
  sending: Sending;
  /** The next words are all until the other answers. */
  isLimited: boolean;
  /** Tells why something is not sent now; false when it may be. */
  refuses: (what: 'words' | 'media') => boolean;
  /** What has been said stands above, dimmed while something else is in hand. */
  children: ReactNode;
};

/** Where a message is written, spoken or fetched from elsewhere. */
export function DmComposer({ peerName, sending, isLimited, refuses, children }: DmComposerProps) {
  const styles = useStyles();
  const colors = useFeedColors();
  const { t } = useSettings();
  const bottom = useSafeAreaInsets().bottom;
  const field = useRef<FieldHandle>(null);
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  // One value instead of two flags, so the tools and the emoji grid cannot be open together;
  // undefined means that neither is.
  const [panel, setPanel] = useState<'tools' | 'emoji'>();
  // Kept apart from panel because a sheet outlives the panel it was chosen from: takeTool closes
  // the panel and opens the sheet in one go.
  const [sheet, setSheet] = useState<'ai' | 'art'>();
  const recording = useDmRecording(sending);
  const { isUploading, send } = sending;

  // Pressing the button of the open panel closes it, pressing the other one switches. With 'tools'
  // open, toggle('tools') gives undefined and toggle('emoji') gives 'emoji'. The keyboard goes
  // first, since panel and keyboard would compete for the same space.
  const toggle = (which: 'tools' | 'emoji') => {
    Keyboard.dismiss();
    setPanel(panel === which ? undefined : which);
  };
  const sendText = () => {
    // The blank check comes first because refuses also tells the user why: an empty field should
    // cause no message. When it refuses, nothing below runs and the draft stays in the field.
    if (!text.trim() || refuses('words')) return;
    // Emptying the field here does not touch what is sent: text is a constant of this render, so
    // the send call below still reads the full draft.
    setText('');
    setPanel(undefined);
    Keyboard.dismiss();
    comeBackTo(field.current);
    void send({ msgType: 'text', content: text.trim() });
  };
  // Quick phrases come through here too, so they travel as msgType 'emoji' and are shown without a
  // bubble fill. The draft in the field is left alone, which lets someone send an emoji in the
  // middle of writing.
  const sendEmoji = (content: string) => {
    Keyboard.dismiss();
    if (!refuses('words')) void send({ msgType: 'emoji', content });
  };
  const closePanel = () => setPanel(undefined);
  const takeTool = (key: DmToolKey) => {
    // Undefined for a key that has no direct action; such a key opens a panel or a sheet further
    // down.
    const tool = SENDING_TOOLS[key];
    // 'art' is named besides the direct tools because its sheet ends in a send as well. Asking now
    // spares the user from making a picture that may not go out. On a refusal the tools panel
    // stays open.
    if ((tool || key === 'art') && refuses('media')) return;
    // The tool receives closePanel and chooses for itself when the panel goes, so the lines below
    // must not run for it.
    if (tool) return void tool(sending, closePanel);
    // 'emoji' swaps the tools for the emoji grid; any other key that gets this far closes the
    // panel. For 'ai' the panel becomes undefined and the next line opens the reply sheet.
    setPanel(key === 'emoji' ? 'emoji' : undefined);
    if (key === 'ai' || key === 'art') setSheet(key);
  };
  const { isRecording, seconds, start, finish } = recording;
  return (
    <>
      <View style={styles.above}>
        {children}
        {panel === 'tools' && (
          <Veil onPress={closePanel}>
            <ToolsPanel onTool={takeTool} />
          </Veil>
        )}
        {isRecording && (
          <Veil>
            <RecordingOverlay
              seconds={seconds}
              onCancel={() => void finish({ isSent: false })}
              onSend={() => void finish({ isSent: true })}
            />
          </Veil>
        )}
      </View>
      <View style={[styles.foot, { paddingBottom: Math.max(bottom, 10) }]}>
        {panel === 'emoji' && (
          <EmojiGrid
            onEmoji={(emoji) => {
              // The grid closes with the choice, so one opening sends one emoji.
              setPanel(undefined);
              sendEmoji(emoji);
            }}
          />
        )}
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.phrases}
          contentContainerStyle={styles.phraseRow}
        >
          {DM_QUICK_PHRASES.map((phrase) => (
            <FeedChip key={phrase} label={t(phrase)} onPress={() => sendEmoji(t(phrase))} />
          ))}
        </ScrollView>
        <View style={styles.bar}>
          <BarIcon
            testID="dm-plus"
            icon={panel === 'tools' ? 'close' : 'grid-outline'}
            label={t('更多工具')}
            onPress={() => toggle('tools')}
          />
          <View testID="dm-input" style={styles.field}>
            <ComposerField
              ref={field}
              isRaised={isFocused || text !== ''}
              value={text}
              maxLength={LONGEST_MESSAGE}
              placeholder={isLimited ? t('只能发送一条消息') : t('发消息…')}
              onChangeText={setText}
              onFocus={() => {
                // The counterpart of toggle: there a panel sends the keyboard away, here the
                // returning keyboard closes the panel.
                setIsFocused(true);
                setPanel(undefined);
              }}
              onBlur={() => setIsFocused(false)}
            />
          </View>
          <BarIcon testID="dm-emoji" icon="happy-outline" label={t('表情')} onPress={() => toggle('emoji')} />
          {text.trim() ? (
            <Touch
              testID="dm-send"
              aria-label={t('发送')}
              onPress={sendText}
              style={[styles.round, styles.filled]}
            >
              <Icon name="arrow-up" size={20} color={WHITE} />
            </Touch>
          ) : (
            <Touch
              testID="dm-voice"
              aria-label={isRecording ? t('完成录音') : t('语音消息')}
              disabled={isUploading}
              onPress={() => {
                // A running recording is finished and sent without asking refuses again, since
                // that was asked before it began. The overlay above offers the same ending, and
                // cancelling as well.
                if (isRecording) void finish({ isSent: true });
                else if (!refuses('media')) void start();
              }}
              style={[styles.round, isRecording && styles.stop]}
            >
              {isUploading ? (
                <ActivityIndicator size="small" color={colors.accent} />
              ) : (
                <Icon
                  name={isRecording ? 'stop' : 'mic-outline'}
                  size={22}
                  color={isRecording ? WHITE : colors.accentDeep}
                />
              )}
            </Touch>
          )}
        </View>
        <AiReplySheet
          open={sheet === 'ai'}
          onClose={() => setSheet(undefined)}
          peerName={peerName}
          onText={(reply) => setText((now) => now.trim() + reply)}
        />
        <AiArtSheet open={sheet === 'art'} onClose={() => setSheet(undefined)} onSend={send} />
      </View>
    </>
  );
}

/** Dims what lies behind a panel; a tap there closes it. */
const Veil = ({ onPress, children }: { onPress?: () => void; children: ReactNode }) => {
  // The veil fills the area above the input bar, not the whole screen, so the bar can still be
  // pressed. While recording no onPress is given: the conversation stays covered, but a tap on the
  // veil does not end the recording.
  const styles = useStyles();
  return (
    <View style={styles.veil}>
      <Pressable aria-hidden onPress={onPress} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
};

type BarIconProps = { testID: string; icon: IconName; label: string; onPress: () => void };

/**
 * The remaining props, testID and onPress, go straight to Touch. The style stands after them, so
 * the round shape holds whatever is passed.
 */
const BarIcon = ({ icon, label, ...touch }: BarIconProps) => {
  const styles = useStyles();
  return (
    <Touch aria-label={label} {...touch} style={styles.round}>
      <Icon name={icon} size={22} tone="sub" />
    </Touch>
  );
};

/**
 * Reports the key of the pressed tool and nothing more; what follows from it is decided in
 * takeTool. At a quarter of the width for each tool, five tools would make a row of four and a row
 * of one.
 */
function ToolsPanel({ onTool }: { onTool: (key: DmToolKey) => void }) {
  const qcStyles = useQcStyles();
  const styles = useStyles();
  const { t } = useSettings();
  return (
    <View style={[qcStyles.card, styles.panel, styles.grid]}>
      {DM_TOOLS.map(({ key, label, icon }) => (
        <Touch key={key} onPress={() => onTool(key)} style={styles.tool}>
          <View style={[qcStyles.avatar, styles.toolIcon]}>
            <Icon name={icon} size={22} tone="primaryDeep" />
          </View>
          <FeedText look="actionText">{t(label)}</FeedText>
        </Touch>
      ))}
    </View>
  );
}

/**
 * Unlike the tools panel this stands in the foot, in the normal flow, so the conversation above
 * gets shorter instead of being covered. Past 180 points of height the grid scrolls within itself.
 */
const EmojiGrid = ({ onEmoji }: { onEmoji: (emoji: string) => void }) => {
  const qcStyles = useQcStyles();
  const styles = useStyles();
  return (
    <ScrollView style={[qcStyles.card, styles.panel, styles.emojis]} contentContainerStyle={styles.grid}>
      {DM_EMOJIS.map((emoji) => (
        <Touch key={emoji} aria-label={emoji} onPress={() => onEmoji(emoji)} style={styles.emoji}>
          <FeedText look="headerTitle">{emoji}</FeedText>
        </Touch>
      ))}
    </ScrollView>
  );
};

/**
 * above is the box that bounds the veil, because an absolute fill reaches as far as its parent. An
 * emoji cell is 100 / 7 percent wide, about 14.29, which puts seven in a row.
 */
const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    above: { flex: 1 },
    veil: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', backgroundColor: PICTURE_SHADES.light },
    foot: {
      width: '100%',
      maxWidth: CONTENT_MAX_W,
      alignSelf: 'center',
      gap: 4,
    },
    phrases: { flexGrow: 0 },
    phraseRow: { gap: 6, paddingHorizontal: 12 },
    bar: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      marginHorizontal: 12,
      paddingHorizontal: 4,
      paddingVertical: 3,
      borderRadius: 26,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.line,
      backgroundColor: colors.cardSolid,
      boxShadow: '0 6px 18px rgba(184, 95, 20, 0.1)',
    },
    field: { flex: 1, minWidth: 0, flexDirection: 'row' },
    round: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
    filled: { backgroundColor: colors.accentFill },
    stop: { backgroundColor: colors.danger },
    panel: {
      width: '94%',
      maxWidth: 420,
      alignSelf: 'center',
      marginBottom: 4,
      backgroundColor: colors.cardSolid,
    },
    grid: { flexDirection: 'row', flexWrap: 'wrap' },
    tool: { width: '25%', alignItems: 'center', gap: 5, paddingVertical: 8 },
    toolIcon: { width: 50, height: 50, borderRadius: 18 },
    emojis: { maxHeight: 180, flexGrow: 0, padding: 6 },
    emoji: { width: `${100 / 7}%`, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  }),
);
