import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { TintedIcon } from '../look/SolidIcon';
import type { FubaoHiddenLevel, FubaoOverview } from '../pointsApi';
import { FIRST_LEVEL, FUBAO_BASE_LEVELS, lowerBoundOf } from './levelLadder';

type LevelSheetProps = { open: boolean; overview: FubaoOverview; onClose: () => void };

/** The whole ladder, with the user's own step on it. */
export function LevelSheet({ open, overview, onClose }: LevelSheetProps) {
  const { t } = useSettings();
  const { level, hiddenLevels } = overview;
  const hidden = [hiddenLevels?.juexing, hiddenLevels?.wudao].filter((one) => !!one?.visible);
  return (
    <Sheet open={open} title={t('福气等级')} icon="star" onClose={onClose} hasFoot>
      <SheetContent>
        <Standing overview={overview} />
        {FUBAO_BASE_LEVELS.map(({ name, range, color, icon, benefit }) => (
          <Step
            key={name}
            title={`${t(name)} (${range})`}
            color={color}
            icon={icon}
            benefit={t(benefit)}
            isCurrent={name === level?.name}
          />
        ))}
        {hidden.map(
          (one) => one && <HiddenStep key={one.name} level={one} isCurrent={one.name === level?.name} />,
        )}
      </SheetContent>
      <SheetFoot>
        <Button label={t('知道了')} onPress={onClose} />
      </SheetFoot>
    </Sheet>
  );
}

function Standing({ overview: { totalZeri, level } }: Pick<LevelSheetProps, 'overview'>) {
  const { palette, t } = useSettings();
  const { name, progress } = level ?? FIRST_LEVEL;
  const bound = lowerBoundOf(level?.nextName);
  return (
    <View style={[styles.standing, { backgroundColor: palette.primaryLight }]}>
      <Text size="body" weight="600">
        {tpl(t, '当前等级：{name}', { name: t(name) })}
      </Text>
      <Text size="body">
        {tpl(t, '累计福气：{n}', { n: totalZeri })}
        {bound && ` / ${bound}`}
      </Text>
      <FillBar percent={progress} least={2} height={8} label={t('福气等级')} />
      {!!level?.nextName && (
        <Text size="note" tone="sub">
          {tpl(t, '距离{level}还需 {n} 福气', { level: t(level.nextName), n: level.toNext })}
        </Text>
      )}
    </View>
  );
}

type StepProps = {
  title: string;
  color: string;
  icon: string;
  benefit: string;
  isCurrent: boolean;
  tags?: readonly string[];
  progress?: number;
};

function Step({ title, color, icon, benefit, isCurrent, tags = [], progress }: StepProps) {
  const { palette, t } = useSettings();
  return (
    <View
      style={[
        styles.step,
        isCurrent && { borderColor: palette.primary, backgroundColor: palette.primaryLight },
      ]}
    >
      <TintedIcon name={icon} color={color} />
      <View style={styles.words}>
        <View style={styles.title}>
          <Text weight="600">{title}</Text>
          {tags.map((tag) => (
            <Text key={tag} size="mark" weight="600" style={[styles.tag, { color, borderColor: color }]}>
              {tag}
            </Text>
          ))}
          {isCurrent && (
            <Text size="mark" weight="600" style={[styles.current, { backgroundColor: palette.primary }]}>
              {t('当前')}
            </Text>
          )}
        </View>
        <Text size="note" tone="sub">
          {benefit}
        </Text>
        {progress !== undefined && (
          <View style={styles.progress}>
            <View style={styles.words}>
              <FillBar percent={progress} least={2} color={color} height={4} label={title} />
            </View>
            <Text size="mark" tone="sub">
              {progress}%
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

function HiddenStep({ level, isCurrent }: { level: FubaoHiddenLevel; isCurrent: boolean }) {
  const { t } = useSettings();
  const { name, required, color, icon, benefit, unlocked, progress } = level;
  return (
    <Step
      title={`${t(name)} (${required}+)`}
      color={color}
      icon={icon}
      benefit={benefit}
      isCurrent={isCurrent}
      tags={unlocked ? [t('隐藏')] : [t('隐藏'), t('未解锁')]}
      progress={unlocked ? undefined : progress}
    />
  );
}

const styles = StyleSheet.create({
  standing: { padding: 16, gap: 8, borderRadius: 18 },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 10,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  words: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 6 },
  tag: { paddingHorizontal: 7, borderRadius: 9, borderWidth: 1 },
  current: { paddingHorizontal: 8, borderRadius: 9, overflow: 'hidden', color: WHITE },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
});
