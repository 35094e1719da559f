import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';

import { activeGrantOf, grantCapability, revokeAutomationGrant, type AutomationGrant } from './appAutomation';
import { RISK_LABEL, riskColor, type AutomationApp, type AutomationCapability } from './automationApps';
import { useAutomationWrite } from './useAutomationWrite';

type AppCapabilitiesProps = { app: AutomationApp; grants: readonly AutomationGrant[] };

/** One app and what may be done in it. */
export function AppCapabilities({ app, grants }: AppCapabilitiesProps) {
  const { t } = useSettings();
  return (
    <Pane>
      <View style={styles.head}>
        <View style={[styles.tile, { backgroundColor: hexToRgba(app.brand, 0.12) }]}>
          <Icon name={app.icon} size={22} color={app.brand} />
        </View>
        <Text role="heading" size="heading" weight="700" style={styles.words}>
          {t(app.name)}
        </Text>
      </View>
      {app.capabilities.map((capability) => (
        <CapabilityRow
          key={capability.key}
          appKey={app.key}
          capability={capability}
          grant={activeGrantOf(grants, { app: app.key, capability: capability.key })}
        />
      ))}
    </Pane>
  );
}

type CapabilityRowProps = { appKey: string; capability: AutomationCapability; grant?: AutomationGrant };

function CapabilityRow({ appKey, capability, grant }: CapabilityRowProps) {
  const { t, palette } = useSettings();
  const token = useAuth().session?.access_token;
  const { key, label, desc, risk } = capability;

  const granting = useAutomationWrite(
    (session: string) =>
      grantCapability(session, {
        app_key: appKey,
        capability_key: key,
        duration: '30d',
        confirmHighRisk: true,
      }),
    '授权失败',
  );
  const revoking = useAutomationWrite(revokeAutomationGrant, '操作失败');
  const isBusy = granting.isBusy || revoking.isBusy;

  const turnOn = () => {
    if (!token) return;
    if (risk !== 'high') return void granting.run(token);
    showAlert(
      t('开启高风险能力'),
      tpl(t, '「{label}」涉及下单 / 支付。开启后每次执行仍需你二次确认，澄岚不会替你完成付款。确定开启？', {
        label,
      }),
      [
        { text: t('取消'), style: 'cancel' },
        { text: t('我已知晓，开启'), onPress: () => void granting.run(token) },
      ],
    );
  };
  const turnOff = () => {
    if (!token || !grant) return;
    showAlert(t('撤销授权'), tpl(t, '撤销后澄岚将无法再使用「{label}」，确定撤销？', { label }), [
      { text: t('取消'), style: 'cancel' },
      { text: t('撤销'), style: 'destructive', onPress: () => void revoking.run(token, grant.id) },
    ]);
  };

  const color = riskColor(risk);
  return (
    <View style={[styles.row, { borderColor: palette.border }]}>
      <View style={styles.words}>
        <View style={styles.title}>
          <Text weight="600">{t(label)}</Text>
          <View style={[styles.tag, { backgroundColor: hexToRgba(color, 0.12) }]}>
            <Text size="mark" color={color}>
              {t(RISK_LABEL[risk])}
            </Text>
          </View>
        </View>
        <Text size="detail" tone="sub">
          {t(desc)}
        </Text>
        {grant && (
          <Touch
            hitSlop={6}
            disabled={isBusy}
            onPress={turnOff}
            style={[styles.revoke, { borderColor: palette.border }]}
          >
            <Text size="note" tone="sub">
              {t('撤销授权')}
            </Text>
          </Touch>
        )}
      </View>
      <Switch
        label={t(label)}
        value={!!grant}
        disabled={isBusy}
        onChange={(isOn) => (isOn ? turnOn() : turnOff())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: { width: 42, height: 42, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 2 },
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 9 },
  revoke: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 32,
    marginTop: 4,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 16,
  },
});
