import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Pane } from '@/core/screen/Pane';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { authorizedCountOf, isAuthorized, type ConnectorAuthMap } from '../connectors/connectorAuth';
import { connectorsOfGroup, type Connector, type ConnectorGroup } from '../connectors/connectorCatalogue';
import { AuthorizedPill, CardTitle, ConnectorTile } from './connectorParts';

type ConnectorGroupCardProps = {
  group: ConnectorGroup;
  authMap: ConnectorAuthMap;
  onSwitch: (connector: Connector, isOn: boolean) => void;
};

export function ConnectorGroupCard({ group, authMap, onSwitch }: ConnectorGroupCardProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const connectors = connectorsOfGroup(group.key);
  return (
    <Pane>
      <View>
        <View style={styles.line}>
          <CardTitle>{t(group.zh)}</CardTitle>
          <Text size="detail" tone="sub">
            {`${authorizedCountOf(authMap, group.key)}/${connectors.length}`}
          </Text>
        </View>
        <Text size="note" tone="sub">
          {t(group.desc)}
        </Text>
      </View>
      {connectors.map((connector) => {
        const { key, name, ability } = connector;
        const isOn = isAuthorized(authMap, key);
        return (
          <View key={key} style={styles.line}>
            <Touch onPress={router.to('/connector-detail', { key })} style={styles.row}>
              <ConnectorTile connector={connector} />
              <View style={styles.words}>
                <View style={styles.line}>
                  <Text weight="600" style={styles.name}>
                    {t(name)}
                  </Text>
                  {isOn && <AuthorizedPill />}
                </View>
                <Text size="note" tone="sub">
                  {t(ability)}
                </Text>
              </View>
            </Touch>
            <Switch label={t(name)} value={isOn} onChange={(value) => onSwitch(connector, value)} />
          </View>
        );
      })}
    </Pane>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  words: { flex: 1 },
  name: { flexShrink: 1 },
});
