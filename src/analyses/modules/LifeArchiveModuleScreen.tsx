import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { ArchiveTimeNav } from '@/core/chart/ArchiveTimeNav';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { IconButton } from '@/core/screen/IconButton';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { useShownDate } from '@/core/screen/presence/useClock';
import { Screen } from '@/core/screen/Screen';
import { tpl } from '@/i18n/tpl';

import { useHeldDay } from '../useHeldDay';
import { moduleOn } from './moduleApi';
import { ModuleContent } from './ModuleContent';

/** One of the things that shape a person: its score on a day, and what lies behind. */
export function LifeArchiveModuleScreen() {
  const { key = '' } = useSafeSearchParams<'/life-archive-module'>();
  return key ? <ModulePage key={key} module={key} /> : <NoModule />;
}

function NoModule() {
  const { t } = useSettings();
  return (
    <Screen>
      <PageHeader title={t('子维度详情')} />
      <Notice icon="leaf-outline" title={t('没有这项指标')} />
    </Screen>
  );
}

function ModulePage({ module }: { module: string }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [range, setRange] = useState<ArchiveRange>('week');
  const [anchor, setAnchor] = useShownDate();
  const date = fmtDate(anchor);
  const detail = useResource(moduleOn(module, date));
  const { shown, isPassing, last } = useHeldDay(detail);
  const share = () => router.push('/life-archive-share', { key: module });

  return (
    <Screen scrollable>
      <PageHeader
        title={last ? tpl(t, '{title}详情', { title: last.title }) : t('子维度详情')}
        right={<IconButton icon="share-outline" label={t('分享报告')} onPress={share} />}
      />
      {last && (
        <ArchiveTimeNav range={range} onRangeChange={setRange} date={anchor} onDateChange={setAnchor} />
      )}
      {shown ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
          <View aria-busy={isPassing} style={[styles.content, isPassing && styles.passing]}>
            <ModuleContent module={module} detail={shown} range={range} date={date} onShare={share} />
          </View>
        </ScrollView>
      ) : detail.error ? (
        <Notice icon="cloud-offline-outline" title={t('子模块不存在或加载失败')}>
          <Button kind="quiet" icon="refresh" label={t('重试')} onPress={detail.reload} />
        </Notice>
      ) : (
        <Breath />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  // A question that is asked here would tell of another day.
  passing: { opacity: 0.5, pointerEvents: 'none' },
});
