import { ScrollView, StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Dialog } from '@/core/screen/Dialog';
import { Icon, type IconName } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import type { PersonaOption } from '../personaSlots';

type LockedFigureDialogProps = { figure: PersonaOption | undefined; onClose: () => void };

/** How a figure that the user has not got yet can be won. */
export function LockedFigureDialog({ figure, onClose }: LockedFigureDialogProps) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const ways: readonly { icon: IconName; label: string; open: () => void }[] = [
    { icon: 'moon-outline', label: t('完善档案 · 测先天气质'), open: () => router.push('/innate') },
    { icon: 'sparkles-outline', label: t('完成一次 AI 探询'), open: () => router.push('/ai-inquiry') },
    { icon: 'people-outline', label: t('与好友 / 家人五行配对'), open: () => router.push('/social-pairing') },
    {
      icon: 'albums-outline',
      label: t('去气质图鉴看看'),
      open: () => router.push('/favorites', { tab: 'avatar' }),
    },
  ];
  return (
    <Dialog open={!!figure} label={t('该形象尚未获得')} onClose={onClose}>
      <View style={styles.head}>
        <Text role="heading" size="heading" weight="700" style={styles.title}>
          {t('该形象尚未获得')}
        </Text>
        <IconButton icon="close" label={t('关闭')} onPress={onClose} />
      </View>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
        <Text weight="600" tone="primaryDeep">
          {figure?.label}
        </Text>
        <Text size="body" tone="sub" style={styles.rule}>
          {t(
            '形象与收藏里的气质图鉴同一套解锁：先完成档案并做完一次 AI 探询，拿到你的五行气质后获得专属形象；再与好友、家人建档或邀请配对测算，可获得对方的形象。',
          )}
        </Text>
        {ways.map(({ icon, label, open }) => (
          <Touch
            key={label}
            onPress={() => {
              onClose();
              open();
            }}
            style={[styles.way, { backgroundColor: palette.primaryLight }]}
          >
            <Icon name={icon} size={18} tone="primaryDeep" />
            <Text weight="600" style={styles.title}>
              {label}
            </Text>
            <Icon name="chevron-forward" size={16} tone="dim" />
          </Touch>
        ))}
      </ScrollView>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  scroller: { flexGrow: 0 },
  content: { gap: 8 },
  rule: { marginBottom: 8 },
  way: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 16,
  },
});
