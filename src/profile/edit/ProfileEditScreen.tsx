import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackOnboarding } from '@/core/guide/onboarding';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { changeProfile, PROFILE, useProfile } from '@/core/profiles/profileApi';
import { markStale } from '@/core/requests/resource';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';
import { PhoneDialog } from '@/safety/account/PhoneDialog';

import { AvatarFrame } from './AvatarFrame';
import { FieldSheet } from './FieldSheet';
import { calcCompleteness, PROFILE_ROWS, type TextRow } from './profileRows';
import { tellUnsaved } from './tellUnsaved';
import { usePickedForProfile } from './usePickedForProfile';

/** The user's own card, field by field: each is saved as soon as it is changed. */
export function ProfileEditScreen() {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const profile = useProfile();
  const [edited, setEdited] = useState<TextRow>();
  const [isChangingPhone, setIsChangingPhone] = useState(false);
  usePickedForProfile();

  const save = async ({ field }: TextRow, value: string) => {
    try {
      await changeProfile({ [field]: value });
    } catch (error) {
      tellUnsaved(error, {
        log: 'save profile error:',
        title: '保存失败',
        expired: t('资料未能保存，请退出当前账号后重新登录再试'),
        otherwise: () => '请稍后重试',
      });
      return false;
    }
    void trackOnboarding('profile.saved');
    await markStale(PROFILE);
    return true;
  };

  const card = [styles.card, { backgroundColor: palette.card, borderColor: palette.border }];
  return (
    <Screen>
      <PageHeader title={t('个人资料')} />
      <Loaded resource={profile}>
        {(data) => (
          <View style={styles.page}>
            <AvatarFrame uri={data.avatar} name={data.nickname} />
            <View style={card}>
              <Text size="note" tone="sub" style={styles.completeness}>
                {tpl(t, '资料完整度 {pct}%', { pct: calcCompleteness(data) })}
              </Text>
              {PROFILE_ROWS.map((row, index) => (
                <Touch
                  key={row.field}
                  onPress={() => {
                    if ('length' in row) setEdited(row);
                    else if (row.field === 'phone') setIsChangingPhone(true);
                    else router.push('/occupation-select');
                  }}
                  style={[styles.row, { borderColor: palette.border }, index > 0 && styles.ruled]}
                >
                  <View style={styles.line}>
                    <Text weight="600">{t(row.label)}</Text>
                    <Text tone="sub" numberOfLines={1} style={styles.value}>
                      {t(data[row.field] || row.placeholder)}
                    </Text>
                    <Icon name="chevron-forward" size={15} tone="dim" />
                  </View>
                  {row.note && (
                    <Text size="note" tone="sub">
                      {t(row.note)}
                    </Text>
                  )}
                </Touch>
              ))}
            </View>
            <Touch onPress={router.to('/life-archive')} style={[card, styles.archive]}>
              <View style={[styles.leaf, { backgroundColor: palette.primaryLight }]}>
                <Icon name="leaf-outline" tone="primaryDeep" />
              </View>
              <View style={styles.words}>
                <Text weight="700">{t('完善生命档案')}</Text>
                <Text size="note" tone="sub">
                  {t('出生信息与深度体质分析，在档案中继续完善')}
                </Text>
              </View>
              <Icon name="chevron-forward" size={15} tone="dim" />
            </Touch>
          </View>
        )}
      </Loaded>
      <FieldSheet
        row={edited}
        value={(edited && profile.data?.[edited.field]) ?? ''}
        onClose={() => setEdited(undefined)}
        onSave={save}
      />
      <PhoneDialog open={isChangingPhone} onClose={() => setIsChangingPhone(false)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 16, gap: 16 },
  card: { borderRadius: 20, borderWidth: 1, paddingHorizontal: 16 },
  completeness: { textAlign: 'right', paddingTop: 12 },
  row: { minHeight: 54, justifyContent: 'center', paddingVertical: 12, gap: 2 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { flex: 1, textAlign: 'right' },
  archive: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  leaf: { width: 42, height: 42, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
});
