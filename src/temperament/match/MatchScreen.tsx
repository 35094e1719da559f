/*
 * Opens a match from the code in a link and carries the visitor from the invitation to the result.
 * A link without a code ends in a notice. With one, the invitation is loaded as a resource, and
 * its state picks between a waiting animation, an entry form, the outcome, a dead-link notice or a
 * retry. The form hands its result back through local state, so the outcome can appear without
 * loading the invitation again.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused, reasonOf } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { NightPage } from '@/persona/generation/NightPage';

import { matchInvitation, type Matched } from './matchApi';
import { MatchForm } from './MatchForm';
import { MatchOutcome } from './MatchOutcome';

const MATCH_GOLD = PAINT.gilt;

/** Where a friend arrives who was sent a link: no account is needed. */
export function MatchScreen() {
  const { t } = useSettings();
  const { code } = useSafeSearchParams<'/match'>();
  // The key ties local state to one code. Another code mounts a fresh Invitation, so the result of
  // an earlier join can't show under a new link.
  if (code) return <Invitation key={code} code={code} />;
  return (
    <MatchPage>
      <DeadLink reason={t('链接缺少配对码')} />
    </MatchPage>
  );
}

function MatchPage({ view, children }: { view?: string; children: ReactNode }) {
  const { t } = useSettings();
  // Opened straight from a link, the screen may have no history, so leaving replaces it with the
  // home page instead of going back.
  const router = useSafeRouter();
  // A link has nothing beneath it.
  const leave = () => (router.canGoBack() ? router.back() : router.replace('/'));
  return (
    <NightPage title={t('气质配对')} accent={MATCH_GOLD} view={view} onBack={leave}>
      {children}
    </NightPage>
  );
}

function DeadLink({ reason }: { reason: string }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <Notice icon="unlink-outline" title={reason}>
      <Button kind="quiet" label={t('返回首页')} onPress={() => router.replace('/')} />
    </Notice>
  );
}

function Invitation({ code }: { code: string }) {
  const { t } = useSettings();
  const { data: invitation, error, isLoading, reload } = useResource(matchInvitation(code));
  // Set once the form reports a join; the invitation loaded earlier still describes the state
  // before it.
  const [joined, setJoined] = useState<{ matched: Matched; name: string }>();
  // A result from this visit wins over the loaded one. Either of them hides the form and shows the
  // outcome.
  const matched = joined?.matched ?? invitation?.matched;
  // Uses || so that an empty name from the server also falls through to the name just entered,
  // then to the general word for a friend.
  const partnerName = invitation?.partnerName || joined?.name || t('好友');

  return (
    <MatchPage view={matched && 'outcome'}>
      {matched && <MatchOutcome matched={matched} partnerName={partnerName} />}
      {!matched && invitation && (
        <MatchForm
          code={code}
          invitation={invitation}
          onJoined={(result, name) => setJoined({ matched: result, name })}
        />
      )}
      {isLoading && (
        <>
          <Breath />
          <Text tone="sub" style={styles.centred}>
            {t('正在开启配对之约…')}
          </Text>
        </>
      )}
      {!invitation && isRefused(error) && <DeadLink reason={t(reasonOf(error, '配对邀请不存在'))} />}
      {!invitation && error && !isRefused(error) && (
        <Notice icon="cloud-offline-outline" title={t(reasonOf(error, '加载失败'))}>
          <Button kind="quiet" icon="refresh" label={t('重试')} onPress={reload} />
        </Notice>
      )}
    </MatchPage>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
