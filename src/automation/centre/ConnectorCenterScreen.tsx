import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Breath } from '@/core/screen/motion/Breath';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { fillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { FeedLook, FeedText } from '@/social/look/FeedLook';
import { feedStyles, useFeedColors } from '@/social/look/feedColors';

import { AutomationPanel } from '../apps/AutomationPanel';
import { mayAsk } from '../connectors/askedReturns';
import { isAuthorized } from '../connectors/connectorAuth';
import { CONNECTOR_GROUPS, CONNECTORS, type Connector } from '../connectors/connectorCatalogue';
import { awaitsReturn } from '../connectors/connectorTraces';
import { useOpenKinds } from '../useOpenKinds';
import { ConnectorAuthModal } from './ConnectorAuthModal';
import { ConnectorGroupCard } from './ConnectorGroupCard';
import { ConnectorGuide } from './ConnectorGuide';
import { HeadLight } from './connectorParts';
import { useAuthorizing } from './useAuthorizing';
import { useConnectorState } from './useConnectorState';

/** Where the user lets the assistant act in other apps. */
export const ConnectorCenterScreen = () => (
  <FeedLook>
    <Centre />
  </FeedLook>
);

type Tab = 'connectors' | 'automation';
const TABS: readonly { key: Tab; label: string }[] = zh([
  { key: 'connectors', label: '连接器授权' },
  { key: 'automation', label: '应用操控' },
]);

function Centre() {
  const colors = useFeedColors();
  const styles = useStyles();
  const { t, isLargeType } = useSettings();
  const { tab: wanted } = useSafeSearchParams<'/connector-center'>();
  const [tab, setTab] = useState<Tab>(wanted === 'automation' ? 'automation' : 'connectors');
  const { state, pull, showAuthMap } = useConnectorState();
  const isOpen = useOpenKinds();
  const authorizing = useAuthorizing({
    onChange: showAuthMap,
    tellGranted: (name, n) =>
      tpl(t, '{name}已授权 {n} 项能力，澄岚可据此自动执行；可随时在本页解绑。', { name: t(name), n }),
    tellRevoked: (name) => tpl(t, '{name}的授权已在服务端撤销。', { name: t(name) }),
  });

  const switchTo = (connector: Connector, isOn: boolean) => {
    if (!authorizing.isSignedIn()) return;
    if (isOn) return authorizing.choose(connector);
    showAlert(
      tpl(t, '解绑{name}', { name: t(connector.name) }),
      t('解绑后澄岚将不再经该连接器自动执行，历史留痕保留可查。'),
      [
        { text: t('取消'), style: 'cancel' },
        { text: t('解绑'), style: 'destructive', onPress: () => void authorizing.revoke(connector) },
      ],
    );
  };

  if (!state) {
    return (
      <Screen>
        <Breath />
      </Screen>
    );
  }
  const { authMap, traces } = state;
  const connectors = CONNECTORS.filter(({ group }) => isOpen(group));
  const count = connectors.filter(({ key }) => isAuthorized(authMap, key)).length;
  const share = `${count}/${connectors.length}`;
  return (
    <Screen>
      <HeadLight colors={[colors.dawn, colors.bg]} />
      <PageHeader
        title={t('连接中心')}
        right={
          <View style={styles.count}>
            <Text aria-label={`${t('已授权')} ${share}`} size="note" weight="600" tone="primaryDeep">
              {isLargeType ? share : `${t('已授权')} ${share}`}
            </Text>
          </View>
        }
      />
      <Tabs chosen={tab} onChoose={setTab} />
      <ScrollView refreshControl={<RefreshControl {...pull} />} contentContainerStyle={page.column}>
        {tab === 'automation' ? (
          <AutomationPanel />
        ) : (
          <>
            <ConnectorGuide
              awaited={traces.filter((trace) => awaitsReturn(trace) && mayAsk(authMap, trace))}
            />
            {CONNECTOR_GROUPS.filter(({ key }) => isOpen(key)).map((group) => (
              <ConnectorGroupCard key={group.key} group={group} authMap={authMap} onSwitch={switchTo} />
            ))}
            <FeedText look="disclaimer" style={styles.note}>
              {t(
                '授权记录保存在服务端（澄岚账号级授权），多端一致、可随时解绑；执行留痕同步落库可审计。厂商 OpenAPI（OAuth）需各开放平台资质，未接入前澄岚不会获取你的任何账号密码。',
              )}
            </FeedText>
          </>
        )}
      </ScrollView>
      <ConnectorAuthModal {...authorizing.sheet} />
    </Screen>
  );
}

function Tabs({ chosen, onChoose }: { chosen: Tab; onChoose: (tab: Tab) => void }) {
  const styles = useStyles();
  const { t } = useSettings();
  return (
    <View role="tablist" style={styles.tabs}>
      {TABS.map(({ key, label }) => {
        const isChosen = key === chosen;
        return (
          <Touch
            key={key}
            role="tab"
            aria-selected={isChosen}
            onPress={() => onChoose(key)}
            style={[styles.tab, isChosen && styles.chosen]}
          >
            <Text size="body" weight={isChosen ? '700' : '400'} tone="sub" style={isChosen && styles.white}>
              {t(label)}
            </Text>
          </Touch>
        );
      })}
    </View>
  );
}

const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    count: {
      paddingHorizontal: 10,
      paddingVertical: 4,
      borderRadius: 14,
      backgroundColor: colors.accentSoft,
    },
    tabs: {
      ...StyleSheet.flatten(page.column),
      flexDirection: 'row',
      gap: 4,
      paddingTop: 4,
      paddingBottom: 12,
    },
    tab: {
      flex: 1,
      minHeight: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 22,
      backgroundColor: colors.card,
    },
    chosen: { backgroundColor: fillOf(colors.accentDeep) },
    white: { color: WHITE },
    // A sentence to be read, not a mark.
    note: { color: colors.sub },
  }),
);
