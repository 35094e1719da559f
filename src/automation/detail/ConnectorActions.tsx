/*
 * Lists a connector's actions and runs the one the reader taps. The parent hands in the connector,
 * the authorisation map and the test for granted scopes; this part keeps just the action being
 * asked about and the keyword typed for it. A tap goes through start, which either runs the action
 * at once or opens a dialog for a keyword first. Both ways end in the same run, which calls
 * executeAction and hands the trace it gets back to tellOutcome. While a run is under way the run
 * buttons in the list are locked, so a second one can't be started from there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Icon } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { WHITE } from '@/core/theme/tokens';
import { bracketed, labelled } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { CardTitle } from '../centre/connectorParts';
import type { ConnectorAuthMap } from '../connectors/connectorAuth';
import type { Connector, ConnectorAction } from '../connectors/connectorCatalogue';
import { RETURN_KIND_LABEL, RETURN_SCOPES, type ReturnKind } from '../connectors/returns';
import { executeAction } from '../connectors/runConnector';
import { tellOutcome } from '../connectors/useConnectorAuto';

/**
 * The map goes on to executeAction and tellOutcome, while isGranted decides which buttons can be
 * pressed.
 */
type ConnectorActionsProps = {
  connector: Connector;
  authMap: ConnectorAuthMap;
  isGranted: (scope: string) => boolean;
};

/**
 * Upper limit for what can be typed into the keyword field.
 */
const MOST_CHARACTERS = 40;

/** What the assistant can do through the connector, to be tried here. */
export function ConnectorActions({ connector, authMap, isGranted }: ConnectorActionsProps) {
  const { t, palette } = useSettings();
  const { key: connectorKey, name, brand, auth, actions } = connector;
  // Holds the whole action and not just its key, since the dialog shows its label and description
  // and later runs it. Undefined means that the dialog is closed.
  const [asked, setAsked] = useState<ConnectorAction>();
  const [keyword, setKeyword] = useState('');

  // An error thrown inside ends in onFailure and is shown as an alert. A run that gives back no
  // trace ends quietly, without any word to the reader.
  const { run, isBusy } = useWrite(
    async (action: ConnectorAction, words: string) => {
      // Names this page as the place the run was started from, with the connector's key after the
      // slash.
      const source = `connector-detail/${connectorKey}`;
      const { trace } = await executeAction({
        connectorKey,
        actionKey: action.key,
        keyword: words,
        source,
        authMap,
      });
      if (trace) tellOutcome(trace, authMap);
    },
    { otherwise: '', onFailure: (reason) => showAlert(t('执行失败'), t(reason)) },
  );
  // An action that needs no keyword runs straight away with an empty one. Otherwise the field is
  // filled with the action's usual word, or left empty if it has none, and the run waits for the
  // dialog's button. Setting the field here also clears away what was typed for an earlier action.
  const start = (action: ConnectorAction) => {
    if (!action.needsKeyword) return void run(action, '');
    const usual = action.defaultKeyword ?? '';
    // Chinese shops and players find more by the Chinese word.
    setKeyword(action.localExec ? t(usual) : usual);
    setAsked(action);
  };
  const close = () => setAsked(undefined);
  // A kind of return with an entry in RETURN_SCOPES gets a bracketed remark that the reader
  // confirms it; the others show their label alone.
  const returnOf = (kind: ReturnKind) =>
    RETURN_SCOPES[kind]
      ? bracketed(t, t(RETURN_KIND_LABEL[kind]), t('由你确认'))
      : t(RETURN_KIND_LABEL[kind]);

  return (
    <Pane>
      <CardTitle>{t('自动执行')}</CardTitle>
      {auth === 'oauth' && (
        <Text size="detail" tone="sub">
          {tpl(t, '授权后澄岚替你打开{name}，没装就打开网页版；你在那里做了什么，澄岚读不到。', {
            name: t(name),
          })}
        </Text>
      )}
      {actions.map((action) => {
        // An action outside the granted scopes stays in the list, with a grey button that can't be
        // pressed, so the reader still sees what the connector could do.
        const isRunnable = isGranted(action.scope);
        return (
          <View key={action.key} style={styles.row}>
            <Icon name="flash" size={18} color={brand} />
            <View style={styles.words}>
              <Text size="body" weight="600">
                {t(action.label)}
              </Text>
              <Text size="note" tone="sub">
                {t(action.desc)}
              </Text>
              <Text size="note" tone="sub">
                {labelled(t, t('数据回传'), returnOf(action.returnKind))}
              </Text>
            </View>
            <Touch
              aria-label={`${t('执行')} ${t(action.label)}`}
              disabled={!isRunnable || isBusy}
              onPress={() => start(action)}
              style={[styles.run, { backgroundColor: isRunnable ? brand : palette.border }]}
            >
              <Text size="detail" weight="600" tone="sub" style={isRunnable && styles.white}>
                {t('执行')}
              </Text>
            </Touch>
          </View>
        );
      })}
      <Dialog isHeld open={!!asked} label={t(asked?.label ?? '')} onClose={close}>
        {asked && (
          <>
            <View style={styles.head}>
              <Text role="heading" size="heading" weight="700">
                {t(asked.label)}
              </Text>
              <Text size="detail" tone="sub">
                {t(asked.desc)}
              </Text>
            </View>
            <TextBox
              value={keyword}
              onChangeText={setKeyword}
              placeholder={t('输入关键词')}
              maxLength={MOST_CHARACTERS}
            />
            <View style={styles.buttons}>
              <View style={styles.words}>
                <Button kind="quiet" label={t('取消')} onPress={close} />
              </View>
              <Touch
                onPress={() => {
                  // Closing first takes the dialog away before the run can bring up an alert. The
                  // action is not lost by it: asked is the value this render captured, and
                  // clearing the state doesn't change that. Spaces around the keyword are cut off,
                  // so a field of blanks runs with an empty keyword.
                  close();
                  void run(asked, keyword.trim());
                }}
                style={[styles.go, { backgroundColor: brand }]}
              >
                <Text size="heading" weight="600" style={styles.white}>
                  {t('自动执行')}
                </Text>
              </Touch>
            </View>
          </>
        )}
      </Dialog>
    </Pane>
  );
}

/**
 * The words style serves twice: it lets the text of a row take the free width, and in the dialog
 * it gives the cancel button the same share as the run button beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  run: {
    minWidth: 60,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 22,
  },
  white: { color: WHITE },
  head: { gap: 4 },
  buttons: { flexDirection: 'row', gap: 10 },
  go: { flex: 1, minHeight: 50, alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
});
