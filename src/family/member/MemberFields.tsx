import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BirthTimePicker } from '@/core/form/BirthTimePicker';
import { birthWords } from '@/core/form/birthWords';
import { Choices } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { ProfileRow } from '@/core/form/ProfileRow';
import { TextBox } from '@/core/form/TextBox';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { ANY_OTHER_RELATION, INVITE_RELATIONS } from '@/core/profiles/relations';
import { usePlaceIn } from '@/core/profiles/usePlaceIn';
import { Pane } from '@/core/screen/Pane';
import { consumeRegionSelection } from '@/profile/region/regionSelection';

import { CALENDARS, GENDERS, type MemberValues, relationChosen } from './memberForm';

type MemberFieldsProps = {
  values: MemberValues;
  change: (fields: Partial<MemberValues>) => void;
  /** The calendar can be chosen, and nobody is pressed for where the relative lives. */
  isKnown?: boolean;
  /** The rest is not the user's to write. */
  onlyNames?: boolean;
};

/** Who somebody is and when and where they were born. */
export function MemberFields({ values, change, isKnown = false, onlyNames }: MemberFieldsProps) {
  const { palette, t, resolvedLanguage } = useSettings();
  const router = useSafeRouter();
  const [isPicking, setIsPicking] = useState(false);
  const { name, chosen, otherRelation, gender, calendar, birthTime, birthPlace, currentPlace } = values;
  const birthPlaceShown = usePlaceIn(birthPlace);
  const currentPlaceShown = usePlaceIn(currentPlace);

  useFocusEffect(
    useCallback(() => {
      const birth = consumeRegionSelection('birth');
      const current = consumeRegionSelection('current');
      if (birth) change({ birthPlace: birth });
      if (current) change({ currentPlace: current });
    }, [change]),
  );

  const chips = { nameOf: t };
  return (
    <Pane>
      <Field
        required
        label={t('姓名')}
        placeholder={t('请输入成员姓名')}
        value={name}
        onChangeText={(typed) => change({ name: typed })}
      />
      <Labelled required label={t('成员关系')}>
        <Choices
          {...chips}
          options={INVITE_RELATIONS}
          isChosen={(relation) => relation === chosen}
          onChoose={(relation) => change(relationChosen(relation))}
        />
        {chosen === ANY_OTHER_RELATION && (
          <TextBox
            aria-label={t('具体关系')}
            placeholder={t('请输入具体关系，如：堂哥、表妹')}
            value={otherRelation}
            onChangeText={(typed) => change({ otherRelation: typed })}
          />
        )}
      </Labelled>
      {!onlyNames && (
        <>
          <Labelled required label={t('性别')}>
            <Choices
              {...chips}
              options={GENDERS}
              isChosen={(one) => one === gender}
              onChoose={(one) => change({ gender: one })}
            />
          </Labelled>
          {isKnown && (
            <Labelled label={t('历法')}>
              <Choices
                {...chips}
                options={CALENDARS}
                isChosen={(one) => one === calendar}
                onChoose={(one) => change({ calendar: one })}
              />
            </Labelled>
          )}
          <View style={[styles.rows, { borderColor: palette.border }]}>
            <ProfileRow
              required
              label={t('出生时间')}
              value={birthWords(birthTime, resolvedLanguage)}
              onPress={() => setIsPicking(true)}
            />
            <ProfileRow
              required
              label={t('出生地区')}
              value={birthPlaceShown}
              onPress={router.to('/region-select', { target: 'birth' })}
            />
            <ProfileRow
              last
              required={!isKnown}
              label={t('现居地区')}
              value={currentPlaceShown}
              onPress={router.to('/region-select', { target: 'current' })}
            />
          </View>
          <BirthTimePicker
            visible={isPicking}
            initialValue={birthTime || null}
            onCancel={() => setIsPicking(false)}
            onConfirm={(text) => {
              change({ birthTime: text });
              setIsPicking(false);
            }}
          />
        </>
      )}
    </Pane>
  );
}

const styles = StyleSheet.create({ rows: { borderTopWidth: StyleSheet.hairlineWidth } });
