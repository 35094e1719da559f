import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf } from '@/core/requests/callServer';
import { useWrite } from '@/core/requests/useWrite';
import { useAuth } from '@/core/session/AuthProvider';

import {
  authorizeConnectorOnServer,
  revokeConnectorOnServer,
  type ConnectorAuthMap,
} from '../connectors/connectorAuth';
import type { Connector } from '../connectors/connectorCatalogue';

type Options = {
  onChange: (authMap: ConnectorAuthMap) => void;
  /** What the user is told afterwards. */
  tellGranted: (name: string, count: number) => string;
  tellRevoked: (name: string) => string;
};

/** Lets the assistant act through a connector, and takes that back. Only what the service confirms is shown. */
export function useAuthorizing({ onChange, tellGranted, tellRevoked }: Options) {
  const { t } = useSettings();
  const token = useAuth().session?.access_token ?? '';
  const [connector, setConnector] = useState<Connector>();
  const [error, setError] = useState('');

  const grant = useWrite(
    async (scopes: readonly string[]) => {
      if (!connector || !token) return;
      setError('');
      onChange(await authorizeConnectorOnServer(token, connector.key, [...scopes]));
      setConnector(undefined);
      showAlert(t('授权已生效'), tellGranted(connector.name, scopes.length));
    },
    { otherwise: '', onFailure: (reason) => setError(t(reason || '授权失败，请重试')) },
  );

  return {
    /** Guests are told to sign in instead. */
    isSignedIn: (otherwise = t('登录后才能记录授权。未登录状态的授权不会保存，也不会被执行。')) => {
      if (!token) showAlert(t('请先登录'), otherwise);
      return !!token;
    },
    /** Opens the sheet on which the user chooses what to allow. */
    choose: (wanted: Connector) => {
      setError('');
      setConnector(wanted);
    },
    revoke: async ({ key, name }: Connector) => {
      try {
        onChange(await revokeConnectorOnServer(token, key));
        showAlert(t('已解绑'), tellRevoked(name));
      } catch (failure) {
        showAlert(t('解绑失败'), t(reasonOf(failure)));
      }
    },
    /** Changes what is allowed without a sheet. */
    setScopes: async ({ key }: Connector, scopes: string[]) => {
      try {
        onChange(await authorizeConnectorOnServer(token, key, scopes));
      } catch (failure) {
        showAlert(t('操作失败'), t(reasonOf(failure)));
      }
    },
    sheet: {
      visible: !!connector,
      connector,
      busy: grant.isBusy,
      error,
      onCancel: () => {
        if (!grant.isBusy) setConnector(undefined);
      },
      onConfirm: grant.run,
    },
  };
}
