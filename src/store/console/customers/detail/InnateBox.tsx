/*
 * Sums up the birth chart's reading in a card: the type if one was found, a line on the day
 * master, and up to four numbered points. Without a known chart only a note appears.
 */
import { Card } from '@/store/kit/Card';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { SectionTitle } from '@/store/kit/SectionTitle';
import type { ConstitutionInsight } from '@/store/report/model/reportDoc';

import { SideNote } from './SideNote';

/** What the birth chart says about the customer's nature, and how that shows now. */
export function InnateBox({ insight: { pair, impact } }: { insight: ConstitutionInsight }) {
  // Returns before any chart value is read, so no heading stands over an empty card.
  if (!impact.baziKnown) {
    return (
      <ConsoleText size="detail" tone="dim">
        {impact.note || '出生时刻未提供，本次不排八字，先天影响不作推演。'}
      </ConsoleText>
    );
  }
  const { innate } = pair;
  const { dayMaster, dayElement, strength, xiYong, ji } = impact;
  // What to avoid is named only beside what is favoured. With 木 and 火 favoured and nothing to
  // avoid, this reads 喜木、火 / 忌未取定; with nothing favoured, the whole phrase says so and `ji` is not
  // looked at.
  const favour = xiYong.length
    ? `喜${xiYong.join('、')} / 忌${ji.join('、') || '未取定'}`
    : '喜忌未取定（仅本地四柱）';
  // An empty strength is filtered out below, so no stray separator is left between its neighbours.
  const master = [`日主${dayMaster}（${dayElement}）`, strength && `日主${strength}`, favour];
  return (
    <>
      <SectionTitle
        text="先天禀赋与当前影响"
        right={<SideNote>{impact.source === 'archive' ? 'APP 档案 · 已排盘' : '本地排盘'}</SideNote>}
      />
      <Card>
        {innate && (
          <ConsoleText weight="700" tone="gold">
            {`先天二十五人 · ${innate.fullName}（${innate.element}形上格）`}
          </ConsoleText>
        )}
        <ConsoleText size="body">{master.filter(Boolean).join(' · ')}</ConsoleText>
        {impact.bullets.slice(0, 4).map((text, index) => (
          <ConsoleText key={text} size="body" tone="sub">
            {`（${index + 1}）${text}`}
          </ConsoleText>
        ))}
        <ConsoleText size="note" tone="dim">
          {impact.note}
        </ConsoleText>
      </Card>
    </>
  );
}
