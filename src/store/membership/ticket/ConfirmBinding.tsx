import { useState } from 'react';
import { View } from 'react-native';

import { OneOf } from '@/core/form/OneOf';
import { TickRow } from '@/core/form/TickRow';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { confirmVirozaTicket, type VirozaTicketInspection } from '../mirrorTickets';
import { roleLabel, useMyStores } from '../myStores';
import { NewStoreForm } from '../parts/NewStoreForm';

import { ConfirmButtons } from './ConfirmButtons';
import { TicketFacts } from './TicketFacts';

type ConfirmProps = { id: string; ticket: VirozaTicketInspection };

/** A new mirror joins one of the user's stores. */
export function ConfirmBinding({ id, ticket }: ConfirmProps) {
  const { t } = useSettings();
  const stores = useMyStores();
  const [chosenId, setChosenId] = useState('');
  const all = stores.data ?? [];
  const chosen = all.length === 1 ? all[0] : all.find(({ store_id }) => store_id === chosenId);

  return (
    <>
      <Text size="body" tone="sub">
        {t(
          '这台镜子还没有归属门店。选择你的门店并确认后，镜子会绑定到该门店并自动登录，能打开门店的客户档案。',
        )}
      </Text>
      <TicketFacts ticket={ticket} storeName={chosen?.store_name ?? t('待选择')} />
      <View style={page.section}>
        <Text role="heading" size="heading" weight="700">
          {t('绑定到哪家门店')}
        </Text>
        <Loaded
          resource={stores}
          empty={
            <Pane>
              <Text size="body" tone="sub">
                {t('你还没有门店。填一个名称创建门店，你会成为店主。')}
              </Text>
              <NewStoreForm onCreated={({ store_id }) => setChosenId(store_id)} />
            </Pane>
          }
        >
          {(list) => (
            <OneOf label={t('绑定到哪家门店')}>
              {list.map(({ store_id, store_name, role, viroza_count: count }) => (
                <TickRow
                  key={store_id}
                  role="radio"
                  label={store_name}
                  desc={[t(roleLabel(role)), count !== undefined && tpl(t, '{count} 台镜子', { count })]
                    .filter(Boolean)
                    .join(' · ')}
                  isTicked={store_id === chosen?.store_id}
                  onPress={() => setChosenId(store_id)}
                />
              ))}
            </OneOf>
          )}
        </Loaded>
      </View>
      <ConfirmButtons
        disabled={ticket.status !== 'pending' || !chosen}
        label={t('确认绑定并登录')}
        failure={t('绑定未完成')}
        onConfirm={async () => {
          if (!chosen) return;
          const { store_id: storeId, store_name: store } = chosen;
          await confirmVirozaTicket({ ticket: id, scopes: ticket.scope ?? [], duration: 'once', storeId });
          return [t('已绑定'), tpl(t, '{store} · 这台镜子已绑定并会自动登录。', { store })];
        }}
      />
    </>
  );
}
