import { Fragment } from 'react';

import type { ReportDoc } from '../../model/reportDoc';
import {
  namedStates,
  nineNote,
  nineTable,
  nineVerdict,
  TWENTY_FIVE_INTRO,
  twentyFiveNote,
  twentyFiveOutcome,
  twentyFiveTables,
} from '../../wording/constitution';
import { SubH } from '../paper/headings';
import { DataTable } from '../paper/tables';
import { Body, Small } from '../paper/type';
import type { Part } from './parts';

export function constitutionChapter(doc: ReportDoc, part: Part) {
  const {
    analysis,
    constitutionInsight: { pair, nine },
  } = doc;
  return (
    <>
      {part('气质与体质')}
      {part(
        '综合健康状态分析',
        <>
          {!!analysis.intro && <Body>{analysis.intro}</Body>}
          {namedStates(analysis).map(({ title, text }) => (
            <Fragment key={title}>
              <SubH text={title} />
              <Body>{text}</Body>
            </Fragment>
          ))}
        </>,
      )}
      {part(
        '阴阳二十五人（五行气质）',
        <>
          <Body>{TWENTY_FIVE_INTRO}</Body>
          {twentyFiveTables(doc).map((table, i) => (
            <DataTable key={i} {...table} />
          ))}
          <Body>{twentyFiveOutcome(pair)}</Body>
          <Small>{twentyFiveNote(doc.meta)}</Small>
        </>,
      )}
      {part(
        '九种体质辅助判定',
        <>
          {nine.evidenceCount > 0 && (
            <>
              <Body>{nineVerdict(nine)}</Body>
              <DataTable {...nineTable(nine)} />
            </>
          )}
          <Body>{nineNote(nine)}</Body>
        </>,
      )}
    </>
  );
}
