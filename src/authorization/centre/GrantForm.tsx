import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { Choices } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { askToGiveUp, useAskBeforeLeaving, useForm } from '@/core/form/useForm';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { WHOLE_FAMILY, type FamilyArchive, type FamilyMember } from '@/family/familyApi';
import { tpl } from '@/i18n/tpl';

import type { GrantDuration, GranteeTemplate } from '../grants/granteeTemplates';
import { createGrant, NOBODY_READS } from '../grants/grants';
import { DurationChoice, ScopeTicks } from '../parts/ScopeFields';
import { ShieldNote } from '../parts/ShieldNote';

type GrantFormProps = { template: GranteeTemplate; onGranted: () => void; onBack: () => void };

const BLANK = { grantee_name: '', grantee_org: '', relation: '', purpose: '' };

type Relative = Pick<FamilyMember, 'id' | 'name' | 'relation'>;

/** Whoever can read what is granted to them: those in the user's family, and those whose family the user has joined. */
const relativesIn = ({ members, joined }: FamilyArchive): Relative[] => [
  ...members.filter(({ hasAccount }) => hasAccount),
  ...joined
    .filter(({ id }) => !members.some(({ communityId }) => communityId === id))
    .map(({ id, name }) => ({ id, name, relation: '' })),
];

export function GrantForm({ template, onGranted, onBack }: GrantFormProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { data: family } = useResource(WHOLE_FAMILY, { enabled: template.type === 'family' });
  const relatives = family ? relativesIn(family) : [];
  const [relative, setRelative] = useState<Relative>();
  const form = useForm({ ...BLANK, scopes: [...template.defaultScopes] });
  const { values, change, isChanged } = form;
  const { scopes, ...texts } = values;
  useAskBeforeLeaving(form);
  const [duration, setDuration] = useState<GrantDuration>('30d');

  const fieldOf = (name: keyof typeof BLANK) => ({
    value: texts[name],
    onChangeText: (text: string) => {
      change({ [name]: text });
      // Another name is somebody else.
      if (name === 'grantee_name') setRelative(undefined);
    },
    maxLength: 60,
  });
  const choose = (member: Relative) => {
    setRelative(member);
    change({ grantee_name: member.name, relation: member.relation });
  };

  const submit = async () => {
    const told = {
      grantee_name: texts.grantee_name.trim(),
      grantee_org: texts.grantee_org.trim(),
      relation: texts.relation.trim(),
      purpose: texts.purpose.trim(),
    };
    const { grantee_name: name } = told;
    const missing = !name
      ? t('请填写被授权方名称')
      : template.requirePurpose && !told.purpose
        ? t('该类授权必须填写授权用途')
        : !scopes.length && t('请至少勾选一项授权范围');
    if (missing) return showAlert(t('缺少信息'), missing);
    try {
      await createGrant({
        ...told,
        grantee_type: template.type,
        member_id: relative && String(relative.id),
        scopes,
        duration,
        source: 'manual',
      });
      onGranted();
      if (relative) showAlert(t('授权成功'), tpl(t, '已向 {name} 授权，可随时在本页撤销', { name }));
      else showAlert(t('授权已记下'), t(NOBODY_READS));
    } catch (error) {
      showAlert(t('授权失败'), t((error as Error).message));
    }
  };

  return (
    <>
      {relatives.length > 0 && (
        <Labelled label={t('已加入的家人')}>
          <Choices
            options={relatives}
            nameOf={({ name, relation }) => (relation ? `${name} · ${t(relation)}` : name)}
            isChosen={({ id }) => id === relative?.id}
            onChoose={choose}
          />
        </Labelled>
      )}
      <Field
        label={t('名称 / 姓名')}
        placeholder={t('如：王医生诊所 / 女儿小禾')}
        {...fieldOf('grantee_name')}
      />
      <Field
        label={t('所属机构')}
        placeholder={t('选填，如：XX 社区卫生服务中心')}
        {...fieldOf('grantee_org')}
      />
      <Field
        label={t('与你的关系')}
        placeholder={t('选填，如：主治医生 / 女儿 / 网格员')}
        {...fieldOf('relation')}
      />
      {template.requirePurpose && (
        <Field
          multiline
          label={t('授权用途（必填）')}
          placeholder={t('如：慢性病随访统计上报')}
          {...fieldOf('purpose')}
          maxLength={200}
        />
      )}
      <ScopeTicks
        marksSensitive
        hint={t('对方仅能在你勾选的范围与时效内看到摘要；原始数据始终归你所有。')}
        template={template}
        ticked={scopes}
        onChange={(ticked) => change({ scopes: ticked })}
      />
      <DurationChoice duration={duration} onChange={setDuration} />
      {!relative && (
        <>
          <ShieldNote text={t(NOBODY_READS)} />
          <Button
            kind="quiet"
            icon="qr-code-outline"
            label={t('出示授权码')}
            onPress={router.to('/authorization-qr', { mode: 'show' })}
          />
        </>
      )}
      <Button label={t('确认授权')} onPress={submit} />
      <Button kind="quiet" label={t('返回')} onPress={isChanged ? () => askToGiveUp(t, onBack) : onBack} />
    </>
  );
}
