import { ScrollView, StyleSheet, View } from 'react-native';

import { useAskBeforeLeaving, useForm } from '@/core/form/useForm';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Pane } from '@/core/screen/Pane';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { addMember } from '../familyApi';
import { MemberFields } from './MemberFields';
import { memberValuesOf } from './memberForm';
import { useSaveMember } from './useSaveMember';

const NOBODY = memberValuesOf({});

/** Takes a relative into the archive: by hand here, or by an invitation to join. */
export function FamilyAddScreen() {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const form = useForm(NOBODY);
  const { values, change } = form;
  const letGo = useAskBeforeLeaving(form);
  const { handleSave, isSaving } = useSaveMember((member) => addMember(member).then(letGo));
  return (
    <Screen>
      <PageHeader title={t('添加家庭成员')} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
        <Touch
          onPress={router.to('/family-invite')}
          style={[styles.invitation, { backgroundColor: palette.primaryLight }]}
        >
          <Icon name="paper-plane-outline" tone="primaryDeep" />
          <Text size="body" style={styles.fill}>
            {t('邀请家人共享健康档案共同管理')}
          </Text>
          <View style={[styles.go, { backgroundColor: palette.card }]}>
            <Text size="detail" weight="700" tone="primaryDeep">
              {t('去邀请')}
            </Text>
          </View>
        </Touch>
        <MemberFields values={values} change={change} />
        <Pane>
          <Text role="heading" weight="700">
            {t('健康史')}
          </Text>
          <Text size="detail" tone="sub">
            {t('保存成员档案后，在成员列表点编辑即可录入既往史、个人史与家族史')}
          </Text>
        </Pane>
        <Button label={t('保存成员档案')} busy={isSaving} onPress={() => handleSave(values)} />
        <Text size="note" tone="sub" style={styles.note}>
          {t('添加后将为该成员建立独立档案（用于五行气质分析与遗传关联分析）')}
        </Text>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  invitation: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, borderRadius: 20 },
  fill: { flex: 1 },
  go: { paddingVertical: 8, paddingHorizontal: 14, borderRadius: 18 },
  note: { textAlign: 'center' },
});
