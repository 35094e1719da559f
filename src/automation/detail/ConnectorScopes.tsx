/*
 * Draws a checkbox for each scope the connector knows and reports a tap to the parent. It keeps no
 * state of its own: a tick appears when isGranted says so, which happens after the parent has got
 * the changed authorisation.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { CardTitle, ScopeWords } from '../centre/connectorParts';
import type { Connector } from '../connectors/connectorCatalogue';

type ConnectorScopesProps = {
  connector: Connector;
  /**
   * While this is false the boxes can't be pressed, as there is no authorisation whose scopes
   * could be changed.
   */
  isOn: boolean;
  isGranted: (scope: string) => boolean;
  /**
   * Gets the key of the tapped scope, whether it was ticked or not; the parent works out which way
   * it goes.
   */
  onToggle: (scope: string) => void;
};

/** What the connector may do, to be changed one by one. */
export function ConnectorScopes({ connector, isOn, isGranted, onToggle }: ConnectorScopesProps) {
  const { t } = useSettings();
  return (
    <Pane>
      <CardTitle>{t('能力范围')}</CardTitle>
      <Text size="detail" tone="sub">
        {t('逐项勾选最小授权；未勾选的能力不可被自动执行。')}
      </Text>
      <View>
        {connector.scopes.map(({ key, label, desc }) => (
          <Touch
            key={key}
            role="checkbox"
            aria-label={`${t(label)} ${t(desc)}`}
            aria-checked={isGranted(key)}
            disabled={!isOn}
            onPress={() => onToggle(key)}
            style={styles.scope}
          >
            <ScopeWords label={label} desc={desc} isTicked={isGranted(key)} />
          </Touch>
        ))}
      </View>
    </Pane>
  );
}

/**
 * The minimum height keeps a row easy to hit even when its words are short.
 */
const styles = StyleSheet.create({
  scope: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 6 },
});
