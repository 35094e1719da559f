import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { useEnterApp } from '@/account/page/useEnterApp';
import { entryIn } from '@/almanac/entryIn';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Pane } from '@/core/screen/Pane';
import { ScanAgain } from '@/core/screen/ScanAgain';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { zh } from '@/i18n/zh';

import { reloadGrants } from '../grants/grants';
import { parseGuardianQr } from './guardianCode';
import {
  confirmGuardianConsent,
  confirmGuardianLogin,
  GUARDIAN_STATUS_LABELS,
  guardianTicket,
} from './guardianRequests';

/** These end a ticket; the service judges the rest when it is confirmed. */
const OVER: Record<string, string | undefined> = zh({
  used: '该二维码已被使用',
  expired: '二维码已过期，请重新生成',
});

const WORDS = zh({
  login: {
    title: '守护中心扫码登录',
    kind: '登录授权',
    value: '登录票据',
    notes: [
      '确认后，将使用当前澄岚账号绑定的手机号 / 邮箱匹配守护中心账号完成登录。',
      '若尚未开通守护中心管理权限，会提示联系管理员开通，不会自动创建账号。',
    ],
  },
  consent: {
    title: '健康档案授权确认',
    kind: '健康档案授权',
    value: '授权码',
    notes: [
      '确认后，当前澄岚账号将与发起授权的业务模块建立健康档案授权绑定。',
      '授权可在业务系统的授权管理中随时撤销。',
    ],
  },
});

/** The guardian centre asks for a login or for an archive; the user sees which, and confirms. */
export function GuardianAuthScreen() {
  const { palette, t } = useSettings();
  const enterApp = useEnterApp();
  const { user } = useAuth();
  const { qr } = useSafeSearchParams<'/guardian-auth'>();
  const code = parseGuardianQr(typeof qr === 'string' ? qr : '');
  const [isDone, setIsDone] = useState(false);

  const isLogin = code?.kind === 'login';
  const ticket = useResource(guardianTicket(code?.value ?? ''), { enabled: isLogin && !!user && !isDone });
  const [failure, setFailure] = useState<string>();

  const confirm = async () => {
    if (!code) return;
    try {
      await (isLogin ? confirmGuardianLogin(code.value) : confirmGuardianConsent(code.value));
      setIsDone(true);
      await reloadGrants();
    } catch (error) {
      setFailure((error as Error).message || zh('确认失败，请重试'));
    }
  };
  const askAgain = async () => {
    setFailure(undefined);
    if (isLogin) await ticket.reload();
  };

  const status = isLogin ? ticket.data?.status : undefined;
  const problem = !user
    ? zh('请先登录澄岚账号')
    : entryIn(OVER, status) ||
      (ticket.error && !ticket.data && (ticket.error.message || zh('查询失败，请重试'))) ||
      failure;
  const words = WORDS[code?.kind ?? 'consent'];
  const isLoading = isLogin && !!user && ticket.isLoading;

  if (!code) return <NoCode title={t(words.title)} />;
  return (
    <Screen>
      <PageHeader title={t(words.title)} />
      <ScrollView contentContainerStyle={page.column}>
        <Pane>
          <View style={styles.head}>
            <Icon name={isLogin ? 'log-in-outline' : 'document-lock-outline'} size={26} tone="primaryDeep" />
            <Text role="heading" size="heading" weight="700" style={styles.fill}>
              {t(words.title)}
            </Text>
          </View>
          <Fact label={t('类型')} value={t(words.kind)} />
          <Fact label={t(words.value)} value={code.value} isCode />
          {status && (
            <Fact label={t('票据状态')} value={t(entryIn(GUARDIAN_STATUS_LABELS, status) ?? status)} />
          )}
          <View>
            {words.notes.map((note) => (
              <Text key={note} size="detail" tone="sub">
                {t(note)}
              </Text>
            ))}
          </View>
          {isLoading && (
            <View style={styles.loading}>
              <ActivityIndicator color={palette.primary} />
              <Text size="body" tone="sub">
                {t('正在查询…')}
              </Text>
            </View>
          )}
          {!!problem && !isDone && (
            <Announced size="body" tone="danger">
              {t(problem)}
            </Announced>
          )}
          {isDone && (
            <Text weight="700" tone="safe">
              {t('已确认完成')}
            </Text>
          )}
          {isDone ? (
            <Button label={t('返回首页')} onPress={enterApp} />
          ) : (
            <Button label={t('确认')} disabled={isLoading || !!problem} onPress={confirm} />
          )}
          {!!problem && !isDone && <Button kind="quiet" label={t('重新查询')} onPress={askAgain} />}
        </Pane>
      </ScrollView>
    </Screen>
  );
}

/** Nothing can be confirmed or asked again without a code. */
function NoCode({ title }: { title: string }) {
  const { t } = useSettings();
  return (
    <Screen>
      <PageHeader title={title} />
      <ScrollView contentContainerStyle={[page.column, styles.grow]}>
        <Notice
          icon="qr-code-outline"
          title={t('二维码不是有效的守护中心码')}
          text={t('二维码内容无法识别，请回到原页面重新生成')}
        >
          <ScanAgain />
        </Notice>
      </ScrollView>
    </Screen>
  );
}

type FactProps = { label: string; value: string; isCode?: boolean };

const Fact = ({ label, value, isCode }: FactProps) => (
  <View style={styles.fact}>
    <Text size="body" tone="sub">
      {label}
    </Text>
    <Text selectable={isCode} size="body" weight="600" style={[styles.value, isCode && styles.code]}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  loading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fact: { flexDirection: 'row', gap: 16 },
  value: { flex: 1, textAlign: 'right' },
  code: { fontFamily: 'monospace' },
});
