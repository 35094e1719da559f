/*
 * Two sheets of a private chat that make something out of the user's words. The reply sheet builds
 * a prompt for AiTextSheet and hands the text it gets to its caller, without sending it. The art
 * sheet makes a picture address from the words and sends it straight away as a message. Each keeps
 * its words in its own state and clears them only after success.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { aiComposeArt } from '@/core/images/aiArt';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { AiTextSheet } from '../look/AiTextSheet';
import { FeedChip } from '../look/FeedChip';

import type { Draft } from './useSending';

type AiSheetProps = { open: boolean; onClose: () => void };

/**
 * Source texts: a chip shows the translation, but adds the source text itself to the wish.
 */
const TONES = zh(['委婉请教', '热情回应', '简洁致谢']);
const SYSTEM_HINT = '你是澄岚APP气场社区的私信助手，输出仅含回复正文。';

type AiReplySheetProps = AiSheetProps & { peerName: string; onText: (text: string) => void };

/** Drafts an answer, which the user changes and sends. */
export function AiReplySheet({ open, onClose, peerName, onText }: AiReplySheetProps) {
  const { t } = useSettings();
  const [wish, setWish] = useState('');
  // A wish of blanks alone becomes an empty string, and the prompt is then empty too, instead of a
  // request without content.
  const asked = wish.trim();
  return (
    <AiTextSheet
      open={open}
      onClose={onClose}
      title={t('AI 辅助对话')}
      prompt={
        asked &&
        `请帮我草拟一条发给同修「${peerName}」的私信回复。要求：${asked}。语气自然亲和，符合养生社区氛围，80字以内，直接输出正文。`
      }
      systemHint={SYSTEM_HINT}
      buttonLabel={t('生成回复')}
      note={t('生成内容会填入输入框，可修改后发送')}
      onText={(text) => {
        // The wish is cleared only once a text has come, so it is still there after a failed try.
        onText(text);
        setWish('');
      }}
    >
      <TextBox
        multiline
        maxLength={200}
        placeholder={t('想让 AI 怎么帮你回复？例如：感谢对方的八段锦心得，并请教睡眠问题')}
        value={wish}
        onChangeText={setWish}
      />
      <View style={styles.chips}>
        {TONES.map((tone) => (
          <FeedChip
            key={tone}
            label={t(tone)}
            onPress={() => setWish((now) => [now, tone].filter(Boolean).join(t('，')))}
          />
        ))}
      </View>
    </AiTextSheet>
  );
}

type AiArtSheetProps = AiSheetProps & { onSend: (draft: Draft) => Promise<void> };

/** Draws a small picture for a few words, and sends it. */
export function AiArtSheet({ open, onClose, onSend }: AiArtSheetProps) {
  const { t } = useSettings();
  const [prompt, setPrompt] = useState('');
  // Waits for the sending before it clears and closes. If `onSend` rejects, neither happens, and
  // the words stay in the open sheet for another try.
  const draw = async () => {
    const content = prompt.trim();
    // The same trimmed words make the picture and travel as `content`, which the message can show
    // or read out beside it.
    await onSend({ msgType: 'art', mediaUrl: aiComposeArt(content), content });
    setPrompt('');
    onClose();
  };
  return (
    <Sheet isHeld open={open} title={t('AI 画图 · 五行意境')} icon="color-palette" onClose={onClose}>
      <TextBox
        multiline
        maxLength={100}
        placeholder={t('描述你想要的意境，例如：雨后山林 · 木气生发 · 晨雾')}
        value={prompt}
        onChangeText={setPrompt}
      />
      <Button label={t('生成并发送')} disabled={!prompt.trim()} onPress={draw} />
      <Text size="note" tone="sub">
        {t('按提示词生成本地五行意境图（木火土金水取色），发送给同修')}
      </Text>
    </Sheet>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 } });
