import { useRef, type ComponentRef } from 'react';
import { ScrollView } from 'react-native';

import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';

import { AcceptTicket } from './AcceptTicket';
import { OfferTicket } from './OfferTicket';

/** One person shows a code and says what it grants; the other scans it and accepts. */
export function AuthorizationQrScreen() {
  const { t } = useSettings();
  const { mode, ticket } = useSafeSearchParams<'/authorization-qr'>();
  const scanned = typeof ticket === 'string' ? ticket : '';
  const isScanned = mode === 'confirm' || scanned !== '';
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <Screen>
      <PageHeader title={t(isScanned ? '扫码授权确认' : '扫码授权')} />
      <ScrollView ref={scroller} contentContainerStyle={page.column}>
        {isScanned ? (
          <AcceptTicket key={scanned} ticket={scanned} />
        ) : (
          <OfferTicket onShown={(y) => scroller.current?.scrollTo({ y })} />
        )}
      </ScrollView>
    </Screen>
  );
}
