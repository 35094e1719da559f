import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { defaultScopes, type Connector } from '../connectors/connectorCatalogue';
import { ConnectorTile, ScopeWords } from './connectorParts';

type ConnectorAuthModalProps = {
  visible: boolean;
  connector?: Connector;
  /** What is ticked at first; everything where nothing is given. */
  initialScopes?: readonly string[];
  busy: boolean;
  error: string;
  onCancel: () => void;
  onConfirm: (scopes: readonly string[]) => void;
};

/** Asks what the assistant may do through a connector. */
export function ConnectorAuthModal({
  visible,
  connector,
  initialScopes = [],
  busy,
  error,
  onCancel,
  onConfirm,
}: ConnectorAuthModalProps) {
  const { t, palette } = useSettings();
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const [wasVisible, setWasVisible] = useState(false);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible && connector) setTicked(initialScopes.length > 0 ? initialScopes : defaultScopes(connector));
  }
  const toggle = (key: string) =>
    setTicked(ticked.includes(key) ? ticked.filter((one) => one !== key) : [...ticked, key]);

  const title = `${t('授权连接')} · ${t(connector?.name ?? '')}`;
  return (
    <Dialog open={visible && !!connector} label={title} onClose={onCancel}>
      {connector && (
        <>
          <View style={styles.head}>
            <ConnectorTile connector={connector} />
            <View style={styles.words}>
              <Text role="heading" size="heading" weight="700">
                {title}
              </Text>
              <Text size="note" tone="sub">
                {t('澄岚账号级授权 · 服务端记录 · 可随时解绑')}
              </Text>
            </View>
            <IconButton icon="close" label={t('关闭')} disabled={busy} onPress={onCancel} />
          </View>
          <ScrollView style={styles.body} contentContainerStyle={styles.content}>
            <Text size="detail" tone="sub">
              {t(
                '勾选你允许澄岚代做的能力。只有勾选并在服务端记录成功后，澄岚才会经该连接器自动执行；未勾选的能力一律不执行。',
              )}
            </Text>
            <ScrollView nestedScrollEnabled style={styles.scopes} contentContainerStyle={styles.list}>
              {connector.scopes.map(({ key, label, desc }) => {
                const isTicked = ticked.includes(key);
                return (
                  <Touch
                    key={key}
                    role="checkbox"
                    aria-label={`${t(label)} ${t(desc)}`}
                    aria-checked={isTicked}
                    disabled={busy}
                    onPress={() => toggle(key)}
                    style={[
                      styles.scope,
                      { borderColor: isTicked ? palette.primary : palette.border },
                      isTicked && { backgroundColor: palette.primaryLight },
                    ]}
                  >
                    <ScopeWords label={label} desc={desc} isTicked={isTicked} />
                  </Touch>
                );
              })}
            </ScrollView>
            <Text size="mark" tone="sub">
              {t(
                '这是澄岚账号级授权：执行时唤起对应 APP / 网页版，付款等敏感操作始终由你本人完成。要直接读取该 APP 账号内数据，需各厂商开放平台资质（OAuth），当前未接入，澄岚不会获取你的账号密码。',
              )}
            </Text>
          </ScrollView>
          {!!error && (
            <Announced size="detail" tone="danger">
              {error}
            </Announced>
          )}
          <View style={styles.buttons}>
            <View style={styles.button}>
              <Button kind="quiet" label={t('取消')} disabled={busy} onPress={onCancel} />
            </View>
            <View testID="connector-auth-confirm" style={styles.button}>
              <Button
                label={t('确认授权')}
                busy={busy}
                disabled={busy || ticked.length === 0}
                onPress={() => onConfirm(ticked)}
              />
            </View>
          </View>
        </>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  // On a low screen the whole text scrolls, and the buttons stay.
  body: { flexShrink: 1, flexGrow: 0 },
  content: { gap: 14 },
  scopes: { maxHeight: 260 },
  list: { gap: 8 },
  scope: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 14,
  },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
