import { fmtDate } from '@/almanac/calendarDays';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useToday } from '@/core/screen/presence/useClock';
import { Button } from '@/core/screen/Button';
import { Notice } from '@/core/screen/Notice';

/** Stands there for whoever has no scores yet, or none of a day that is still to come. */
export function NeverExamined({ day }: { day?: Date }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const today = useToday();
  if (day && fmtDate(day) > today) return <Notice icon="calendar-outline" title={t('这天还没到')} />;
  return (
    <Notice
      icon="sparkles-outline"
      title={t('还没有可以分析的数据')}
      text={t('完成一次 AI 探询后，这里会按你的状态逐项分析。')}
    >
      <Button label={t('开始 AI 探询')} onPress={router.to('/ai-inquiry')} />
    </Notice>
  );
}
