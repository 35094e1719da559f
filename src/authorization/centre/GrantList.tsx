import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { GRANTS, revokeGrant, type AuthorizationGrant } from '../grants/grants';
import { isGrantActive } from '../grants/grantTime';
import { ShieldNote } from '../parts/ShieldNote';
import { AuditTrail } from './AuditTrail';
import { ActiveGrant, EndedGrant } from './GrantCards';
import { ReceivedGrants } from './ReceivedGrants';

export function GrantList({ onAdd }: { onAdd: () => void }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const grants = useResource(GRANTS);

  const revoke = ({ id }: AuthorizationGrant) =>
    revokeGrant(id).catch((error: Error) => showAlert(t('操作失败'), t(error.message)));
  const askToRevoke = (grant: AuthorizationGrant) =>
    showAlert(
      t('撤销授权'),
      tpl(t, '撤销后{name}将立即无法查看您的授权范围数据，确定撤销？', { name: grant.grantee_name }),
      [
        { text: t('取消'), style: 'cancel' },
        { text: t('撤销'), style: 'destructive', onPress: () => void revoke(grant) },
      ],
    );

  return (
    <>
      <Button icon="add" label={t('新增授权')} onPress={onAdd} />
      <View style={styles.ways}>
        <View style={styles.way}>
          <Button
            kind="quiet"
            icon="qr-code-outline"
            label={t('出示授权码')}
            onPress={router.to('/authorization-qr', { mode: 'show' })}
          />
        </View>
        <View style={styles.way}>
          <Button kind="quiet" icon="scan-outline" label={t('扫对方授权码')} onPress={router.to('/scan')} />
        </View>
      </View>
      <ShieldNote
        text={t(
          '你可以向门店、家人、医护、社区、政府、机构与专业人员授权。范围逐项勾选、到期自动失效、一键撤销即时生效，所有动作都会留痕。',
        )}
      />
      <Loaded resource={grants} isEmpty={() => false}>
        {(all) => {
          const active = all.filter((grant) => isGrantActive(grant));
          const ended = all.filter((grant) => !isGrantActive(grant));
          return (
            <>
              <View style={page.section}>
                <Heading text={t('生效中')} />
                {active.length === 0 && (
                  <Text size="body" tone="sub">
                    {t('暂无生效中的授权')}
                  </Text>
                )}
                {active.map((grant) => (
                  <ActiveGrant key={grant.id} grant={grant} onRevoke={() => askToRevoke(grant)} />
                ))}
              </View>
              <ReceivedGrants />
              {ended.length > 0 && (
                <View style={page.section}>
                  <Heading text={t('已失效 / 已撤销')} />
                  {ended.map((grant) => (
                    <EndedGrant key={grant.id} grant={grant} />
                  ))}
                </View>
              )}
            </>
          );
        }}
      </Loaded>
      <AuditTrail />
    </>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" size="heading" weight="700">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  way: { flexGrow: 1, flexBasis: 165 },
});
