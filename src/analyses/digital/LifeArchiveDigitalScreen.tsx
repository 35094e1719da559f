import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { screenNamed } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { FootBar } from '@/core/screen/frame/FootBar';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { Further } from '@/core/screen/frame/Further';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { shareText } from '@/core/sharing/shareText';
import { syncSelfAvatar } from '@/persona/avatarUnlocks';
import { CURRENT_CONSTITUTION, isFull } from '@/temperament/constitution/constitutionApi';

import { NeverExamined } from '../NeverExamined';
import { ARCHIVE_GRACE, DIGITAL_HUMAN } from './digitalApi';
import { DigitalFigure } from './DigitalFigure';
import type { DigitalHumanArchive } from './digitalRecords';
import { GraceTrendCard } from './GraceTrendCard';
import { LifeIndexTrendCard } from './LifeIndexTrendCard';
import { PartsCard } from './PartsCard';
import { CheckInCard, GracePlanCard } from './GracePlanCard';
import { placeOfAction } from './quickAction';

/** The figure that stands for the user, with all that it mirrors. */
export function LifeArchiveDigitalScreen() {
  const { t } = useSettings();
  const archive = useResource(DIGITAL_HUMAN);
  const grace = useResource(ARCHIVE_GRACE).data;
  const reading = useResource(CURRENT_CONSTITUTION).data;
  const type = isFull(reading) ? reading : undefined;
  const code = type?.persona.code;
  useEffect(() => {
    if (code) void syncSelfAvatar(code);
  }, [code]);

  return (
    <Screen scrollable>
      <PageHeader title={t('数字人详情')} />
      <Loaded resource={archive}>
        {(data) => (
          <>
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
              <DigitalFigure code={code} otherName={grace?.constitutionName} />
              {hasTrends(data) ? (
                <>
                  <LifeIndexTrendCard trends={data.lifeIndexTrend} />
                  <Further>
                    <PartsCard compared={data.jqsCompare} />
                    <GraceTrendCard months={data.graceTrend} />
                  </Further>
                </>
              ) : (
                <NeverExamined />
              )}
              <Further>
                {grace && <GracePlanCard grace={grace} />}
                {grace && <CheckInCard checkins={grace.checkins} />}
                <Text size="note" tone="sub" style={styles.foot}>
                  {t('* 本数据仅供参考，不构成医疗诊断。如有不适请及时就医。*')}
                </Text>
              </Further>
            </ScrollView>
            <QuickBar actions={data.quickActions ?? []} />
          </>
        )}
      </Loaded>
    </Screen>
  );
}

/** Whoever was never examined has none. */
const hasTrends = ({ lifeIndexTrend, graceTrend }: DigitalHumanArchive) =>
  graceTrend.length > 0 || Object.values(lifeIndexTrend).some(({ values }) => values.length > 0);

function QuickBar({ actions }: { actions: NonNullable<DigitalHumanArchive['quickActions']> }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  if (!actions.length) return null;
  const onQuickAction = (route: string, key: string) => {
    if (key === 'share') return void shareText(t('我的生命数字人 · 澄岚APP'));
    const place = placeOfAction(route);
    if (place) router[place.isTab ? 'navigate' : 'push'](screenNamed(place.path));
  };
  return (
    <FootBar>
      {actions.map(({ key, route, icon, name }) => (
        <Touch
          key={key}
          testID={`quick-${key}`}
          onPress={() => onQuickAction(route, key)}
          style={styles.action}
        >
          <Icon name={icon} size={20} tone="primary" />
          <Text size="note" weight="600" style={styles.foot}>
            {t(name)}
          </Text>
        </Touch>
      ))}
    </FootBar>
  );
}

const styles = StyleSheet.create({
  foot: { textAlign: 'center' },
  action: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', gap: 3 },
});
