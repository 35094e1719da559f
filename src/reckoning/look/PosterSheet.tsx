import { useRef, type ReactNode } from 'react';
import { ActivityIndicator, Animated, ScrollView, StyleSheet, View, type ViewInstance } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { saveViewToAlbum } from '@/core/images/saveViewToAlbum';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Overlay } from '@/core/screen/layers/Overlay';
import { feel } from '@/core/screen/press/feel';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { copyShareText, shareText } from '@/core/sharing/shareText';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { InAppShareRow } from '@/social/sharing/InAppShareRow';

import { SkyButton } from './SkyPage';

type Notice = { title: string; text: string };

type PosterSheetProps = {
  open: boolean;
  label: string;
  onClose: () => void;
  /** What is kept as a picture. */
  poster: ReactNode;
  /** The picture's name; its beginning names the buttons to those who automate the app. */
  name: 'luck' | 'innate';
  /** The poster in words. */
  message: string;
  /** Said once it is kept, and once the words are copied. */
  saved: string;
  copied: Notice;
  onSaved?: () => void;
  /** The system's own sheet was not broken off. */
  onShared?: () => void;
  children?: ReactNode;
};

/** A picture to keep or to pass on. */
export function PosterSheet({
  open,
  label,
  onClose,
  poster,
  name,
  message,
  children,
  ...told
}: PosterSheetProps) {
  const { t, isDark } = useSettings();
  const view = useRef<ViewInstance>(null);
  const save = useWrite(
    async () => {
      if (!view.current) return;
      if (!(await saveViewToAlbum(view.current, `chenglan-${name}`))) {
        tellToAllow(t('需要相册权限'), t('请在系统设置中允许访问相册后重试'));
        return;
      }
      feel('medium');
      told.onSaved?.();
      showAlert(t('已保存到相册'), told.saved);
    },
    { onFailure: () => showAlert(t('提示'), t('保存失败，请稍后再试')) },
  );
  const copy = async () => {
    if (await copyShareText(message)) showAlert(told.copied.title, told.copied.text);
  };
  const share = async () => {
    if ((await shareText(message)) !== 'cancelled') told.onShared?.();
  };

  return (
    <Overlay open={open} label={label} onClose={onClose}>
      {(presence) => (
        <Animated.View style={[styles.frame, { opacity: presence }]}>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
            <View ref={view} collapsable={false}>
              {poster}
            </View>
            <View style={styles.actions}>
              <Action
                icon="image-outline"
                label={t('保存图片')}
                testID={`${name}-share-save`}
                isBusy={save.isBusy}
                onPress={save.run}
              />
              <Action
                icon="copy-outline"
                label={t('复制文案')}
                testID={`${name}-share-copy`}
                onPress={copy}
              />
              <Action
                icon="share-social-outline"
                label={t('更多分享')}
                testID={`${name}-share-system`}
                onPress={share}
              />
            </View>
            <InAppShareRow message={message} dark={isDark} onDone={onClose} />
            {children}
            <View style={styles.close}>
              <SkyButton icon="close" label={t('关闭')} onPress={onClose} />
            </View>
          </ScrollView>
        </Animated.View>
      )}
    </Overlay>
  );
}

type ActionProps = {
  icon: IconName;
  label: string;
  testID: string;
  isBusy?: boolean;
  onPress: () => unknown;
};

function Action({ icon, label, testID, isBusy = false, onPress }: ActionProps) {
  const { palette } = useSettings();
  return (
    <Touch
      testID={testID}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={[styles.action, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      {isBusy ? <ActivityIndicator size="small" /> : <Icon name={icon} size={20} tone="primaryDeep" />}
      <Text size="detail" weight="600" style={styles.words}>
        {label}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  // Darker than other layers: nothing else shall be read beside the picture.
  frame: { flex: 1, backgroundColor: hexToRgba(PAINT.midnight, 0.86) },
  close: { alignItems: 'center' },
  column: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 372,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 28,
  },
  actions: { flexDirection: 'row', gap: 10 },
  action: {
    flex: 1,
    minHeight: 64,
    borderRadius: 18,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 6,
  },
  words: { textAlign: 'center' },
});
