import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { useAuth } from '@/core/session/AuthProvider';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';

import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { METRIC, measureHistoryResource, removeTypedReading } from '../metricApi';
import type { MeasureHistoryRecord } from '../metricCard';
import { MeasureHistoryCard } from './MeasureHistoryCard';

type MeasureHistoryProps = {
  metric: string;
  /** Only this day's; without it all of them. */
  day?: string;
  isByHand?: boolean;
  /** There is one, if not of this day: nobody is asked for their first. */
  hasValue: boolean;
};

/** What cannot be loaded, and was never seen on this phone, is no empty list: then nothing stands here. */
export function MeasureHistory({ metric, day, isByHand, hasValue }: MeasureHistoryProps) {
  const userId = useAuth().user?.id ?? '';
  const measured = useResource(measureHistoryResource({ userId, key: metric, day })).data;
  const data = useReadersUnits().asRead(measured, metric);
  const { t } = useSettings();
  const remove = useWrite(removeTypedReading, {
    stale: [METRIC],
    otherwise: zh('删除失败，请稍后重试'),
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });
  const handleRemove = (record: MeasureHistoryRecord) =>
    showAlert(
      t('删除记录'),
      tpl(t, '确定删除「{name}」吗？', { name: `${record.value} ${t(record.unit)}` }),
      [
        { text: t('取消'), style: 'cancel' },
        { text: t('删除'), style: 'destructive', onPress: () => void remove.run(record) },
      ],
    );
  if (!data || (hasValue && !day && !data.length)) return null;
  return (
    <MeasureHistoryCard
      key={metric}
      records={data}
      isByHand={isByHand}
      hasOthers={hasValue}
      onRemove={handleRemove}
    />
  );
}
