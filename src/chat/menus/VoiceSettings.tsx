import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Group, Row } from '@/core/screen/settingsKit';
import { Sheet } from '@/core/screen/Sheet';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { changeChatSetting, useChatSettings, useRecordMode, type VoiceRecordMode } from '../chatSettings';

const MODES: readonly { mode: VoiceRecordMode; icon: IconName; label: string; desc: string }[] = zh([
  { mode: 'hold', icon: 'hand-left-outline', label: '按住说话', desc: '按住录音，松开发送，上滑取消' },
  {
    mode: 'tap',
    icon: 'finger-print-outline',
    label: '点按录音',
    desc: '点击开始录音，再次点击完成并发送',
  },
]);

export function VoiceSettings({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { palette, t } = useSettings();
  const { showTranscript } = useChatSettings();
  const recordMode = useRecordMode();
  return (
    <Sheet open={open} title={t('语音设置')} onClose={onClose}>
      <Group title={t('录音方式')}>
        {MODES.map(({ mode, icon, label, desc }, index) => (
          <Row
            key={mode}
            icon={icon}
            label={t(label)}
            desc={t(desc)}
            last={index === MODES.length - 1}
            onPress={() => changeChatSetting('recordMode', mode)}
            right={
              <Icon
                name={mode === recordMode ? 'radio-button-on' : 'radio-button-off'}
                size={20}
                tone={mode === recordMode ? 'primary' : 'dim'}
              />
            }
          />
        ))}
      </Group>
      <Group title={t('语音转文字')}>
        <Row
          icon="text-outline"
          label={t('显示识别文字')}
          desc={t('在语音消息下方展示识别出的文字内容')}
          last
          right={
            <Switch
              label={t('显示识别文字')}
              value={showTranscript}
              onChange={(value) => changeChatSetting('showTranscript', value)}
            />
          }
        />
      </Group>
      <View style={[styles.hint, { backgroundColor: palette.primaryLight }]}>
        <Icon name="information-circle-outline" size={16} tone="primaryDeep" />
        <Text size="note" tone="sub" style={styles.words}>
          {t(
            '点击输入框左侧麦克风图标切换到语音输入，语音消息将自动识别为文字并展示在对话中；长按语音气泡还可进行中医「声音闻诊」辨证分析',
          )}
        </Text>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  hint: { flexDirection: 'row', gap: 8, padding: 14, borderRadius: 16 },
  words: { flex: 1 },
});
