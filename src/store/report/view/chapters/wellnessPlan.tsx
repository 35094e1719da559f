import { Fragment } from 'react';

import { P } from '../../content/palette';
import type { ReportDoc } from '../../model/reportDoc';
import { isChild } from '../../model/ageOfLife';
import { CHILD_DIRECTIONS, GENERAL_PLAN, PRESSING_FIRST, shownPlan } from '../../wording/practices';
import { PracticeBlock } from '../blocks/PracticeBlock';
import { SubH } from '../paper/headings';
import { Body, Ink, Small } from '../paper/type';
import { ChildNotice } from './ChildNotice';
import type { Part } from './parts';

export const wellnessChapter = (doc: ReportDoc, part: Part) =>
  part(
    '养生方案',
    <>
      {isChild(doc.meta) ? (
        <ChildNotice why={CHILD_DIRECTIONS} />
      ) : (
        <Introduction baziKnown={doc.baziKnown} />
      )}
      {doc.pressing.length > 0 && <Body>{PRESSING_FIRST}</Body>}
      {shownPlan(doc).map(({ key, title, subtitle, catalogLine, items }, i) => (
        <Fragment key={key}>
          <SubH text={`${i + 1}. ${title}`} />
          <Small>{subtitle}</Small>
          {!!catalogLine && !isChild(doc.meta) && (
            <Ink size="mark" color={P.tick}>
              本类三级类目：{catalogLine}
            </Ink>
          )}
          {items.map((item, n) =>
            isChild(doc.meta) ? (
              <Body key={item.name}>· {item.name}</Body>
            ) : (
              <PracticeBlock key={item.name} item={item} layer={title} number={n + 1} />
            ),
          )}
        </Fragment>
      ))}
    </>,
  );

const Introduction = ({ baziKnown }: Pick<ReportDoc, 'baziKnown'>) => (
  <>
    {!baziKnown && <Body>{GENERAL_PLAN}</Body>}
    <Body>
      六大层面指饮食搭配、生活起居、情志修养、武术导引、外治调理、呼吸吐纳。每一项都给出可照做的步骤与配比；有示范视频的配「扫码看视频」，用澄岚
      APP 或微信扫开即可。
    </Body>
  </>
);
