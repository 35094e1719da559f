/*
 * Shows the current solar term with the days left to the next one, then the double hour with its
 * clock range and meridian, and last a text on the season's sky. One reading of the clock feeds
 * both lookups, so the term and the hour on the card belong to the same moment.
 */
import { shichen } from '@/almanac/doubleHours';
import { currentTerm, seasonalSkyText } from '@/almanac/solarTerms';
import { Card } from '@/store/kit/Card';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { SectionTitle } from '@/store/kit/SectionTitle';
import { useNow } from '@/store/kit/useNow';

export function SeasonNow() {
  const now = useNow();
  const term = currentTerm(now);
  const { branch, range, meridian, hint } = shichen(now);
  return (
    <>
      <SectionTitle text="时令与气象" />
      <Card>
        <ConsoleText weight="600">{`${term.name} · ${term.nextName}还有 ${term.daysToNext} 天`}</ConsoleText>
        <ConsoleText size="body" tone="sub">
          {`${branch}时（${range}）${meridian}当令 · ${hint}`}
        </ConsoleText>
        <ConsoleText size="body" tone="sub">
          {seasonalSkyText(term.name)}
        </ConsoleText>
      </Card>
    </>
  );
}
