import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Field } from '@/core/form/Field';
import type { IconName } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Group, Row } from '@/core/screen/settingsKit';
import { Switch } from '@/core/screen/Switch';
import { zh } from '@/i18n/zh';

import { OptionChips } from '../parts/OptionChips';
import { OptionRow } from '../parts/OptionRow';
import { AI_DEPTH_OPTIONS, AI_STYLE_OPTIONS } from './aiStyles';
import { StylePreview } from './StylePreview';

const ADDRESS_LENGTH = 12;

const SWITCHES: readonly {
  pref: 'aiClassicQuote' | 'personalizedRecommend' | 'productRecommend';
  icon: IconName;
  label: string;
  desc: string;
}[] = zh([
  {
    pref: 'aiClassicQuote',
    icon: 'book-outline',
    label: '引用典籍原文',
    desc: '回答中附带《灵枢》《黄帝内经》等出处',
  },
  {
    pref: 'personalizedRecommend',
    icon: 'compass-outline',
    label: '个性化内容推荐',
    desc: '根据你的体质与修炼进度推荐内容',
  },
  {
    pref: 'productRecommend',
    icon: 'leaf-outline',
    label: '养生好物推荐',
    desc: '对话结果中匹配推荐可购买的养生好物',
  },
]);

/** How the assistant answers. */
export function SettingsAiScreen() {
  const { prefs, t, updatePref } = useSettings();
  return (
    <Screen>
      <PageHeader title={t('个性化回答')} />
      <ScrollView contentContainerStyle={styles.page}>
        <Group title={t('回答风格')}>
          <View role="radiogroup" aria-label={t('回答风格')}>
            {AI_STYLE_OPTIONS.map(({ key, label, desc }) => (
              <OptionRow
                key={key}
                label={t(label)}
                desc={t(desc)}
                chosen={key === prefs.aiStyle}
                last={key === AI_STYLE_OPTIONS.at(-1)?.key}
                onPress={() => updatePref('aiStyle', key)}
              />
            ))}
          </View>
        </Group>
        <Group title={t('回答深度')}>
          <View style={styles.block}>
            <OptionChips
              label={t('回答深度')}
              options={AI_DEPTH_OPTIONS}
              value={prefs.aiDepth}
              onChange={(depth) => updatePref('aiDepth', depth)}
            />
          </View>
        </Group>
        <Group title={t('内容与称呼')}>
          {SWITCHES.map(({ pref, icon, label, desc }) => (
            <Row
              key={pref}
              icon={icon}
              label={t(label)}
              desc={t(desc)}
              right={
                <Switch label={t(label)} value={prefs[pref]} onChange={(isOn) => updatePref(pref, isOn)} />
              }
            />
          ))}
          <View style={styles.block}>
            <Field
              label={t('澄岚如何称呼你')}
              placeholder={t('留空则使用你的名号')}
              maxLength={ADDRESS_LENGTH}
              value={prefs.aiAddress}
              onChangeText={(address) => updatePref('aiAddress', address.slice(0, ADDRESS_LENGTH))}
            />
          </View>
        </Group>
        <Group title={t('风格预览')}>
          <StylePreview />
        </Group>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 28 },
  block: { paddingHorizontal: 14, paddingVertical: 12 },
});
