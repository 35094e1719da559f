import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { GlassCard } from '../../look/GlassCard';
import { DATA_SOURCE_COLORS } from '../../look/inquiryPalette';
import type { InquiryReport } from '../inquiryReport';

import { IconHead } from './IconHead';

const TALENTS = zh([
  { key: 'tian', icon: 'moon-outline', title: '天 · 先天禀赋', tag: '先天推算', source: 'innate' },
  { key: 'di', icon: 'earth-outline', title: '地 · 时空环境', tag: '实时定位', source: 'location' },
  { key: 'ren', icon: 'body-outline', title: '人 · 实时状态', tag: 'AI望诊/问诊', source: 'vision' },
] as const);

/** Heaven, earth and man, and how they meet. */
export function TalentTab({ report }: { report: InquiryReport }) {
  const { threeTalent } = report;
  return (
    <>
      {TALENTS.map(({ key, icon, title, tag, source }) => (
        <GlassCard key={key}>
          <IconHead icon={icon} title={title} tag={tag} color={DATA_SOURCE_COLORS[source]} />
          <Text size="body">{threeTalent[key]}</Text>
        </GlassCard>
      ))}
      <GlassCard>
        <IconHead icon="git-network-outline" title="三才关联分析" />
        <Text size="body">{threeTalent.link}</Text>
      </GlassCard>
    </>
  );
}
