import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

const RULES = zh([
  {
    title: '签到奖励',
    lines: [
      '每日签到得福气，连续签到奖励递增：',
      '第1天 +5 · 第2天 +8 · 第3天 +10',
      '第4天 +12 · 第5天 +15 · 第6天 +18',
      '第7天起每天 +25',
    ],
  },
  {
    title: '每日任务',
    lines: [
      '分享积福 +10/次（每日3次）',
      '邀请亲友 +50/人（每日5人）',
      '修炼完成 +20（每日1次）',
      '留印记 +5/次（每日2次）',
    ],
  },
  {
    title: '快捷功能任务',
    lines: [
      'AI探询体验 +15（每日1次）',
      '五行气质查看 +8（每日1次）',
      'radu查看 +5/次（每日2次）',
      '今日运气查看 +5（每日1次）',
      '天生气质对比 +10（每日1次）',
    ],
  },
  {
    title: '可穿戴设备任务（18项）',
    lines: ['生命体征/心理健康/代谢/运动/中医特色/女性专属六大类监测，每项 +2~+3（每日1次）。'],
  },
  {
    title: '组合奖励',
    lines: [
      '四诊合参 +20 · 三才全息 +15',
      '穿戴达人 +15 · 深度修行 +20',
      '天人合一 +50（月度隐藏）',
      '任务和组合每天合计最多得 100 福气',
    ],
  },
  {
    title: '隐藏等级',
    lines: [
      '福气达到「澄岚」后，将显现隐藏等级「觉醒」（10000分）；达到「觉醒」后，将显现传说等级「悟道」（20000分）。等级越高，任务福气加成越多（善人+5% ~ 悟道+50%）。',
    ],
  },
  { title: '福气用途', lines: ['福气可在福气铺兑换好礼，等级越高，任务福气加成越多。'] },
]);

/** How points are earned and what they are for. */
export function RulesSheet({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useSettings();
  return (
    <Sheet open={open} title={t('规则说明')} icon="information-circle-outline" onClose={onClose} hasFoot>
      <SheetContent>
        {RULES.map(({ title, lines }) => (
          <View key={title} style={styles.section}>
            <Text role="heading" aria-level={3} weight="600" tone="primaryDeep">
              {t(title)}
            </Text>
            {lines.map((line) => (
              <Text key={line} size="body" tone="sub">
                {t(line)}
              </Text>
            ))}
          </View>
        ))}
      </SheetContent>
      <SheetFoot>
        <Button label={t('知道了')} onPress={onClose} />
      </SheetFoot>
    </Sheet>
  );
}

const styles = StyleSheet.create({ section: { gap: 4, paddingBottom: 6 } });
