import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { DoneMark } from '../look/DoneMark';
import { PillButton } from '../look/PillButton';
import { POINTS_COLORS } from '../look/pointsColors';
import { SolidIcon, TintedIcon } from '../look/SolidIcon';
import type { FubaoLevel, FubaoOverview } from '../pointsApi';
import { FIRST_LEVEL } from './levelLadder';

type PointsSummaryProps = {
  overview: FubaoOverview;
  isCheckingIn: boolean;
  onCheckIn: () => void;
  onLevel: () => void;
};

/** What there is, what came today, and how far it has led. */
export function PointsSummary({ overview, isCheckingIn, onCheckIn, onLevel }: PointsSummaryProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { totalZeri, consumableZeri, todayZeri, level, checkin } = overview;
  return (
    <View style={[styles.card, { backgroundColor: palette.card }]}>
      <LinearGradient
        colors={[hexToRgba(palette.primary, 0.13), hexToRgba(palette.primary, 0)]}
        style={styles.light}
      />
      <View style={styles.row}>
        <SolidIcon name="spa" size={20} />
        <Text role="heading" size="heading" weight="700" style={styles.fill}>
          {t('我的福气')}
        </Text>
        {checkin.todayDone ? (
          <DoneMark label={t('已签到')} />
        ) : (
          <PillButton
            label={t(isCheckingIn ? '签到中' : '签 到')}
            disabled={isCheckingIn}
            onPress={onCheckIn}
          />
        )}
      </View>
      <View style={styles.tiles}>
        <Figure
          label={t('总福气值')}
          value={String(totalZeri)}
          onPress={router.to('/fubao-detail', { type: 'income' })}
        />
        <Figure
          label={t('可布施福气')}
          value={String(consumableZeri)}
          onPress={router.to('/fubao-detail', { type: 'expense' })}
        />
        <Figure
          label={t('今日已得')}
          value={`+${todayZeri}`}
          color={POINTS_COLORS.goldInk}
          onPress={router.to('/fubao-detail', { period: 'today' })}
        />
      </View>
      <LevelRow level={level} onPress={onLevel} />
      {checkin.streak > 0 && (
        <View style={[styles.row, styles.streak]}>
          <SolidIcon name="fire" size={14} color={PAINT.flame} />
          <Text size="detail" tone="sub">
            {tpl(t, '连续签到第 {n} 天', { n: checkin.streak })}
          </Text>
        </View>
      )}
    </View>
  );
}

type FigureProps = { label: string; value: string; color?: string; onPress: () => void };

const Figure = ({ label, value, color, onPress }: FigureProps) => (
  <Touch onPress={onPress} style={styles.tile}>
    <Text size="title" weight="700" numberOfLines={1} adjustsFontSizeToFit color={color}>
      {value}
    </Text>
    <Text size="note" tone="sub" numberOfLines={1}>
      {label}
    </Text>
  </Touch>
);

type LevelRowProps = { level: FubaoLevel | undefined; onPress: () => void };

function LevelRow({ level, onPress }: LevelRowProps) {
  const { palette, t } = useSettings();
  const { name, icon, color, progress } = level ?? FIRST_LEVEL;
  return (
    <Touch onPress={onPress} style={[styles.level, { backgroundColor: palette.primaryLight }]}>
      <View style={styles.row}>
        <TintedIcon name={icon} color={color} size={36} />
        <Text size="detail" style={styles.fill}>
          <Text weight="700">{t(name)}</Text>
          {level && ` · ${wayUp(level, t)}`}
        </Text>
        <Text size="detail" weight="600" tone="primaryDeep">
          {progress}%
        </Text>
        <Icon name="chevron-forward" size={14} tone="dim" />
      </View>
      <FillBar percent={progress} least={2} height={8} label={t('福气等级')} />
    </Touch>
  );
}

const wayUp = ({ nextName, toNext }: FubaoLevel, t: (text: string) => string): string =>
  nextName ? tpl(t, '距离{level}还需 {n} 福气', { level: t(nextName), n: toNext }) : t('已达最高境界');

const styles = StyleSheet.create({
  card: {
    padding: 16,
    gap: 14,
    borderRadius: 26,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    overflow: 'hidden',
  },
  light: { position: 'absolute', top: 0, left: 0, right: 0, height: 120 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  tiles: { flexDirection: 'row', gap: 8 },
  tile: { flex: 1, minHeight: 64, alignItems: 'center', justifyContent: 'center' },
  level: { gap: 10, padding: 12, borderRadius: 18 },
  streak: { justifyContent: 'center', gap: 6 },
});
