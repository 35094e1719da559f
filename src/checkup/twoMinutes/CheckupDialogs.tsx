import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';

import type { createVitalCheckup } from './vitalCheckup';

type CheckupDialogsProps = {
  checkup: ReturnType<typeof createVitalCheckup>;
  open: 'no-device' | 'early-end' | 'success' | null;
};

export function CheckupDialogs({ checkup, open }: CheckupDialogsProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const close = () => checkup.show(null);
  return (
    <>
      <Question
        open={open === 'no-device'}
        title={t('尚未连接设备')}
        text={t('微体检需要通过已连接的可穿戴设备（戒指/手环/手表等）采集数据，请先添加并连接设备')}
        onBack={close}
      >
        <Button kind="quiet" label={t('取消')} onPress={close} />
        <Button
          label={t('去添加')}
          onPress={() => {
            close();
            router.push('/device-add');
          }}
        />
      </Question>
      <Question
        open={open === 'early-end'}
        text={t('测量不足两分钟不会生成报告，已测到的数值仍会存进档案。是否继续测量？')}
        onBack={close}
      >
        <Button kind="quiet" label={t('取消')} onPress={() => void checkup.finish()} />
        <Button label={t('确认')} onPress={close} />
      </Question>
      <Question
        open={open === 'success'}
        title={t('测量成功')}
        text={t('历史测量结果可在测量结果中查看')}
        onBack={checkup.close}
      >
        <Button kind="quiet" label={t('取消')} onPress={() => void checkup.close()} />
        <Button
          label={t('查看')}
          onPress={() => router.push('/vital-checkup-report', { id: checkup.close() })}
        />
      </Question>
    </>
  );
}

type QuestionProps = { open: boolean; title?: string; text: string; onBack: () => void; children: ReactNode };

const Question = ({ open, title, text, onBack, children }: QuestionProps) => (
  <Dialog open={open} label={title ?? text} onClose={onBack}>
    {title && (
      <Text role="heading" size="heading" weight="700">
        {title}
      </Text>
    )}
    <Text tone="sub">{text}</Text>
    <View style={styles.answers}>{children}</View>
  </Dialog>
);

const styles = StyleSheet.create({ answers: { gap: 10, flexDirection: 'column-reverse' } });
