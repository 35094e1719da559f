import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, Path, RadialGradient, Stop } from 'react-native-svg';

import { textsOf } from '@/core/requests/replyFields';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { PAINT } from '@/core/theme/paints';

import type { TaskDetail } from '../cultivationTask';
import { str } from '../day/detailText';

import { Shares } from './Shares';
import { mealSharesOf } from './vizFigures';
import { vizStyles } from './vizStyles';

/** Grain, protein and greens. */
const FOOD = [PAINT.wheat, PAINT.almond, PAINT.fern];

/** A laid plate, divided as the meal should be. */
export function MealCard({ detail }: { detail: TaskDetail }) {
  const { t } = useSettings();
  const menuName = str(detail.menuName).trim();
  const ratio = str(detail.ratio).trim();
  const recipe = textsOf(detail.recipe);
  const { shares, isKnown } = mealSharesOf(ratio);
  return (
    <View style={vizStyles.row}>
      <View style={[styles.plate, LEFT_TO_RIGHT]}>
        <Svg width={124} height={112} viewBox="0 0 124 112">
          <Defs>
            <RadialGradient id="porcelain" cx="42%" cy="36%" r="70%">
              <Stop offset="0" stopColor="#FFFFFF" />
              <Stop offset="0.75" stopColor="#F6F1FF" />
              <Stop offset="1" stopColor="#D9CEF5" />
            </RadialGradient>
          </Defs>
          <Circle cx={54} cy={59} r={51} fill="#4A2FA0" opacity={0.1} />
          <Circle cx={54} cy={56} r={52} fill="url(#porcelain)" />
          <Circle cx={54} cy={56} r={48} fill="none" stroke={GOLD_LINE} strokeWidth={1} />
          <Shares cx={54} cy={56} r={31} strokeWidth={22} shares={shares} colors={FOOD} />
          <Circle cx={54} cy={56} r={20} fill="#FFFFFF" />
          <Path d="M113 12L116 102M120 12L119 102" stroke="#8A6A4A" strokeWidth={2.4} strokeLinecap="round" />
          <Path
            d="M113 12L113.4 24M120 12L119.9 24"
            stroke={GOLD_LINE}
            strokeWidth={2.6}
            strokeLinecap="round"
          />
        </Svg>
        <View style={styles.middle}>
          <Text size="mark" style={vizStyles.dark}>
            {t('配比')}
          </Text>
          <Text size="mark" weight="700" numberOfLines={1} style={vizStyles.dark}>
            {isKnown ? ratio : '1:1:2'}
          </Text>
        </View>
      </View>
      <View style={vizStyles.words}>
        {!!menuName && (
          <Text weight="700" numberOfLines={1}>
            {menuName}
          </Text>
        )}
        {recipe.slice(0, 3).map((item, index) => (
          <Text key={index} size="detail" numberOfLines={1}>{`· ${item}`}</Text>
        ))}
        {!recipe.length && (
          <Text size="note" tone="sub">
            {t('未提供食材清单')}
          </Text>
        )}
        {!isKnown && (
          <Text size="note" tone="sub">
            {t('配比为推荐示例，可按食量调整')}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  plate: { width: 124, height: 112 },
  middle: {
    position: 'absolute',
    left: 34,
    top: 36,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
