import { StyleSheet, View } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';
import { useRemembered } from '@/core/storage/useRemembered';
import {
  DIGITAL_HUMAN_SOURCE_KEY,
  DigitalHumanAvatar,
  type DigitalHumanSourceKind,
} from '@/persona/digitalHuman';
import { GoldRings } from '@/persona/GoldRings';
import Svg from 'react-native-svg';

const SOURCES: Record<DigitalHumanSourceKind, string> = zh({
  temperament: '当前气质形象',
  spirit: '澄岚数字精灵',
});

const RINGS = [
  { r: 104, opacity: 0.8 },
  { r: 114, opacity: 0.5, isDotted: true },
  { r: 146, opacity: 0.3 },
] as const;

type DigitalFigureProps = {
  /** The user's type; none before the first inquiry. */
  code?: string;
  /** What else names it. */
  otherName?: string;
};

/** The figure of the user's temperament, or the app's spirit. */
export function DigitalFigure({ code, otherName }: DigitalFigureProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [source, switchHumanSource] = useRemembered(DIGITAL_HUMAN_SOURCE_KEY, ['temperament', 'spirit']);
  const isSpirit = source === 'spirit';
  return (
    <View style={styles.block}>
      <View style={styles.stage}>
        <Svg width={300} height={300} viewBox="-150 -150 300 300" style={styles.rings} aria-hidden>
          <GoldRings rings={RINGS} />
        </Svg>
        <DigitalHumanAvatar source={source} names={[code, otherName]} style={styles.figure} />
      </View>
      <Text role="heading" size="title" weight="700">
        {t('我的生命数字人')}
      </Text>
      <Text size="detail" tone="sub" style={styles.centred}>
        {isSpirit
          ? t('澄岚数字精灵 · 实时映射身心状态')
          : code
            ? t('当前气质形象 · 实时映射身心状态')
            : t('尚未完成 AI 探询，暂以澄岚数字精灵呈现')}
      </Text>
      <Choices
        label={t('数字人')}
        options={Object.keys(SOURCES) as DigitalHumanSourceKind[]}
        nameOf={(kind) => t(SOURCES[kind])}
        isChosen={(kind) => kind === source}
        onChoose={switchHumanSource}
      />
      {!isSpirit && code && (
        <Text size="note" tone="sub" style={styles.centred}>
          {t('当前气质形象已收录至「气质图鉴」（真我 · 收藏）')}
        </Text>
      )}
      <View testID="digital-detail-change-persona">
        <Button
          kind="quiet"
          icon="shirt-outline"
          label={t('更换形象')}
          onPress={router.to('/home-persona')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8 },
  stage: { height: 300, alignItems: 'center', justifyContent: 'center' },
  rings: { position: 'absolute' },
  figure: { width: 200, height: 300 },
  centred: { textAlign: 'center' },
});
