import { useState } from 'react';
import { View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Choices, toggled } from '@/core/form/Choices';
import { TickRow } from '@/core/form/TickRow';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { page } from '@/core/screen/page';
import { Text } from '@/core/screen/Text';

import { VIROZA_SCOPE_DESC, VIROZA_SCOPE_KEYS, VIROZA_SCOPE_LABEL, type VirozaScope } from '../mirrorScopes';
import {
  confirmVirozaTicket,
  VIROZA_DURATION_OPTIONS,
  type VirozaDuration,
  type VirozaTicketInspection,
} from '../mirrorTickets';
import { ConfirmButtons } from './ConfirmButtons';
import { TicketFacts } from './TicketFacts';

type ConfirmProps = { id: string; ticket: VirozaTicketInspection };

/** The user lets a store read parts of their archive, or signs in at it. */
export function ConfirmGrant({ id, ticket }: ConfirmProps) {
  const { t } = useSettings();
  const [refused, setRefused] = useState<VirozaScope[]>([]);
  const [duration, setDuration] = useState<VirozaDuration>('once');
  const requested = VIROZA_SCOPE_KEYS.filter((key) => ticket.scope?.includes(key));
  const scopes = requested.filter((key) => !refused.includes(key));

  return (
    <>
      <Text size="body" tone="sub">
        {t('镜子出示的二维码用于授权健康档案或登录门店业务系统。请核对以下信息后再确认。')}
      </Text>
      <TicketFacts ticket={ticket} storeName={ticket.store_name || ticket.store_id} />
      <View style={page.section}>
        <Text role="heading" size="heading" weight="700">
          {t('授权范围')}
        </Text>
        {requested.map((key) => (
          <TickRow
            key={key}
            label={t(VIROZA_SCOPE_LABEL[key])}
            desc={t(VIROZA_SCOPE_DESC[key])}
            isTicked={!refused.includes(key)}
            onPress={() => setRefused(toggled(refused, key))}
          />
        ))}
      </View>
      <View style={page.section}>
        <Text role="heading" size="heading" weight="700">
          {t('授权时长')}
        </Text>
        <Choices
          label={t('授权时长')}
          options={VIROZA_DURATION_OPTIONS}
          nameOf={({ label }) => t(label)}
          isChosen={({ key }) => key === duration}
          onChoose={({ key }) => setDuration(key)}
        />
      </View>
      <ConfirmButtons
        disabled={ticket.status !== 'pending'}
        label={t('确认授权')}
        failure={t('授权未完成')}
        onConfirm={async () => {
          if (!scopes.length) return showAlert(t('请选择授权范围'), t('请至少勾选一项授权范围'));
          await confirmVirozaTicket({ ticket: id, scopes, duration });
          return [t('授权已完成'), t('门店已收到你的授权，可在镜端继续操作。')];
        }}
      />
    </>
  );
}
