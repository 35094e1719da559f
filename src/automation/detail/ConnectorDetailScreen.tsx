/*
 * Shows a single connector, found by the key in the route, and lets the reader grant, narrow or
 * revoke what it may do. The outer component settles whether there is such a connector and whether
 * its group is open; if not, a notice leads back to the centre. The inner one loads the state,
 * derives from it whether the connector is on and which scopes it has, and passes the same
 * isGranted test to the parts below. Changes go through useAuthorizing, whose result comes back by
 * showAuthMap and so redraws all that depends on the map.
 */
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { showAlert } from '@/core/dialogs/showAlert';
import { openAppOrPage } from '@/core/navigation/addresses';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { IconButton } from '@/core/screen/IconButton';
import { Breath } from '@/core/screen/motion/Breath';
import { PageNotice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { HeaderRow, HeaderTitle, PageHeader } from '@/core/screen/PageHeader';
import { Pane } from '@/core/screen/Pane';
import { Screen } from '@/core/screen/Screen';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';
import { FeedLook } from '@/social/look/FeedLook';

import { ConnectorAuthModal } from '../centre/ConnectorAuthModal';
import { AuthorizedPill, CardTitle, ConnectorTile, HeadLight } from '../centre/connectorParts';
import { useAuthorizing } from '../centre/useAuthorizing';
import { useConnectorState } from '../centre/useConnectorState';
import { getConnector, type Connector } from '../connectors/connectorCatalogue';
import { confirmOrder } from '../connectors/connectorTraces';
import { useOpenKinds } from '../useOpenKinds';
import { ConnectorActions } from './ConnectorActions';
import { ConnectorScopes } from './ConnectorScopes';
import { ConnectorReturns, ConnectorTraces } from './ConnectorTraces';

/** One connector: what it may do, what it can do, what it did. */
export function ConnectorDetailScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { key } = useSafeSearchParams<'/connector-detail'>();
  const isOpen = useOpenKinds();
  // A route without a key is treated like an unknown one. A connector of a closed group gets the
  // same notice: with childPrivacy set, one of the group 'ecommerce' is said not to exist.
  const connector = key ? getConnector(key) : undefined;
  // The key on Detail makes React build it afresh when the route changes to another connector, so
  // no state of the former one is carried over. The button in the notice replaces the route, so
  // this page doesn't stay behind in the history.
  return (
    <FeedLook>
      {connector && isOpen(connector.group) ? (
        <Detail key={key} connector={connector} />
      ) : (
        <Screen>
          <PageHeader title="" />
          <PageNotice icon="link-outline" title={t('连接器不存在')}>
            <Button kind="quiet" label={t('返回')} onPress={() => router.replace('/connector-center')} />
          </PageNotice>
        </Screen>
      )}
    </FeedLook>
  );
}

/**
 * Expects a connector that was found and is open, which is why its hooks can use the key without
 * checking it.
 */
function Detail({ connector }: { connector: Connector }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { key, name, brand, auth, authNote, authUrl } = connector;
  const { state, pull, showAuthMap } = useConnectorState(key);
  // The sheet it returns is spread into the modal at the end of the page, while its methods serve
  // the switch, the scope boxes and the danger button.
  const authorizing = useAuthorizing({
    onChange: showAuthMap,
    tellGranted: (_, n) => tpl(t, '已授权 {n} 项能力，可随时解绑。', { n }),
    tellRevoked: () => tpl(t, '{name}的授权已在服务端撤销，历史留痕保留可查。', { name: t(name) }),
  });

  // Undefined until the state has loaded, and then the connector counts as off with no scopes.
  const entry = entryIn(state?.authMap, key);
  const isOn = !!entry?.authorized;
  const granted = entry?.scopes ?? [];
  // An authorised entry with an empty list has everything granted. With ['cart'], 'cart' is
  // granted and 'order-return' is not; with [], both are; when the connector is off, neither is.
  const isGranted = (scope: string) => isOn && (granted.length === 0 || granted.includes(scope));

  // Turning on leads to choose, turning off revokes directly. The switch shows isOn, which is read
  // from the map and not from the tap.
  const switchTo = (wanted: boolean) => {
    if (!authorizing.isSignedIn()) return;
    if (wanted) authorizing.choose(connector);
    else void authorizing.revoke(connector);
  };
  const toggleScope = (scope: string) => {
    if (!authorizing.isSignedIn(t('登录后才能修改授权范围。'))) return;
    // Builds a new list and leaves the one in the state untouched. From ['cart', 'order-return'],
    // a tap on 'cart' sends ['order-return'].
    const scopes = granted.includes(scope) ? granted.filter((one) => one !== scope) : [...granted, scope];
    // An empty list must not be sent, because isGranted reads it as everything granted: taking
    // away the last scope would open them all. The reader is pointed to revoking instead.
    if (scopes.length === 0) return showAlert(t('至少保留一项能力'), t('若要全部关闭，请直接解绑授权。'));
    void authorizing.setScopes(connector, scopes);
  };
  // The danger button asks before it revokes, and nothing is sent unless the second choice is
  // taken.
  const askToRevoke = () =>
    showAlert(tpl(t, '解绑{name}', { name: t(name) }), t('解绑后澄岚不再打开它，已有的留痕会保留。'), [
      { text: t('取消'), style: 'cancel' },
      { text: t('确认解绑'), style: 'destructive', onPress: () => void authorizing.revoke(connector) },
    ]);
  // Serves both ways of marking a trace. Without a note it is told as an order placed; with one,
  // the note is both recorded and shown as the alert's text. If confirmOrder gives back nothing
  // truthy, no success is claimed.
  const confirm = async (traceId: string, note?: string) => {
    const confirmed = await confirmOrder(traceId, note);
    if (confirmed) showAlert(t('已记下'), note ?? t('这次下单记在执行留痕里了。'));
  };

  // The header stands while the state is loading and only the body waits behind Breath. The modal
  // lies outside that choice, so it is mounted in both cases.
  return (
    <Screen scrollable>
      <HeadLight colors={[hexToRgba(brand, 0.14), hexToRgba(brand, 0)]} />
      <HeaderRow
        before={<IconButton icon="chevron-back" label={t('返回')} onPress={() => router.back()} />}
        after={isOn && <AuthorizedPill />}
      >
        <View style={styles.name}>
          <ConnectorTile connector={connector} />
          <HeaderTitle>{t(name)}</HeaderTitle>
        </View>
      </HeaderRow>
      {state ? (
        <ScrollView refreshControl={<RefreshControl {...pull} />} contentContainerStyle={page.column}>
          <Pane>
            <View style={styles.line}>
              <CardTitle>{t('授权连接')}</CardTitle>
              <Switch label={t('授权连接')} value={isOn} onChange={switchTo} />
            </View>
            <Text size="detail" tone="sub">
              {t(authNote)}
            </Text>
            {isOn && auth === 'oauth' && (
              <Button
                kind="quiet"
                icon="open-outline"
                label={tpl(t, '去{name}登录', { name: t(name) })}
                onPress={() => authUrl && void openAppOrPage({ page: authUrl })}
              />
            )}
          </Pane>
          <ConnectorScopes connector={connector} isOn={isOn} isGranted={isGranted} onToggle={toggleScope} />
          <ConnectorActions connector={connector} authMap={state.authMap} isGranted={isGranted} />
          <ConnectorTraces
            connector={connector}
            traces={state.traces}
            isGranted={isGranted}
            onConfirm={confirm}
          />
          <ConnectorReturns traces={state.traces} isGranted={isGranted} />
          {isOn && (
            <Button
              kind="danger"
              icon="unlink-outline"
              label={tpl(t, '解绑{name}', { name: t(name) })}
              onPress={askToRevoke}
            />
          )}
        </ScrollView>
      ) : (
        <Breath />
      )}
      <ConnectorAuthModal {...authorizing.sheet} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  name: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
