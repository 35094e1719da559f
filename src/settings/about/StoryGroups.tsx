import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Group } from '@/core/screen/settingsKit';
import { Text, useTypeSize } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

const ORIGIN = zh([
  '「澄」是静水，「岚」是山间初晴的雾气。我们以此为名，愿生命回到它本来的样子：清明、从容、自在。',
  '健康不该是一堆冰冷的指标，而是身心与天地的和谐。《黄帝内经》说：「上知天文，下知地理，中知人事，可以长久。」这句话，是澄岚的根基。',
  '澄岚是你的 AI 生命管家：以自研的生命探索大模型为脑，以 QFSE 全织物柔性可穿戴设备为感官，把望闻问切化作随身的数字关怀。',
  '它从三个维度读懂你——',
]);

/** The signs stay as they are in every language. */
const DIMENSIONS = [
  { sign: '天', text: zh('你的先天禀赋、体质根源') },
  { sign: '地', text: zh('你身处的时空环境、五运六气') },
  { sign: '人', text: zh('你当下的身心状态、情绪脉动') },
];

const APPROACH = zh('从监测走向辨证，从量化走向干预。技术不是要取代古老的智慧，而是让它离你更近。');
const MOTTO = zh('愿你见心。愿你见世界。');

/** Where the product comes from and what it is for. */
export function IntroductionGroup() {
  const { t } = useSettings();
  return (
    <Group title={t('关于澄岚')}>
      <View style={styles.story}>
        <Text size="heading" weight="700">
          {t('澄岚，见心见世界。')}
        </Text>
        {ORIGIN.map((paragraph) => (
          <Text key={paragraph} size="body" tone="sub">
            {t(paragraph)}
          </Text>
        ))}
        <View style={styles.cells}>
          {DIMENSIONS.map(({ sign, text }) => (
            <Cell key={sign}>
              <Text size="title" weight="300" tone="primaryDeep">
                {sign}
              </Text>
              <Text size="note" tone="sub" style={styles.centred}>
                {t(text)}
              </Text>
            </Cell>
          ))}
        </View>
        <Text size="body" tone="sub">
          {t(APPROACH)}
        </Text>
        <Text weight="600" tone="primaryDeep" style={styles.centred}>
          {t(MOTTO)}
        </Text>
      </View>
    </Group>
  );
}

const IDEA = zh(
  '澄岚源自《灵枢》的「阴阳二十五人」，融汇天时运气、地理水土与身心人事三个维度，凝成你的生命指数与五行气质档案。在灵境中修炼，涵养精气神；每一天的坚持，都以福气回馈。知己，顺时，养心，行远。',
);

const FEATURES: readonly { icon: IconName; name: string }[] = zh([
  { icon: 'pulse-outline', name: '生命指数' },
  { icon: 'color-palette-outline', name: '五行气质' },
  { icon: 'leaf-outline', name: '灵境修炼' },
  { icon: 'gift-outline', name: 'vizi' },
]);

export function IdeaGroup() {
  const { t } = useSettings();
  return (
    <Group title={t('产品理念')}>
      <View style={styles.story}>
        <Text size="body" tone="sub">
          {t(IDEA)}
        </Text>
        <View style={styles.cells}>
          {FEATURES.map(({ icon, name }) => (
            <Cell key={name}>
              <Icon name={icon} size={20} tone="primaryDeep" />
              <Text size="note" weight="600" tone="sub" style={styles.centred}>
                {t(name)}
              </Text>
            </Cell>
          ))}
        </View>
      </View>
    </Group>
  );
}

/** They share a line as long as the type leaves room. */
function Cell({ children }: { children: ReactNode }) {
  const { palette } = useSettings();
  const flexBasis = useTypeSize()(68);
  return <View style={[styles.cell, { flexBasis, backgroundColor: palette.primaryLight }]}>{children}</View>;
}

const styles = StyleSheet.create({
  story: { padding: 18, gap: 14 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  cell: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 14,
    borderRadius: 14,
  },
  centred: { textAlign: 'center' },
});
