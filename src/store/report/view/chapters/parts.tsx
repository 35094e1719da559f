import type { ReactNode } from 'react';

import type { ReportOutlineEntry } from '../../model/outline';
import { ChapterH, SectionH, SubH } from '../paper/headings';

/** A heading and what stands below it, where the report's outline has that heading; otherwise nothing. */
export type Part = (title: string, content?: ReactNode) => ReactNode;

const HEADINGS: Record<ReportOutlineEntry['level'], (entry: ReportOutlineEntry) => ReactNode> = {
  1: ({ no, title }) => <ChapterH text={`${no}　${title}`} />,
  2: ({ no, title }) => <SectionH text={`${no}、${title}`} />,
  3: ({ no, title }) => <SubH text={`${no}、${title}`} />,
};

export function partsOf(outline: readonly ReportOutlineEntry[]): Part {
  const part: Part = (title, content) => {
    const entry = outline.find((one) => one.title === title);
    return (
      entry && (
        <>
          {HEADINGS[entry.level](entry)}
          {content}
        </>
      )
    );
  };
  return part;
}
