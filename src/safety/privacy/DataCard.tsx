import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { showAlert } from '@/core/dialogs/showAlert';
import { OneOf } from '@/core/form/OneOf';
import { TickRow } from '@/core/form/TickRow';
import { openWebAddress } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { askFirst } from '../parts/askFirst';
import { SafetyCard } from '../parts/SafetyCard';
import { actOnSafety, tellFailure } from '../safetyRequests';
import { deleteEverything } from './deleteEverything';
import { EXPORT_FORMATS, PRIVACY, type ExportFormat, type PrivacySettings } from './privacyChoices';

const dayOf = (time = '') => time && fmtDate(new Date(time));

/** Everything about the user: to take along, or to have deleted. */
export function DataCard({
  exportTask,
  deleteRequest,
}: Pick<PrivacySettings, 'exportTask' | 'deleteRequest'>) {
  const { t } = useSettings();
  const [isExporting, setIsExporting] = useState(false);
  const isReady = exportTask?.status === 'completed';

  const remove = () =>
    askFirst({
      title: t('最后确认'),
      text: t('此操作不可撤销，真的要删除全部数据吗？'),
      agree: t('我已知晓，删除'),
      failure: zh('提交失败'),
      async run() {
        const message = await deleteEverything();
        showAlert(t('申请已提交'), t(message || '完成后将通知您'));
      },
    });
  const askToRemove = () =>
    askFirst({
      title: t('删除所有数据'),
      text: t('将永久删除生命档案、健康记录、福气等全部数据，且不可恢复。确定继续吗？'),
      agree: t('确认删除'),
      failure: zh('提交失败'),
      run: remove,
    });

  return (
    <SafetyCard icon="folder-open-outline" title={t('数据导出与删除')}>
      <Button icon="download-outline" label={t('导出我的数据')} onPress={() => setIsExporting(true)} />
      <Button kind="danger" label={t('删除所有数据')} onPress={askToRemove} />
      {exportTask && (
        <Task
          icon={isReady ? 'checkmark-circle' : 'time-outline'}
          text={tpl(t, '导出任务：{state} · {date}', {
            state: isReady ? t('已完成') : t('处理中（24小时内生成下载链接）'),
            date: dayOf(exportTask.created_at),
          })}
        />
      )}
      {exportTask?.url && (
        <Button
          kind="quiet"
          icon="arrow-down-circle-outline"
          label={t('下载导出文件')}
          onPress={() => openWebAddress(exportTask.url!)}
        />
      )}
      {deleteRequest?.status === 'pending' && (
        <Task
          icon="time-outline"
          text={tpl(t, '删除申请处理中 · {date}', { date: dayOf(deleteRequest.created_at) })}
        />
      )}
      <ExportSheet open={isExporting} onClose={() => setIsExporting(false)} />
    </SafetyCard>
  );
}

const Task = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.task}>
    <Icon name={icon} size={17} tone={icon === 'checkmark-circle' ? 'safe' : 'warning'} />
    <Text size="detail" tone="sub" style={styles.words}>
      {text}
    </Text>
  </View>
);

/** Remembers the format for as long as the page is open. */
function ExportSheet({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useSettings();
  const [format, setFormat] = useState<ExportFormat>('json');

  const submit = async () => {
    try {
      const message = await actOnSafety('export-data', { body: { format } });
      onClose();
      showAlert(t('申请已提交'), t(message || '生成完成后将推送下载链接（24小时内）'));
      await markStale(PRIVACY);
    } catch (error) {
      tellFailure(zh('提交失败'), error);
    }
  };

  return (
    <Sheet open={open} title={t('选择导出格式')} icon="download-outline" onClose={onClose} hasFoot>
      <SheetContent>
        <OneOf label={t('选择导出格式')}>
          {EXPORT_FORMATS.map(({ value, label, desc }) => (
            <TickRow
              key={value}
              role="radio"
              label={label}
              desc={t(desc)}
              isTicked={value === format}
              onPress={() => setFormat(value)}
            />
          ))}
        </OneOf>
      </SheetContent>
      <SheetFoot>
        <Button label={t('提交导出申请')} onPress={submit} />
        <Button kind="quiet" label={t('取消')} onPress={onClose} />
      </SheetFoot>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  task: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
});
