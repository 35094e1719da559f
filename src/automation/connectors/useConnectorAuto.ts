/*
 * Gives a screen a run function that uses the user's current grants and shows the outcome as an
 * alert. The grants are loaded when the screen gains focus and handed to runAuto; a result with a
 * trace goes to tellOutcome, one without leads to an offer to open the connector page. tellOutcome
 * takes trace and grants as arguments, so it also works outside the hook.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

import { isAskedOnReturn } from './askedReturns';
import { loadAuthMap, type ConnectorAuthMap } from './connectorAuth';
import { getConnector } from './connectorCatalogue';
import type { ConnectorTrace } from './connectorTraces';
import { runAuto, type AutoRun } from './runConnector';

type AutoRequest = { group: string; actionKey: string; keyword?: string; source: string };

/** Lets a screen run an action by whichever connector of a group may, and tells the user what came of it. */
export function useConnectorAuto() {
  const router = useSafeRouter();
  const [authMap, setAuthMap] = useState<ConnectorAuthMap>({});

  useFocusEffect(
    useCallback(() => {
      // Loading on focus picks up grants changed on another screen. The stable callback matters: a
      // new one on each render would run the effect again, whose setAuthMap renders anew.
      void loadAuthMap().then(setAuthMap);
    }, []),
  );

  const run = async (request: AutoRequest): Promise<AutoRun> => {
    const result = await runAuto({ ...request, authMap });
    // runAuto leaves no trace where no connector of the group may act, and also for an unknown
    // action; both end in the offer.
    if (result.trace) tellOutcome(result.trace, authMap);
    else offerConnectors(() => router.push('/connector-center'));
    return result;
  };

  return { run, authMap };
}

/** Says how a run went; whoever is asked on coming back hears nothing before. */
export function tellOutcome(trace: ConnectorTrace, authMap: ConnectorAuthMap) {
  // Such a trace gets its question when the user returns, so an alert now would be a second one
  // about the same run.
  if (isAskedOnReturn(authMap, trace)) return;
  const { connectorKey, actionKey, status, localNote } = trace;
  const connector = getConnector(connectorKey);
  // A stored trace may name a connector or action that the catalogue does not have; its key is
  // then shown instead of a label.
  const name = tg(connector?.name ?? connectorKey);
  const action = tg(connector?.actions.find(({ key }) => key === actionKey)?.label ?? actionKey);
  switch (status) {
    case 'launched':
      return showAlert(
        tpl(tg, '已打开{name}', { name }),
        tpl(tg, '「{action}」在那里继续，你做了什么，澄岚读不到。', { action }),
      );
    case 'web':
      return showAlert(
        tpl(tg, '已打开{name}', { name }),
        tpl(tg, '没有找到{name}的 APP，已打开它的网页版。', { name }),
      );
    case 'done':
      return showAlert(tg('已自动执行'), localNote || action);
    case 'failed':
      return showAlert(tg('执行失败'), tg(localNote || '请稍后重试'));
    // Covers 'no-app' and also 'denied', which gets the same words.
    default:
      return showAlert(tg('执行失败'), tpl(tg, '未能打开{name}，请检查是否安装或网络连接。', { name }));
  }
}

const offerConnectors = (open: () => void) =>
  showAlert(tg('尚未授权连接器'), tg('授权后，澄岚可以替你打开购物、音乐和视频 APP。'), [
    { text: tg('取消'), style: 'cancel' },
    { text: tg('去授权'), onPress: open },
  ]);
