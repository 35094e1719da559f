import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused, reasonOf, takesLogin } from '@/core/requests/callServer';
import { Button } from '@/core/screen/Button';
import { SignInFirst } from '@/core/screen/frame/SignInFirst';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { OccasionWord } from '@/reckoning/luck/LuckAwakening';
import { Quotation } from '@/reckoning/look/Lines';
import { StageLine } from '@/reckoning/look/StageLine';

import type { InnateBirthChart } from './innateChart';
import { dayMasterWords } from './innateWords';
import { MingPan } from './MingPan';

export const INNATE_STEPS = zh([
  '四柱排盘中...',
  '日主判定中...',
  '先天五行能量计算中...',
  '先天体质判定中...',
  '当下数据融合中...',
]);

type InnateAwakeningProps = {
  reading?: InnateBirthChart;
  stepsDone: number;
  surprise: string;
  failure?: Error;
  onRetry: () => void;
};

/** The status with which the service asks for a date and an hour of birth. */
const NO_BIRTH = 400;

/** While the chart is being read, or why it could not be. */
export function InnateAwakening({ reading, stepsDone, surprise, failure, onRetry }: InnateAwakeningProps) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const needsBirth = isRefused(failure) && failure.status === NO_BIRTH;
  return (
    <View style={styles.column}>
      <MingPan color={palette.primaryDeep} />
      {failure ? (
        <>
          {takesLogin(failure) ? (
            <SignInFirst />
          ) : (
            <Text tone={needsBirth ? 'text' : 'danger'} style={styles.centred}>
              {t(reasonOf(failure, isRefused(failure) ? '加载失败' : '命盘觉醒失败'))}
            </Text>
          )}
          <View style={styles.ways}>
            {takesLogin(failure) ? null : needsBirth ? (
              <Button label={t('去补全生日')} onPress={router.to('/life-archive-profile')} />
            ) : (
              <Button icon="refresh" label={t('重试')} onPress={onRetry} />
            )}
            <Button kind="quiet" label={t('返回')} onPress={() => router.back()} />
          </View>
        </>
      ) : (
        <>
          <Text size="heading" weight="700">
            {t('读取你的先天命格...')}
          </Text>
          <OccasionWord text={surprise} />
          <Plaque style={styles.steps}>
            {stepTexts(t, reading).map((label, index) => (
              <StageLine key={index} label={label} done={index < stepsDone} />
            ))}
          </Plaque>
        </>
      )}
      <Quotation centred>{t('“生之来谓之精，两精相搏谓之神”\n——《灵枢·本神》')}</Quotation>
    </View>
  );
}

function stepTexts(t: (text: string) => string, reading?: InnateBirthChart): string[] {
  if (!reading) return INNATE_STEPS.map((step) => t(step));
  const { bazi, riZhu, dominantWuxing, innateConstitution } = reading;
  const pillars = bazi.pillars.map(({ label, ganZhi }) => `${t(label)}·${t(ganZhi)}`).join('  ');
  return [
    tpl(t, '四柱排盘：{pillars}', { pillars }),
    tpl(t, '日主判定：{master}', { master: dayMasterWords(t, riZhu) }),
    t('先天五行能量计算完成'),
    tpl(t, '先天体质判定：{wx}型 · {yy}', { wx: t(dominantWuxing), yy: t(innateConstitution.yinyang) }),
    t(INNATE_STEPS[4]),
  ];
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 18, paddingVertical: 16 },
  steps: { alignSelf: 'stretch' },
  centred: { textAlign: 'center' },
  ways: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
