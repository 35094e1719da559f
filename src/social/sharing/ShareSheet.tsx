import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Icon, type IconName } from '@/core/screen/Icon';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import {
  copyShareText,
  SHARE_PLATFORMS,
  shareToPlatform,
  shareViaSystem,
  type SharePlatform,
  type ShareResult,
} from '@/core/sharing/shareText';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { shareTextToZoderer } from './creationShare';
import { FriendPickerSheet } from './FriendPickerSheet';
import { InAppShareCard } from './InAppShareRow';
import { ShareToZodererSheet } from './ShareToZodererSheet';

export type ShareChannel = SharePlatform | 'system' | 'copy' | 'zoderer' | 'friend';

export type ShareSheetProps = {
  visible: boolean;
  /** The text for every channel. */
  message: string;
  /** The link that the platforms' own pages take beside it. */
  url?: string;
  /** A line of the caller's, such as the points that a share earned. With one, even an empty one, ours stays away. */
  notice?: string;
  /** Is told of every attempt that the user did not break off. */
  onChannel?: (channel: ShareChannel, result: ShareResult) => void;
  onClose: () => void;
};

const LINE_MS = 2600;
const AFTER_COPY_MS = 2000;
const AFTER_SHARE_MS = 900;

const LINES: Partial<Record<ShareChannel, string>> = zh({
  wechat: '文案已复制，去微信粘贴分享',
  copy: '已复制文案',
});

/** Shares a text: with the community, with friends there, and outside the app. */
export function ShareSheet({ visible, message, url, notice, onChannel, onClose }: ShareSheetProps) {
  const { t } = useSettings();
  const [running, setRunning] = useState<ShareChannel>();
  const [ownLine, setOwnLine] = useState<{ text: string }>();
  const [inApp, setInApp] = useState<'zoderer' | 'friend'>();
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    setRunning(undefined);
    setOwnLine(undefined);
    setInApp(undefined);
  }

  // What one showing has set going does not reach the next one.
  const showing = useRef<AbortController>(undefined);
  useEffect(() => {
    if (!visible) return;
    const current = (showing.current = new AbortController());
    return () => current.abort();
  }, [visible]);
  const close = useEffectEvent(onClose);
  const isNoticed = visible && !!notice;
  useEffect(() => {
    if (!isNoticed) return;
    const closing = setTimeout(() => close(), LINE_MS);
    return () => clearTimeout(closing);
  }, [isNoticed]);

  useEffect(() => {
    if (!ownLine) return;
    const expiry = setTimeout(() => setOwnLine(undefined), LINE_MS);
    return () => clearTimeout(expiry);
  }, [ownLine]);

  const attempt = async (channel: ShareChannel): Promise<ShareResult> => {
    if (channel === 'system') return shareViaSystem(message);
    if (channel === 'copy') return (await copyShareText(message)) ? 'copied' : 'failed';
    return shareToPlatform(channel, message, url);
  };

  const handlePick = async (channel: ShareChannel) => {
    const signal = showing.current?.signal;
    if (running || !signal) return;
    setRunning(channel);
    const result = await attempt(channel);
    if (!signal.aborted) setRunning(undefined);
    if (result === 'cancelled') return;
    const line = result === 'failed' ? zh('分享失败，请重试') : LINES[channel];
    if (line && !signal.aborted) setOwnLine({ text: t(line) });
    onChannel?.(channel, result);
    if (result === 'failed') return;
    after(LINES[channel] ? AFTER_COPY_MS : AFTER_SHARE_MS, signal, onClose);
  };

  const line = notice ?? ownLine?.text;
  return (
    <Sheet open={visible} title={t('分享到')} onClose={onClose}>
      {!!line && (
        <View style={styles.line}>
          <Icon name="checkmark-circle" size={18} tone="safe" />
          <Announced size="body" style={styles.shrink}>
            {line}
          </Announced>
        </View>
      )}
      <View style={styles.pair}>
        <InAppShareCard
          channel="zoderer"
          hint={t('同气相求的道友都能看到')}
          onPress={() => setInApp('zoderer')}
        />
        <InAppShareCard channel="friend" hint={t('私信发给互关同修')} onPress={() => setInApp('friend')} />
      </View>
      <View style={styles.grid}>
        {SHARE_PLATFORMS.map(({ id, label, icon, color }) => (
          <PlatformCell
            key={id}
            {...{ icon, color }}
            label={t(label)}
            isRunning={running === id}
            disabled={!!running}
            onPress={() => handlePick(id)}
          />
        ))}
      </View>
      <View style={styles.ways}>
        <WayButton
          isMain
          icon="share-outline"
          label={t('系统分享（更多应用）')}
          isRunning={running === 'system'}
          disabled={!!running}
          onPress={() => handlePick('system')}
        />
        <WayButton
          icon="copy-outline"
          label={t('复制文案')}
          isRunning={running === 'copy'}
          disabled={!!running}
          onPress={() => handlePick('copy')}
        />
      </View>
      <Text size="note" tone="sub" style={styles.hint}>
        {t('微信内分享：复制文案后粘贴到聊天/朋友圈即可')}
      </Text>
      <ShareToZodererSheet
        visible={inApp === 'zoderer'}
        defaultContent={message}
        onSubmit={shareTextToZoderer}
        onDone={() => onChannel?.('zoderer', 'shared')}
        onClose={() => setInApp(undefined)}
      />
      <FriendPickerSheet
        visible={inApp === 'friend'}
        message={message}
        onSent={() => onChannel?.('friend', 'shared')}
        onClose={() => setInApp(undefined)}
      />
    </Sheet>
  );
}

function after(ms: number, signal: AbortSignal, act: () => void) {
  if (signal.aborted) return;
  const waiting = setTimeout(act, ms);
  signal.addEventListener('abort', () => clearTimeout(waiting));
}

type ChannelProps = { label: string; isRunning: boolean; disabled: boolean; onPress: () => void };

type WayButtonProps = ChannelProps & { icon: IconName; isMain?: boolean };

/** Two of them fit beside each other on the narrowest phone. */
function WayButton({ label, icon, isMain = false, isRunning, ...touch }: WayButtonProps) {
  const { palette } = useSettings();
  const color = isMain ? WHITE : palette.primaryDeep;
  return (
    <Touch
      aria-label={label}
      aria-busy={isRunning}
      {...touch}
      style={[styles.way, !isMain && { backgroundColor: palette.primaryLight }]}
    >
      {isMain && <AccentFill />}
      {isRunning ? (
        <ActivityIndicator size={18} color={color} />
      ) : (
        <Icon name={icon} size={18} color={color} />
      )}
      <Text size="body" weight="600" style={[styles.shrink, { color }]}>
        {label}
      </Text>
    </Touch>
  );
}

type PlatformCellProps = ChannelProps & {
  icon: (typeof SHARE_PLATFORMS)[number]['icon'];
  color: string;
};

function PlatformCell({ label, icon, color, isRunning, disabled, onPress }: PlatformCellProps) {
  const { isDark } = useSettings();
  // A black mark is lost on a dark sheet.
  const mark = isDark && color === PAINT.coal ? PAINT.snow : color;
  return (
    <Touch aria-label={label} disabled={disabled} onPress={onPress} style={styles.cell}>
      <View style={[styles.tile, { backgroundColor: hexToRgba(mark, 0.1) }]}>
        {isRunning ? <ActivityIndicator color={mark} /> : <FontAwesome name={icon} size={24} color={mark} />}
      </View>
      <Text size="note" tone="sub" numberOfLines={1}>
        {label}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  way: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 24,
    overflow: 'hidden',
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14, paddingVertical: 6 },
  cell: { width: '25%', alignItems: 'center', gap: 6, paddingHorizontal: 2 },
  tile: { width: 50, height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  hint: { textAlign: 'center' },
});
