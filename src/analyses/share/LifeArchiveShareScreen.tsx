import { useState } from 'react';
import { ScrollView } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { IconButton } from '@/core/screen/IconButton';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { copyShareText } from '@/core/sharing/shareText';

import { moduleOn, shareModule } from '../modules/moduleApi';
import { buildShareText } from './moduleShareText';
import { ReportCard } from './ReportCard';
import { ReportCode } from './ReportCode';
import { ModuleShareSheet } from './ModuleShareSheet';

/** A module of the archive as a small report that can be passed on. */
export function LifeArchiveShareScreen() {
  const { key = '' } = useSafeSearchParams<'/life-archive-share'>();
  const { t } = useSettings();
  const router = useSafeRouter();
  const report = useResource(moduleOn(key), { enabled: !!key });
  const [isSharing, setIsSharing] = useState(false);
  const { data, error } = report;
  const [link, setLink] = useState<Awaited<ReturnType<typeof shareModule>>>();
  const publishing = useWrite(async () => setLink(await shareModule(key)), { otherwise: '请检查网络后重试' });
  const openSharing = () => {
    setIsSharing(true);
    if (!link) void publishing.run();
  };

  /** Tells of it in the words of whoever asked for the copy. */
  const copy = async (title: string, text: string) => {
    if (!data) return;
    if (await copyShareText(buildShareText(data, t))) {
      setIsSharing(false);
      showAlert(title, text, [{ text: t('好的') }]);
    } else {
      showAlert(t('提示'), t('复制失败，请稍后再试'));
    }
  };
  const handleCopyLink = () => copy(t('已复制'), t('分享内容已复制到剪贴板'));

  return (
    <Screen scrollable>
      <PageHeader
        title={t('分享报告')}
        right={data && <IconButton icon="share-outline" label={t('立即分享')} onPress={openSharing} />}
      />
      {data ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
          <ReportCard detail={data} />
          <ButtonRow>
            <Button label={t('立即分享')} onPress={openSharing} />
            <Button kind="quiet" label={t('复制文案')} onPress={handleCopyLink} />
          </ButtonRow>
          <ModuleShareSheet
            open={isSharing}
            onClose={() => setIsSharing(false)}
            onCopy={handleCopyLink}
            onChannel={(name) => copy(t('分享文案已复制'), `${t('请打开')}${name}${t('粘贴分享')}`)}
          >
            <ReportCode link={link} failure={publishing.failure} onRetry={publishing.run} />
          </ModuleShareSheet>
        </ScrollView>
      ) : key && !error ? (
        <Breath />
      ) : (
        <Notice
          icon="alert-circle-outline"
          title={t(error ? '加载失败' : '数据不存在')}
          text={error && t(isRefused(error) ? '数据加载失败' : '网络错误，请稍后再试')}
        >
          {error && <Button icon="refresh" label={t('重试')} onPress={report.reload} />}
          <Button kind="quiet" label={t('返回')} onPress={() => router.back()} />
        </Notice>
      )}
    </Screen>
  );
}
