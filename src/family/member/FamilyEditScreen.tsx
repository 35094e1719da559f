import { ScrollView, StyleSheet } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useAskBeforeLeaving, useForm } from '@/core/form/useForm';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';

import { changeMember, WHOLE_FAMILY, type MemberTexts } from '../familyApi';
import { HealthCards } from './HealthCards';
import { MemberFields } from './MemberFields';
import { memberValuesOf } from './memberForm';
import { useSaveMember } from './useSaveMember';

/** One relative as the user has written them down, with the ways to their health histories. */
export function FamilyEditScreen() {
  const { t } = useSettings();
  const { id, ...member } = useSafeSearchParams<'/life-archive-family-edit'>();
  const { data: family } = useResource(WHOLE_FAMILY);
  // Whoever has an account tells of themselves.
  const hasAccount = family?.members.some((one) => String(one.id) === id && one.hasAccount);
  const form = useForm(memberValuesOf(member));
  const { values, changes, change } = form;
  const letGo = useAskBeforeLeaving(form);
  const { handleSave, isSaving } = useSaveMember(async (texts) => {
    const found: Partial<MemberTexts> = member;
    const changed = Object.entries(texts).filter(
      ([field, text]) =>
        // What this screen was not told, and nobody has written, is not known to be empty.
        (field === 'relation' || field in found || field in changes) &&
        text !== found[field as keyof MemberTexts],
    );
    await changeMember(id ?? '', Object.fromEntries(changed));
    letGo();
  });

  const save = () => (id ? handleSave(values) : showAlert(t('提示'), t('成员信息缺失，请返回重试')));
  return (
    <Screen>
      <PageHeader title={t('编辑家庭成员')} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
        <MemberFields isKnown onlyNames={hasAccount} values={values} change={change} />
        {!hasAccount && (
          <>
            <Text role="heading" size="heading" weight="700">
              {t('健康史')}
            </Text>
            <HealthCards memberId={id} memberName={values.name} />
          </>
        )}
        <Button label={t('保存修改')} busy={isSaving} onPress={save} />
        {!hasAccount && (
          <Text size="note" tone="sub" style={styles.note}>
            {t('修改出生时间或历法后，五行气质与生命指数将重新计算')}
          </Text>
        )}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({ note: { textAlign: 'center' } });
