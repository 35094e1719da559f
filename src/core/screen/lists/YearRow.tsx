import { ChoiceChip } from '../../form/Choices';

import { SideRow } from './SideRow';

type YearRowProps = {
  /** Of the first entry that there is, and of today. */
  first: number;
  last: number;
  year: number;
  onChoose: (year: number) => void;
  /** Of the column that it stands in. */
  padding?: number;
};

/** Where a list of many years begins. Whoever has written for one year only needs none. */
export function YearRow({ first, last, year, onChoose, padding }: YearRowProps) {
  const years = Array.from({ length: Math.max(0, last - first + 1) }, (_, back) => last - back);
  if (years.length < 2) return null;
  return (
    <SideRow role="tablist" padding={padding} contentContainerStyle={{ gap: 8 }}>
      {years.map((one) => (
        <ChoiceChip
          key={one}
          role="tab"
          name={String(one)}
          isChosen={one === year}
          onPress={() => onChoose(one)}
        />
      ))}
    </SideRow>
  );
}
