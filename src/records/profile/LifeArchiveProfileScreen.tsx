import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { BirthTimePicker } from '@/core/form/BirthTimePicker';
import { birthWords } from '@/core/form/birthWords';
import { Choices } from '@/core/form/Choices';
import { ProfileRow } from '@/core/form/ProfileRow';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useHealthRecord } from '@/core/profiles/healthRecords';
import { useProfile, type UserProfile } from '@/core/profiles/profileApi';
import { usePlaceIn } from '@/core/profiles/usePlaceIn';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Pane } from '@/core/screen/Pane';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { WHOLE_FAMILY } from '@/family/familyApi';
import { HealthCard } from '@/family/member/HealthCards';
import { zh } from '@/i18n/zh';
import { consumeRegionSelection } from '@/profile/region/regionSelection';
import { PhoneDialog } from '@/safety/account/PhoneDialog';

import { FieldDialog, TEXT_FIELDS, type TextField } from './FieldDialog';
import { bmiText, measured, summarizeFamily, summarizePast, summarizePersonal } from './profileFacts';
import { SaveMark } from './SaveMark';
import { useSaveProfile } from './useSaveProfile';

const GENDERS = ['男', '女'];
const REGIONS = { birth: 'birth_region', current: 'current_region' } as const;
const NOTHING = {
  real_name: '',
  gender: '',
  birth_time: '',
  birth_region: '',
  current_region: '',
  occupation: '',
  phone: '',
  height: '',
  weight: '',
};

const REQUIRED = zh({
  real_name: '姓名',
  gender: '性别',
  birth_time: '出生时间',
  birth_region: '出生地区',
});

/** What the archive's reckoning has to know of the user. Each change is saved at once. */
export function LifeArchiveProfileScreen() {
  const { t } = useSettings();
  const profile = useProfile();
  const { save, isSaved } = useSaveProfile();
  const [edited, setEdited] = useState<TextField>();

  useFocusEffect(
    useCallback(() => {
      const savePicked = async (target: keyof typeof REGIONS) => {
        const region = consumeRegionSelection(target);
        if (region) await save({ [REGIONS[target]]: region });
      };
      void savePicked('birth').then(() => savePicked('current'));
    }, [save]),
  );

  const basics = profile.data && basicsOf(profile.data);
  /** Each change is saved already: what is left to do is to see whether the reckoning has all that it needs. */
  const finish = async (filled: typeof NOTHING) => {
    const missing = Object.entries(REQUIRED).filter(([field]) => !filled[field as keyof typeof REQUIRED]);
    if (!missing.length) return save({});
    showAlert(t('缺少信息'), missing.map(([, label]) => t(label)).join(t('、')));
  };
  return (
    <Screen>
      <PageHeader
        title={t('个人档案')}
        right={<SaveMark isSaved={isSaved} onSave={basics && (() => finish(basics))} />}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
        <Loaded resource={profile}>
          {(data) => (
            <>
              <Basics values={basicsOf(data)} onEdit={setEdited} onSave={save} />
              <Histories />
              <Relatives />
              <Text size="note" tone="sub" style={styles.note}>
                {t('档案信息用于命盘推算、体质分析与遗传关联分析，请确保信息准确')}
              </Text>
            </>
          )}
        </Loaded>
      </ScrollView>
      <FieldDialog
        field={edited}
        value={(edited && basics?.[edited]) ?? ''}
        onClose={() => setEdited(undefined)}
        onSave={(field, text) => save({ [field]: text })}
      />
    </Screen>
  );
}

const basicsOf = (profile: UserProfile): typeof NOTHING => {
  const entries = Object.keys(NOTHING).map((field) => [field, profile[field as keyof UserProfile] ?? '']);
  return Object.fromEntries(entries) as typeof NOTHING;
};

type BasicsProps = {
  values: typeof NOTHING;
  onEdit: (field: TextField) => void;
  onSave: (fields: UserProfile) => Promise<boolean>;
};

function Basics({ values, onEdit, onSave }: BasicsProps) {
  const { t, resolvedLanguage } = useSettings();
  const router = useSafeRouter();
  const birthPlace = usePlaceIn(values.birth_region);
  const currentPlace = usePlaceIn(values.current_region);
  const [isPicking, setIsPicking] = useState(false);
  const [isChangingPhone, setIsChangingPhone] = useState(false);
  const { height, weight } = values;

  const typed = (field: TextField, value = values[field]) => ({
    label: t(TEXT_FIELDS[field].title),
    value,
    placeholder: t('请输入'),
    onPress: () => onEdit(field),
  });
  return (
    <View style={page.section}>
      <View style={styles.head}>
        <SectionName name={t('基本信息')} />
        <Text size="note" tone="sub">
          {t('与个人中心互通')}
        </Text>
      </View>
      <Pane>
        <View>
          <ProfileRow required {...typed('real_name')} />
          <ProfileRow required label={t('性别')}>
            <Choices
              label={t('性别')}
              options={GENDERS}
              nameOf={t}
              isChosen={(gender) => gender === values.gender}
              onChoose={(gender) => void onSave({ gender })}
            />
          </ProfileRow>
          <ProfileRow
            required
            label={t(REQUIRED.birth_time)}
            value={birthWords(values.birth_time, resolvedLanguage)}
            onPress={() => setIsPicking(true)}
          />
          <ProfileRow
            required
            label={t(REQUIRED.birth_region)}
            value={birthPlace}
            onPress={router.to('/region-select', { target: 'birth' })}
          />
          <ProfileRow
            label={t('现居地区')}
            value={currentPlace}
            onPress={router.to('/region-select', { target: 'current' })}
          />
          <ProfileRow {...typed('occupation')} />
          <ProfileRow
            label={t('手机号')}
            value={values.phone}
            placeholder={t('请输入')}
            onPress={() => setIsChangingPhone(true)}
          />
          <ProfileRow {...typed('height', measured(height, 'cm'))} />
          <ProfileRow {...typed('weight', measured(weight, 'kg'))} />
          <ProfileRow
            last
            label={t('身体质量指数（BMI）')}
            value={bmiText(height, weight, t)}
            placeholder={t('填身高体重后自动计算')}
          />
        </View>
      </Pane>
      <BirthTimePicker
        visible={isPicking}
        initialValue={values.birth_time || null}
        onCancel={() => setIsPicking(false)}
        onConfirm={(text) => {
          setIsPicking(false);
          void onSave({ birth_time: text });
        }}
      />
      <PhoneDialog open={isChangingPhone} onClose={() => setIsChangingPhone(false)} />
    </View>
  );
}

function Histories() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const past = useHealthRecord('past');
  const personal = useHealthRecord('personal');
  const family = useHealthRecord('family');
  return (
    <View style={page.section}>
      <SectionName name={t('健康史')} />
      <Loaded resource={past}>
        {({ record }) => (
          <HealthCard
            lines={4}
            editText={t('编辑')}
            icon="medkit-outline"
            title={t('既往史')}
            items={summarizePast(record, t)}
            onEdit={router.to('/life-archive-health-past')}
          />
        )}
      </Loaded>
      <Loaded resource={personal}>
        {({ record }) => (
          <HealthCard
            lines={4}
            editText={t('编辑')}
            icon="person-outline"
            title={t('个人史')}
            items={summarizePersonal(record, t)}
            onEdit={router.to('/life-archive-health-personal')}
          />
        )}
      </Loaded>
      <Loaded resource={family}>
        {({ record }) => (
          <HealthCard
            lines={4}
            editText={t('编辑')}
            icon="people-outline"
            title={t('家族史')}
            items={summarizeFamily(record, t)}
            onEdit={router.to('/life-archive-health-family')}
          />
        )}
      </Loaded>
    </View>
  );
}

function Relatives() {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const family = useResource(WHOLE_FAMILY);
  return (
    <View style={page.section}>
      <SectionName name={t('家庭成员档案')} />
      <Loaded resource={family}>
        {({ members }) => {
          const others = members.filter(({ isSelf }) => !isSelf);
          return (
            <Pane>
              {others.length ? (
                <View style={styles.members}>
                  {others.map(({ id, gender, relation, name }) => (
                    <View key={id} style={[styles.member, { backgroundColor: palette.primaryLight }]}>
                      <Icon
                        name={gender === '女' ? 'woman-outline' : 'man-outline'}
                        size={15}
                        tone="primaryDeep"
                      />
                      <Text size="detail" weight="600" style={styles.shrinks}>
                        {`${t(relation)}·${name}`}
                      </Text>
                    </View>
                  ))}
                </View>
              ) : (
                <Text size="body" tone="sub">
                  {t('尚未添加家庭成员，完善成员档案可开展遗传关联分析')}
                </Text>
              )}
              <Button
                kind="quiet"
                icon="person-add-outline"
                label={t(others.length ? '完善成员档案' : '添加家庭成员')}
                onPress={router.to('/life-archive-family-add')}
              />
            </Pane>
          );
        }}
      </Loaded>
    </View>
  );
}

const SectionName = ({ name }: { name: string }) => (
  <Text role="heading" size="heading" weight="700" style={styles.fill}>
    {name}
  </Text>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flexGrow: 1 },
  members: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 18,
  },
  shrinks: { flexShrink: 1 },
  note: { textAlign: 'center' },
});
