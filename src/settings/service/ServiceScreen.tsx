import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Group, Row } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { tg } from '@/i18n/translate';

import { SUPPORT_EMAIL } from '../legal/operator';
import { SERVICE_FAQ } from './serviceFaq';

/** Where the user finds help. */
export function SettingsServiceScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <Screen>
      <PageHeader title={t('联系客服')} />
      <View style={styles.ways}>
        <Way
          icon="chatbubble-ellipses-outline"
          name={t('曜衡在线')}
          line={t('7×24 智能应答')}
          onPress={router.to('/chat')}
        />
        <Way
          icon="mail-outline"
          name={t('客服邮箱')}
          line={t('点击复制地址')}
          onPress={() => void handleCopyEmail()}
        />
        <Way
          icon="create-outline"
          name={t('意见反馈')}
          line={t('工作日 24h 内回复')}
          onPress={router.to('/feedback')}
        />
      </View>
      <View style={styles.hours}>
        <Icon name="time-outline" size={15} tone="dim" />
        <Text size="note" tone="sub" style={styles.words}>
          {t('人工客服服务时间：工作日 9:00 – 18:00（节假日除外），非工作时间可先由曜衡为你解答')}
        </Text>
      </View>
      <Group title={t('常见问题')}>
        <Questions />
      </Group>
      <Group title={t('更多')}>
        <Row
          icon="document-text-outline"
          label={t('用户协议')}
          onPress={router.to('/settings-agreement', { type: 'user' })}
        />
        <Row
          icon="shield-outline"
          label={t('隐私政策')}
          last
          onPress={router.to('/settings-agreement', { type: 'privacy' })}
        />
      </Group>
    </Screen>
  );
}

async function handleCopyEmail() {
  try {
    if (!(await setStringAsync(SUPPORT_EMAIL))) throw new Error('The clipboard took nothing.');
    showAlert(tg('已复制'), tg('客服邮箱已复制到剪贴板'));
  } catch (error) {
    console.warn('[settings-service] 复制客服邮箱失败', error);
    showAlert(tg('复制失败'), tg('请稍后重试'));
  }
}

type WayProps = { icon: IconName; name: string; line: string; onPress: () => void };

function Way({ icon, name, line, onPress }: WayProps) {
  const { palette } = useSettings();
  return (
    <Touch
      onPress={onPress}
      style={[styles.way, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
        <Icon name={icon} size={20} tone="primaryDeep" />
      </View>
      <Text size="body" weight="700" style={styles.centred}>
        {name}
      </Text>
      <Text size="mark" tone="sub" style={styles.centred}>
        {line}
      </Text>
    </Touch>
  );
}

function Questions() {
  const { palette, t } = useSettings();
  const [open, setOpen] = useState<string | undefined>(SERVICE_FAQ[0].question);
  return SERVICE_FAQ.map(({ question, answer }, index) => {
    const isOpen = open === question;
    return (
      <View
        key={question}
        style={[index > 0 && { borderTopWidth: StyleSheet.hairlineWidth, borderColor: palette.border }]}
      >
        <Touch
          aria-expanded={isOpen}
          onPress={() => setOpen(isOpen ? undefined : question)}
          style={styles.question}
        >
          <Text weight="600" style={styles.words}>
            {t(question)}
          </Text>
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} tone="dim" />
        </Touch>
        {isOpen && (
          <Text size="body" tone="sub" style={styles.answer}>
            {t(answer)}
          </Text>
        )}
      </View>
    );
  });
}

const column = { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  ways: { ...column, flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingTop: 8 },
  way: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 16,
    paddingHorizontal: 6,
    borderRadius: 18,
    borderWidth: 1,
  },
  tile: {
    width: 42,
    height: 42,
    borderRadius: 14,
    marginBottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  centred: { textAlign: 'center' },
  hours: { ...column, flexDirection: 'row', gap: 8, paddingHorizontal: 20, paddingTop: 14 },
  words: { flex: 1 },
  question: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  answer: { paddingHorizontal: 16, paddingBottom: 16 },
});
