import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { showToast } from '@/core/dialogs/toast';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { writtenByApp } from '@/core/navigation/writtenByApp';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { comeByTurns } from '@/cultivation/taskTurns';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { AdviceBlock } from './AdviceBlock';
import { AdviceCategoryCard } from './AdviceCategoryCard';
import type { WellnessAdviceItem } from './adviceRecords';
import { taskOf } from './adviceTasks';
import { ConsultEntry } from './ConsultEntry';
import { TcmAspectCard } from './TcmAspectCard';
import { ADVICE_CALENDAR, useAdviceCalendar } from './useAdviceCalendar';
import { useWellnessAdvice } from './wellnessAdvice';

const ADD_FAILED = zh('添加失败，请重试');
const TOAST_MS = 2200;

type WellnessAdviceProps = {
  /** "emotion", "metric", "module" or "wwq". */
  type: string;
  subjectKey: string;
  /** The day that the page shows, such as "2026-03-08". */
  date?: string;
  /** Opens the conversation: all that the page knows, with its question. */
  consultMessage: string;
  /** The relative whom the page is about, by name. */
  relative?: string;
  /** Where tasks that are added come from. */
  sourceTitle: string;
  /** It lies in a card of the page, and needs none of its own. */
  embedded?: boolean;
};

/** What a subject of the archive has to do with the rest of the body, and what does it good. */
export function WellnessAdvice(props: WellnessAdviceProps) {
  const { type, subjectKey, date, consultMessage, relative, sourceTitle, embedded = false } = props;
  const { palette, resolvedLanguage: lang, t } = useSettings();
  const router = useSafeRouter();
  const { data: advice, isPending } = useWellnessAdvice({ type, key: subjectKey, date, lang });
  const calendar = useAdviceCalendar({ sourceTitle, taskOf });

  const consult = () => router.push('/chat', { message: writtenByApp(consultMessage), profile: relative });
  const say = (title: string, text?: string) =>
    showToast({ kind: 'info', title, text, durationMs: TOAST_MS });
  const sayFailure = (reason: string) => showToast({ kind: 'error', title: t(reason), durationMs: TOAST_MS });
  const addOne = async (item: WellnessAdviceItem) => {
    const count = await calendar.addAdviceItems([item]);
    say(count ? tpl(t, '「{name}」已加入养生日历', { name: item.name }) : t('该项已在养生日历中'));
  };
  const addAll = useWrite(
    async () => {
      const count = await calendar.addAdviceItems(advice?.categories.flatMap(({ items }) => items) ?? []);
      if (!count) return say(t('全部建议均已在日历中'));
      const turns = comeByTurns(count) ? t('它们轮流来，每天只做几项。') : undefined;
      say(tpl(t, '已将 {n} 项养生建议加入日历计划', { n: count }), turns);
    },
    { stale: [ADVICE_CALENDAR], otherwise: ADD_FAILED, onFailure: sayFailure },
  );

  if (isPending) {
    return (
      <AdviceBlock embedded={embedded}>
        <View role="progressbar" style={styles.waiting}>
          <ActivityIndicator color={palette.primary} />
          <Text weight="600">{t('AI 正在细化养生方案')}</Text>
          <Text size="detail" tone="sub" style={styles.centred}>
            {t('结合您的体质与当前状态，生成中医关联分析与六维养生建议…')}
          </Text>
        </View>
      </AdviceBlock>
    );
  }
  if (!advice) {
    return (
      <ConsultEntry
        embedded={embedded}
        text={t('携带本页数据，由AI展开更全面细致的分析与调养指导')}
        onPress={consult}
      />
    );
  }
  const { tcmAnalysis, categories } = advice;
  return (
    <View style={styles.blocks}>
      <AdviceBlock embedded={embedded} title={t('中医关联分析')}>
        <Text size="body">{tcmAnalysis.overview}</Text>
        {tcmAnalysis.aspects.map((aspect) => (
          <TcmAspectCard key={aspect.title} aspect={aspect} />
        ))}
      </AdviceBlock>
      <AdviceBlock
        embedded={embedded}
        title={t('养生修炼建议')}
        aside={
          <Touch disabled={addAll.isBusy} aria-busy={addAll.isBusy} onPress={addAll.run} style={styles.all}>
            {addAll.isBusy ? (
              <ActivityIndicator size="small" color={palette.primary} />
            ) : (
              <Icon name="calendar-outline" size={15} tone="primaryDeep" />
            )}
            <Text size="detail" weight="600" tone="primaryDeep">
              {t('全部加入日历')}
            </Text>
          </Touch>
        }
      >
        {categories.map((category) => (
          <AdviceCategoryCard
            key={category.category}
            category={category}
            place="archive"
            isAdded={calendar.isAdded}
            onAdd={addOne}
            onFailure={sayFailure}
          />
        ))}
      </AdviceBlock>
      <ConsultEntry
        embedded={embedded}
        text={t(
          '携带本页数据进入对话，由AI从根本原因、发展影响、六维调养路径与警惕信号四方面展开更全面的分析',
        )}
        onPress={consult}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 14 },
  waiting: { alignItems: 'center', gap: 8, paddingVertical: 20 },
  centred: { textAlign: 'center' },
  all: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 5 },
});
