import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { showToast } from '@/core/dialogs/toast';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { trackSignal } from '@/core/telemetry/signals';
import { comeByTurns } from '@/cultivation/taskTurns';
import { AdviceCategoryCard } from '@/devices/advice/AdviceCategoryCard';
import type { WellnessAdviceData, WellnessAdviceItem } from '@/devices/advice/adviceRecords';
import { taskOf } from '@/devices/advice/adviceTasks';
import { useAdviceCalendar } from '@/devices/advice/useAdviceCalendar';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { GlassCard } from '../look/GlassCard';

const TOAST_MS = 2200;

type InquiryWellnessPlanProps = {
  advice?: WellnessAdviceData;
  /** It is still being written. */
  isPending: boolean;
  /** Where tasks that are added come from. */
  sourceTitle: string;
};

/** What does good after an inquiry, in six directions, and the way into the calendar. */
export function InquiryWellnessPlan({ advice, isPending, sourceTitle }: InquiryWellnessPlanProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const token = useAuth().session?.access_token;
  const calendar = useAdviceCalendar({ sourceTitle, taskOf });
  const practise = () => router.push('/cultivation');

  const addOne = async (item: WellnessAdviceItem) => {
    const count = await calendar.addAdviceItems([item]);
    trackSignal('calendar_add', { section: item.taskType }, token);
    const title = count ? tpl(t, '「{name}」已加入养生计划', { name: item.name }) : t('该项已在养生计划中');
    showToast({ kind: 'info', title, durationMs: TOAST_MS });
  };
  const sayFailure = (reason: string) => showToast({ kind: 'error', title: t(reason), durationMs: TOAST_MS });

  const addAll = useWrite(
    async () => {
      const categories = advice?.categories ?? [];
      const items = categories.flatMap((category) => category.items);
      if (!items.length) return;
      const n = await calendar.addAdviceItems(items);
      for (const { categoryName } of categories)
        trackSignal('calendar_add', { section: categoryName }, token);
      if (!n) return showAlert(t('已在计划中'), t('全部养生建议均已在养生计划中'));
      showAlert(
        t('已加入养生计划'),
        [
          tpl(t, '{n} 项养生任务已加入计划，可在灵境页每日修炼打卡', { n }),
          comeByTurns(n) && t('它们轮流来，每天只做几项。'),
        ]
          .filter(Boolean)
          .join('\n'),
        [{ text: t('继续查看') }, { text: t('去修炼'), onPress: practise }],
      );
    },
    { otherwise: zh('请稍后重试'), onFailure: (reason) => showAlert(t('添加失败'), t(reason)) },
  );

  if (!advice) {
    return (
      <GlassCard style={styles.state}>
        {isPending && <ActivityIndicator color={palette.primary} />}
        <Announced weight="700" style={styles.centred}>
          {isPending ? t('AI 正在细化养生方案') : t('养生方案暂未就绪')}
        </Announced>
        <Text size="detail" tone="sub" style={styles.centred}>
          {isPending
            ? t('基于本次辨证结论与您的五行气质，生成中医关联分析与六维养生建议…')
            : t('方案生成超时，可稍后重新打开本报告查看')}
        </Text>
      </GlassCard>
    );
  }
  return (
    <View style={styles.plan}>
      <View>
        <Text role="heading" size="heading" weight="700">
          {t('六大养生方向')}
        </Text>
        <Text size="detail" tone="sub">
          {t('点击分类卡片展开详细小类分析与操作方式，可单项加入养生计划')}
        </Text>
      </View>
      {advice.categories.map((category) => (
        <GlassCard key={category.category} style={styles.category}>
          <AdviceCategoryCard
            category={category}
            place="inquiry"
            isAdded={calendar.isAdded}
            onAdd={addOne}
            onFailure={sayFailure}
          />
        </GlassCard>
      ))}
      <View style={styles.buttons}>
        <View style={styles.button}>
          <Button
            icon="calendar-outline"
            label={t('一键添加至养生计划')}
            busy={addAll.isBusy}
            onPress={addAll.run}
          />
        </View>
        <View style={styles.button}>
          <Button kind="quiet" icon="compass-outline" label={t('去修炼')} onPress={practise} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: 10, paddingVertical: 30 },
  centred: { textAlign: 'center' },
  plan: { gap: 12 },
  category: { paddingVertical: 7 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: { flexGrow: 1 },
});
