import { ScrollView } from 'react-native';

import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { ScanAgain } from '@/core/screen/ScanAgain';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';

import { ConfirmBinding } from './ticket/ConfirmBinding';
import { ConfirmGrant } from './ticket/ConfirmGrant';
import { inspectVirozaTicket, parseVirozaTicket } from './mirrorTickets';

/** A mirror's code has been scanned: what does it ask for, and does the user agree? */
export function ConfirmTicketScreen() {
  const { t } = useSettings();
  const { ticket: scanned } = useSafeSearchParams<'/viroza-auth'>();
  const id = parseVirozaTicket(String(scanned ?? ''));
  const ticket = useResource(
    ownResource(['mirror-ticket', id], () => inspectVirozaTicket(id!)),
    { enabled: !!id },
  );
  const isBinding = ticket.data?.purpose === 'bind_device';

  return (
    <Screen>
      <PageHeader title={t(isBinding ? '绑定镜子到门店' : '门店授权确认')} />
      <ScrollView contentContainerStyle={page.column}>
        {id ? (
          <Loaded resource={ticket}>
            {(details) =>
              isBinding ? (
                <ConfirmBinding id={id} ticket={details} />
              ) : (
                <ConfirmGrant id={id} ticket={details} />
              )
            }
          </Loaded>
        ) : (
          <Notice icon="qr-code-outline" title={t('二维码不是有效的门店授权码')}>
            <ScanAgain />
          </Notice>
        )}
        <Text size="note" tone="sub">
          {t(
            '二维码只含一次性票据，不含登录态或密码。门店授权服务需服务端开通后可用；未开通时本页会明确提示，不会显示授权成功。',
          )}
        </Text>
      </ScrollView>
    </Screen>
  );
}
