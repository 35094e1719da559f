import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused, reasonOf, takesLogin } from '@/core/requests/callServer';
import { Button } from '@/core/screen/Button';
import { SignInFirst } from '@/core/screen/frame/SignInFirst';
import { Icon } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { zh } from '@/i18n/zh';
import { Quotation } from '@/reckoning/look/Lines';
import { StageLine } from '@/reckoning/look/StageLine';
import { TaijiRing } from '@/reckoning/look/TaijiRing';

export const LUCK_STAGES = zh([
  '定位天时 · 节气干支推算',
  '五运六气计算（岁运/司天/在泉）',
  '八字命盘读取（日主/喜用神）',
  '运命交会分析中',
]);

type LuckAwakeningProps = { stagesDone: number; greeting: string; failure?: Error; onLeave: () => void };

/** While the day is being reckoned, or why it could not be. */
export function LuckAwakening({ stagesDone, greeting, failure, onLeave }: LuckAwakeningProps) {
  const { t, palette } = useSettings();
  return (
    <View style={styles.column}>
      <TaijiRing color={palette.primaryDeep} />
      <Text size="heading" weight="700">
        {t('感知天地气运中...')}
      </Text>
      <OccasionWord text={greeting} />
      {!failure && (
        <Plaque style={styles.stages}>
          {LUCK_STAGES.map((label, index) => (
            <CheckLine key={label} label={label} done={index < stagesDone} active={index === stagesDone} />
          ))}
        </Plaque>
      )}
      {failure && (
        <>
          {takesLogin(failure) ? (
            <SignInFirst />
          ) : (
            <Text tone="danger" style={styles.centred}>
              {t(reasonOf(failure, isRefused(failure) ? '加载失败' : '天命感知失败'))}
            </Text>
          )}
          <Button label={t('返回')} onPress={onLeave} />
        </>
      )}
      <Quotation centred>{t('“天有五行御五位，以生寒暑燥湿风”\n——《素问·天元纪大论》')}</Quotation>
    </View>
  );
}

type CheckLineProps = { label: string; done: boolean; active: boolean };

function CheckLine({ label, done, active }: CheckLineProps) {
  const { t } = useSettings();
  return <StageLine label={t(label)} done={done} active={active} aside={done ? t('已完成') : t('进行中')} />;
}

/** A word on an occasion; nothing without one. */
export function OccasionWord({ text }: { text: string }) {
  const { t, palette } = useSettings();
  if (!text) return null;
  return (
    <View style={[styles.greeting, { backgroundColor: hexToRgba(PAINT.honey, 0.14) }]}>
      <Icon name="sparkles" size={15} color={palette.warning} />
      <Text size="detail" weight="600" tone="warning">
        {t(text)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 18, paddingVertical: 28 },
  centred: { textAlign: 'center' },
  stages: { alignSelf: 'stretch' },
  greeting: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 18,
  },
});
