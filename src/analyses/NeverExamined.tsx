import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Notice } from '@/core/screen/Notice';

/** Stands there for whoever has no scores yet. */
export function NeverExamined() {
  const { t } = useSettings();
  const router = useSafeRouter();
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
