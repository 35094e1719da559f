import { calcBazi } from '@/almanac/baziChart';
import { Card } from '@/store/kit/Card';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { SectionTitle } from '@/store/kit/SectionTitle';

import { ElementBars } from '../detail/ElementBars';
import { SideNote } from '../detail/SideNote';
import { isDayAlone, readBirth, type BirthEntry } from './birthEntry';

/** The chart of the birth as it is being entered. */
export function ChartPreview({ entry }: { entry: BirthEntry }) {
  const birth = readBirth(entry);
  if (!birth) return null;
  const { pillars, dayMaster, dayMasterElement, constitution, elements, advice } = calcBazi(birth.date);
  const { year, month, day, hour } = pillars;
  const dates = [`${year.label}年`, `${month.label}月`, `${day.label}日`];
  if (!isDayAlone(entry)) dates.push(`${hour.label}时`);
  return (
    <>
      <SectionTitle text="排盘预览" right={<SideNote>实时计算 · 已按公历</SideNote>} />
      <Card tone="purple">
        <ConsoleText size="heading" weight="700">
          {dates.join(' · ')}
        </ConsoleText>
        <ConsoleText size="body" tone="gold">
          {`日主${dayMaster}（${dayMasterElement}）· ${constitution}`}
        </ConsoleText>
        <ElementBars compact elements={elements} />
        <ConsoleText size="detail" tone="sub">
          {advice}
        </ConsoleText>
      </Card>
    </>
  );
}
