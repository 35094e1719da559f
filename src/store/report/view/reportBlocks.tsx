import { Children, Fragment, isValidElement, type ReactNode } from 'react';

import { isSmallChild } from '../model/ageOfLife';
import { outlineOf } from '../model/outline';
import type { ReportDoc } from '../model/reportDoc';
import { appendix } from './chapters/appendix';
import { constitutionChapter } from './chapters/constitution';
import { executionChapter } from './chapters/executionPlan';
import { lifeStateChapter } from './chapters/lifeState';
import { opening, overviewChapter } from './chapters/opening';
import { partsOf } from './chapters/parts';
import { smallChildPage } from './chapters/smallChild';
import { stateChapter } from './chapters/state';
import { tendencyChapter } from './chapters/tendencies';
import { wellnessChapter } from './chapters/wellnessPlan';

/** The report from top to bottom, in pieces that can be drawn one by one. */
export function reportBlocks(doc: ReportDoc, shareUrl?: string): ReactNode[] {
  if (isSmallChild(doc.meta)) return piecesOf(smallChildPage(doc));
  const outline = outlineOf(doc);
  const part = partsOf(outline);
  return piecesOf(
    <>
      {opening(doc, outline, shareUrl)}
      {overviewChapter(doc, part)}
      {lifeStateChapter(doc, part)}
      {stateChapter(doc, part)}
      {constitutionChapter(doc, part)}
      {tendencyChapter(doc, part)}
      {wellnessChapter(doc, part)}
      {executionChapter(doc, part, shareUrl)}
      {appendix(doc, part, shareUrl)}
    </>,
  );
}

/** What a tree holds once its fragments, which only group, are opened. */
const piecesOf = (tree: ReactNode): ReactNode[] =>
  Children.toArray(tree).flatMap((piece) =>
    isValidElement<{ children?: ReactNode }>(piece) && piece.type === Fragment
      ? piecesOf(piece.props.children)
      : [piece],
  );
