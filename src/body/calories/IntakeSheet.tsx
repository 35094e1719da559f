import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Choices } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { NumberField } from '@/core/form/NumberField';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { sayKept } from '@/core/screen/layers/sayKept';
import { Sheet } from '@/core/screen/Sheet';
import { Announced } from '@/core/screen/Announced';
import { zh } from '@/i18n/zh';

import { cleanNum, MEALS, type Meal } from './calories';
import { saveIntake } from './caloriesApi';
import { useFoodPhoto } from './useFoodPhoto';

const EMPTY = { name: '', kcal: '', protein: '', fat: '', carb: '', note: '' };

const GRAMS = zh([
  { key: 'protein', label: '蛋白质 g' },
  { key: 'fat', label: '脂肪 g' },
  { key: 'carb', label: '碳水 g' },
] as const);

type IntakeSheetProps = {
  open: boolean;
  /** The day to which it belongs. */ date: string;
  onClose: () => void;
};

/** Notes something eaten. What was typed is still there after closing. */
export function IntakeSheet({ open, date, onClose }: IntakeSheetProps) {
  const { palette, t } = useSettings();
  const [meal, setMeal] = useState<Meal>('早餐');
  const [typed, setTyped] = useState(EMPTY);
  const type = (changes: Partial<typeof EMPTY>) => setTyped((now) => ({ ...now, ...changes }));
  const { recognizeFood, source } = useFoodPhoto(type);

  const tell = (reason: string) => showAlert(t('提示'), t(reason));
  const save = useWrite(
    async () => {
      const [protein, fat, carb] = GRAMS.map(({ key }) => Number(typed[key]) || 0);
      const kcal = Math.round(Number(typed.kcal));
      await saveIntake({ date, meal, name: typed.name.trim(), kcal, protein, fat, carb });
      setTyped(EMPTY);
      onClose();
      void sayKept(typed.name, `${kcal} kcal`);
    },
    { otherwise: zh('保存失败，请稍后重试'), onFailure: tell },
  );
  const submit = () => {
    const kcal = Number(typed.kcal);
    if (!typed.name.trim()) tell(zh('请填写食物名称'));
    else if (!(Number.isFinite(kcal) && kcal > 0)) tell(zh('请填写有效热量（千卡）'));
    else void save.run();
  };
  return (
    <Sheet isHeld open={open} title={t('记录摄入')} onClose={onClose}>
      <Choices
        label={t('餐次')}
        options={MEALS}
        nameOf={t}
        isChosen={(one) => one === meal}
        onChoose={setMeal}
      />
      <View style={styles.row}>
        <View style={styles.share}>
          <Button
            kind="quiet"
            icon="camera-outline"
            label={t('拍照识别')}
            busy={source === 'camera'}
            disabled={!!source}
            onPress={() => void recognizeFood('camera')}
          />
        </View>
        <View style={styles.share}>
          <Button
            kind="quiet"
            icon="images-outline"
            label={t('相册')}
            busy={source === 'library'}
            disabled={!!source}
            onPress={() => void recognizeFood('library')}
          />
        </View>
      </View>
      {source ? (
        <View style={styles.row}>
          <ActivityIndicator color={palette.primary} />
          <Announced size="detail" tone="sub">
            {t('正在识别食物与份量…')}
          </Announced>
        </View>
      ) : (
        !!typed.note && (
          <Announced size="detail" tone="sub">
            {typed.note}
          </Announced>
        )
      )}
      <Field
        label={t('食物名称')}
        placeholder={t('如：小米粥一碗')}
        maxLength={60}
        value={typed.name}
        onChangeText={(name) => type({ name })}
      />
      <NumberField
        label={t('热量（千卡）')}
        placeholder="0"
        value={typed.kcal}
        onChangeText={(kcal) => type({ kcal: cleanNum(kcal) })}
      />
      <View style={styles.row}>
        {GRAMS.map(({ key, label }) => (
          <View key={key} style={styles.share}>
            <NumberField
              label={t(label)}
              placeholder="0"
              value={typed[key]}
              onChangeText={(grams) => type({ [key]: cleanNum(grams) })}
            />
          </View>
        ))}
      </View>
      <Button label={t('保存')} busy={save.isBusy} onPress={submit} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  share: { flex: 1 },
});
