import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { plainNumber } from '@/core/form/plainNumber';
import { Segments } from '@/core/form/Segments';
import { TextBox } from '@/core/form/TextBox';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';

import { customPlace, type Angle } from './customPlace';
import { setRegionSelection, targetOf } from './regionSelection';

type Axis = { label: string; directions: readonly { word: string; name: string }[] };

/** The words go into the place as they are, whatever the language. */
const LONGITUDE: Axis = {
  label: zh('经度'),
  directions: [
    { word: '东经', name: zh('东经（E）') },
    { word: '西经', name: zh('西经（W）') },
  ],
};
const LATITUDE: Axis = {
  label: zh('纬度'),
  directions: [
    { word: '北纬', name: zh('北纬（N）') },
    { word: '南纬', name: zh('南纬（S）') },
  ],
};

export function RegionCustomScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const target = targetOf(useSafeSearchParams<'/region-custom'>().target);
  const [name, setName] = useState('');
  const [longitude, setLongitude] = useState<Angle>({ direction: '东经', degrees: '', minutes: '' });
  const [latitude, setLatitude] = useState<Angle>({ direction: '北纬', degrees: '', minutes: '' });
  const place = customPlace(name, longitude, latitude);

  const save = () => {
    if (!place) return;
    setRegionSelection(target, place);
    // The screen from which this one was opened is done as well.
    router.dismiss(2);
  };

  return (
    <Screen>
      <PageHeader
        title={t('自定义地点')}
        right={
          <Touch disabled={!place} onPress={save} style={styles.save}>
            <Text size="heading" weight="700" tone="primaryDeep">
              {t('保存')}
            </Text>
          </Touch>
        }
      />
      <View style={styles.page}>
        <Field
          label={t('地点名称')}
          placeholder={t('输入地点名称2-10个字')}
          value={name}
          onChangeText={setName}
          maxLength={10}
        />
        <AngleField axis={LONGITUDE} angle={longitude} onChange={setLongitude} />
        <AngleField axis={LATITUDE} angle={latitude} onChange={setLatitude} />
        <Text size="detail" tone="sub">
          {t('经纬度输入的度数范围为0~179之间，分数范围为0~59之间')}
        </Text>
      </View>
    </Screen>
  );
}

type AngleFieldProps = { axis: Axis; angle: Angle; onChange: (angle: Angle) => void };

function AngleField({ axis, angle, onChange }: AngleFieldProps) {
  const { t } = useSettings();
  return (
    <Labelled label={t(axis.label)}>
      <Segments
        options={axis.directions}
        nameOf={({ name }) => t(name)}
        isChosen={({ word }) => word === angle.direction}
        onChoose={({ word }) => onChange({ ...angle, direction: word })}
      />
      <View style={styles.angle}>
        <DegInput
          label={t('度')}
          unit="°"
          length={3}
          value={angle.degrees}
          onChange={(degrees) => onChange({ ...angle, degrees })}
        />
        <DegInput
          label={t('分')}
          unit="′"
          length={2}
          value={angle.minutes}
          onChange={(minutes) => onChange({ ...angle, minutes })}
        />
      </View>
    </Labelled>
  );
}

type DegInputProps = {
  label: string;
  unit: string;
  length: number;
  value: string;
  onChange: (value: string) => void;
};

const DegInput = ({ label, unit, length, value, onChange }: DegInputProps) => (
  <View style={styles.number}>
    <TextBox
      aria-label={label}
      placeholder="0"
      inputMode="numeric"
      value={value}
      onChangeText={(text) => onChange(plainNumber(text).replace(/\D/g, '').slice(0, length))}
      right={
        <Text size="heading" tone="sub">
          {unit}
        </Text>
      }
    />
  </View>
);

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', padding: 16, gap: 22 },
  save: { minWidth: 44, minHeight: 44, marginVertical: -6, alignItems: 'center', justifyContent: 'center' },
  angle: { flexDirection: 'row', gap: 10, marginTop: 4 },
  number: { flex: 1 },
});
