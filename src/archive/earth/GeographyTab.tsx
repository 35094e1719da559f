import { useSettings } from '@/core/preferences/SettingsProvider';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

import { DoorCard, DotLines, InfoRow, ReadingBox } from '../look/cardParts';
import { ScoreBadge, type ModuleScore } from '../look/ScoreBadge';
import { ThreeTalentScoreCard, type ThreeTalentScores } from '../look/ThreeTalentScoreCard';
import { Loading, SectionError } from '../sections/SectionBlocks';
import { hasAll, TAB_SECTIONS, THREE_TALENT } from '../sections/useSection';
import { useOwnDoor, useOwnerSection } from '../sections/whose';

type Part = 'region' | 'climate' | 'terrain' | 'water' | 'dwelling' | 'diet';

type GeographySection = Record<Part, Record<string, string>> & {
  correlation: string[];
  moduleScores: Partial<Record<Part, ModuleScore>>;
};

type Field = readonly [label: string, field: string];
type Card = { key: Part; icon: IconName; title: string; rows: readonly Field[]; reading?: readonly Field[] };

const CARDS: readonly Card[] = zh([
  {
    key: 'region',
    icon: 'location-outline',
    title: '地域方位',
    rows: [
      ['当前位置', 'location'],
      ['方位', 'direction'],
      ['气候分区', 'climateZone'],
    ],
    reading: [['', 'element']],
  },
  {
    key: 'climate',
    icon: 'partly-sunny-outline',
    title: '气候类型',
    rows: [
      ['类型', 'type'],
      ['当前', 'season'],
    ],
    reading: [
      ['特点：', 'feature'],
      ['对健康影响：', 'effect'],
    ],
  },
  {
    key: 'terrain',
    icon: 'triangle-outline',
    title: '地势高下',
    rows: [
      ['地形', 'type'],
      ['海拔', 'altitude'],
    ],
    reading: [['对健康影响：', 'effect']],
  },
  {
    key: 'water',
    icon: 'water-outline',
    title: '水文水土',
    rows: [
      ['水质', 'quality'],
      ['硬度', 'hardness'],
      ['特点', 'feature'],
    ],
    reading: [['对健康影响：', 'effect']],
  },
  {
    key: 'dwelling',
    icon: 'home-outline',
    title: '居处场所',
    rows: [
      ['住宅类型', 'type'],
      ['朝向', 'orientation'],
      ['楼层采光', 'floor'],
      ['周边环境', 'env'],
    ],
  },
  {
    key: 'diet',
    icon: 'restaurant-outline',
    title: '物产饮食',
    rows: [
      ['主食习惯', 'staples'],
      ['口味特点', 'taste'],
      ['本地物产', 'specialty'],
    ],
  },
]);

const REQUIRED = [...CARDS.map(({ key }) => key), 'correlation', 'moduleScores'] as const;

/** Place, water and soil, and how somebody lives on them. */
export function GeographyTab({ refreshKey = 0 }: { refreshKey?: number }) {
  const { t } = useSettings();
  const section = useOwnerSection<GeographySection>(TAB_SECTIONS.geography, { refreshKey });
  const talents = useOwnerSection<ThreeTalentScores>(THREE_TALENT);
  const door = useOwnDoor();

  if (section.error) return <SectionError onRetry={section.reload} />;
  if (talents.error) return <SectionError onRetry={talents.reload} />;
  const { data } = section;
  const earth = talents.data?.di;
  if (!data || !hasAll(data, REQUIRED) || !earth) return <Loading />;

  const textOf = (key: Part, [label, field]: Field) => `${t(label)}${t(data[key][field] ?? '')}`;
  return (
    <>
      <ThreeTalentScoreCard type="地" {...earth} />
      {CARDS.map(({ key, icon, title, rows, reading }) => {
        const score = data.moduleScores[key];
        return (
          <DoorCard
            key={key}
            icon={icon}
            title={t(title)}
            extra={score && <ScoreBadge {...score} />}
            onOpen={door('/life-archive-module', { key })}
          >
            {rows.map(([label, field]) => (
              <InfoRow key={field} label={t(label)} value={t(data[key][field] ?? '')} />
            ))}
            {reading && <ReadingBox lines={reading.map((line) => textOf(key, line))} />}
          </DoorCard>
        );
      })}
      <DoorCard icon="link-outline" title={t('水土-体质关联分析')}>
        <DotLines lines={data.correlation} />
      </DoorCard>
    </>
  );
}
