import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useUnits } from '@/core/preferences/useUnits';
import { Button } from '@/core/screen/Button';
import type { IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { ELEMENT_COLORS } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { DoorCard, DotLines, InfoRow, ReadingBox } from '../look/cardParts';
import { ScoreBadge } from '../look/ScoreBadge';
import { ThreeTalentScoreCard, type ThreeTalentScores } from '../look/ThreeTalentScoreCard';
import { Loading, SectionError } from '../sections/SectionBlocks';
import { hasAll, TAB_SECTIONS, THREE_TALENT } from '../sections/useSection';
import { useArchiveOwner, useOwnDoor, useOwnerSection } from '../sections/whose';

import type { AstronomySection, HeavenModule } from './astronomySection';
import { BirthChart } from './BirthChart';
import { ElementBalance } from './ElementBalance';
import { FoodChips, Items, TermSeal, Tiles } from './skyParts';

const REQUIRED = ['astronomy', 'wuyun', 'jieqi', 'weather', 'wuxing', 'correlation', 'moduleScores'] as const;

/** Sky and season, and what somebody was born with. */
export function AstronomyTab({ refreshKey = 0 }: { refreshKey?: number }) {
  const section = useOwnerSection<AstronomySection>(TAB_SECTIONS.astronomy, { refreshKey });
  const talents = useOwnerSection<ThreeTalentScores>(THREE_TALENT, { refreshKey });

  if (section.error) return <SectionError onRetry={section.reload} />;
  const { data } = section;
  if (!data || !hasAll(data, REQUIRED)) return <Loading />;
  if (talents.error) return <SectionError onRetry={talents.reload} />;
  const heaven = talents.data?.tian;
  if (!heaven) return <Loading />;
  return (
    <>
      <ThreeTalentScoreCard type="天" {...heaven} />
      <SkyCards {...data} />
      <BirthCards {...data} />
      <FamilyCards {...data} />
    </>
  );
}

/** The heading of a module's card, and the way to its page. */
function useModule({ moduleScores }: AstronomySection) {
  const door = useOwnDoor();
  const { t } = useSettings();
  return (key: HeavenModule, icon: IconName, title: string) => {
    const score = moduleScores[key];
    return {
      icon,
      title: t(title),
      extra: score && <ScoreBadge {...score} />,
      onOpen: door('/life-archive-module', { key }),
    };
  };
}

function SkyCards(section: AstronomySection) {
  const { t } = useSettings();
  const { u } = useUnits();
  const module = useModule(section);
  const { astronomy: sky, wuyun, jieqi, weather } = section;
  return (
    <>
      <DoorCard {...module('astronomy', 'moon-outline', zh('天文星象'))}>
        <Items
          items={[
            { icon: 'moon', value: t(sky.moonPhase), label: `${t('月相')} · ${sky.moonIllum}` },
            { icon: 'star', value: t(sky.constellation), label: t('值日星宿') },
            { icon: 'compass', value: t(sky.beidou), label: t('北斗指向') },
            { icon: 'leaf', value: t(sky.season), label: t('季节') },
          ]}
        />
        <ReadingBox lines={[t('对人体影响：') + t(sky.effect)]} />
      </DoorCard>

      <DoorCard {...module('wuyun', 'planet-outline', zh('五运六气'))}>
        <Text size="heading" weight="700" tone="primaryDeep">
          {t(wuyun.year)}
        </Text>
        <InfoRow label={t('主运')} value={t(wuyun.zhuyun)} />
        <InfoRow label={t('客运')} value={t(wuyun.keyun)} />
        <InfoRow label={t('主气')} value={t(wuyun.zhuqi)} />
        <InfoRow label={t('客气')} value={t(wuyun.keqi)} />
        <InfoRow label={t('在泉')} value={t(wuyun.zaiquan)} />
        <ReadingBox lines={[t('气候特点：') + t(wuyun.climate)]} />
      </DoorCard>

      <DoorCard {...module('jieqi', 'sunny-outline', zh('时令节气'))}>
        <View style={styles.term}>
          <TermSeal name={t(jieqi.name)} order={tpl(t, '第{n}节气', { n: jieqi.order })} />
          <View style={styles.fill}>
            <InfoRow label={t('入节：')} value={jieqi.date} />
            <InfoRow
              label={t('下一节气：')}
              value={tpl(t, '{name}（{days}天后）', { name: t(jieqi.next.name), days: jieqi.next.days })}
            />
          </View>
        </View>
        <ReadingBox lines={[t('气候特点：') + t(jieqi.feature), t('养生建议：') + t(jieqi.advice)]} />
        <FoodChips label={t('宜食')} items={jieqi.foods.map(t)} />
      </DoorCard>

      <DoorCard {...module('weather', 'thermometer-outline', zh('气候气象'))}>
        <Tiles
          items={[
            { label: t('温度'), value: u(t(weather.temperature)) },
            { label: t('湿度'), value: u(t(weather.humidity)) },
            { label: t('气压'), value: u(t(weather.pressure)) },
            { label: t('空气质量'), value: u(t(weather.aqi)) },
            { label: t('风向风力'), value: u(t(weather.wind)) },
            { label: t('紫外线'), value: u(t(weather.uv)) },
          ]}
        />
      </DoorCard>
    </>
  );
}

function BirthCards(section: AstronomySection) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { isSelf } = useArchiveOwner();
  const module = useModule(section);
  const { bazi, wuxing, constitution } = section;
  return (
    <>
      <DoorCard {...module('bazi', 'grid-outline', zh('先天命理 · 八字命盘'))}>
        {bazi ? (
          <BirthChart {...bazi} />
        ) : (
          <ReadingBox lines={[t('未填写出生信息'), t('补全生日与出生时辰后，将按真实信息排定四柱命盘')]} />
        )}
      </DoorCard>

      <DoorCard {...module('wuxing', 'analytics-outline', zh('先天五行能量'))}>
        <ElementBalance {...wuxing} />
      </DoorCard>

      <DoorCard icon="person-outline" title={t('先天体质倾向')}>
        {constitution ? (
          <>
            <InfoRow label={t('五行气质')} value={t(constitution.fullName)} />
            <InfoRow
              label={t('五行属性')}
              value={`${t(constitution.element)} · ${tpl(t, '应季{season}', { season: t(constitution.season) })}`}
              color={ELEMENT_COLORS[constitution.element]}
            />
            <InfoRow label={t('气质特征')} value={t(constitution.trait)} />
            <InfoRow label={t('易感倾向')} value={t(constitution.tendency)} />
            <InfoRow label={t('调养方向')} value={t(constitution.nourish)} />
            {isSelf && (
              <Button
                kind="quiet"
                label={t('查看五行人详细解读')}
                onPress={router.to('/life-archive-constitution', { source: 'innate' })}
              />
            )}
          </>
        ) : (
          <Button
            kind="quiet"
            label={t('补全出生信息（含出生时辰）后，以八字排盘解析先天五行人')}
            onPress={router.to(isSelf ? '/life-archive-profile' : '/life-archive-family')}
          />
        )}
      </DoorCard>
    </>
  );
}

function FamilyCards(section: AstronomySection) {
  const { t } = useSettings();
  const module = useModule(section);
  const { genetic, familyHistory = [], familySummary, correlation } = section;
  return (
    <>
      {genetic && (
        <DoorCard {...module('genetic', 'git-network-outline', zh('基因数据'))}>
          <Tiles
            items={[
              { label: t('样本编号'), value: genetic.sampleId ?? '' },
              { label: t('检测日期'), value: genetic.testDate ?? '' },
              { label: t('风险评分'), value: t(genetic.riskScore ?? '') },
              { label: t('基因型'), value: t(genetic.geneType ?? '') },
            ]}
          />
          <ReadingBox
            lines={[
              t('体质特征：') + t(genetic.traits || '--'),
              t('遗传风险：') + t(genetic.risks || '--'),
              t('代谢特点：') + t(genetic.metabolism || '--'),
            ]}
          />
        </DoorCard>
      )}

      {familyHistory.length > 0 && (
        <DoorCard {...module('familyHistory', 'people-outline', zh('家族病史'))}>
          {familyHistory.map(({ relation, conditions }) => (
            <InfoRow key={relation} label={t(relation)} value={conditions.map(t).join(t('、'))} />
          ))}
          {familySummary && (
            <ReadingBox
              lines={[
                t('家族聚集性：') + t(familySummary.clustering),
                t('遗传倾向：') + t(familySummary.hereditary),
                t('预防建议：') + t(familySummary.prevention),
              ]}
            />
          )}
        </DoorCard>
      )}

      <DoorCard icon="link-outline" title={t('时空-体质关联分析')}>
        <DotLines lines={correlation} />
      </DoorCard>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, flexShrink: 1, flexBasis: 160, gap: 6 },
  // A long name, as "Wintersonnenwende", takes a line of its own.
  term: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 10 },
});
