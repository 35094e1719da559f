import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SmartImage } from '@/core/images/SmartImage';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { page } from '@/core/screen/page';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { apart } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { RECEIVED_GRANTS, scopeLabels, type ReceivedGrant } from '../grants/grants';
import { grantExpiryText } from '../grants/grantTime';

/** What others let the user see of them. */
export function ReceivedGrants() {
  const { palette, t } = useSettings();
  const { data: grants = [] } = useResource(RECEIVED_GRANTS);
  const [openId, setOpenId] = useState<string>();
  const open = grants.find(({ id }) => id === openId);
  if (!grants.length) return null;
  return (
    <View style={page.section}>
      <Text role="heading" size="heading" weight="700">
        {t('授权给我的')}
      </Text>
      {grants.map((grant) => (
        <Touch
          key={grant.id}
          onPress={() => setOpenId(grant.id)}
          style={[styles.grant, { backgroundColor: palette.card, borderColor: palette.border }]}
        >
          <Icon name="eye-outline" size={22} tone="primaryDeep" />
          <View style={styles.words}>
            <Text weight="700">{grant.from || t('澄岚用户')}</Text>
            <Text size="detail" tone="sub">
              {apart(t, labelsOf(grant).map(t))}
            </Text>
          </View>
          <Text size="note" weight="600" tone="primaryDeep">
            {grantExpiryText(t, { ...grant, status: 'active' })}
          </Text>
        </Touch>
      ))}
      <Sheet
        open={!!open}
        icon="eye-outline"
        title={tpl(t, '{name}授权的摘要', { name: open?.from || t('澄岚用户') })}
        onClose={() => setOpenId(undefined)}
      >
        {open?.summaries.map(({ key, text, images = [] }, index) => (
          <View key={key} style={styles.part}>
            <Text size="detail" weight="700" tone="primaryDeep">
              {t(labelsOf(open)[index])}
            </Text>
            {(!!text || !images.length) && <Text size="body">{text || t('暂无数据')}</Text>}
            <View style={styles.images}>
              {images.map((image) => (
                <SmartImage key={image} uri={image} size={96} />
              ))}
            </View>
          </View>
        ))}
      </Sheet>
    </View>
  );
}

const labelsOf = ({ grantee_type: type, summaries }: ReceivedGrant) =>
  scopeLabels(
    type,
    summaries.map(({ key }) => key),
  );

const styles = StyleSheet.create({
  grant: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 18,
  },
  words: { flex: 1, gap: 2 },
  part: { gap: 4, paddingBottom: 8 },
  images: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
