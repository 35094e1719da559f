import type { ReportDoc } from '../../model/reportDoc';
import { TO_CHILDRENS_DOCTOR, WHEN_AT_ONCE, WHY_CHILDRENS_DOCTOR } from '../../wording/smallChild';
import { SectionH } from '../paper/headings';
import { Body, Bold } from '../paper/type';

/** The whole report of a small child. */
export const smallChildPage = ({ meta, pressing }: ReportDoc) => (
  <>
    <SectionH text={TO_CHILDRENS_DOCTOR} />
    <Body>{meta.name}</Body>
    <Body>{WHY_CHILDRENS_DOCTOR}</Body>
    {pressing.map(({ name, value, is, todo }) => (
      <Body key={name}>{`${name} ${value}（${is}）：${todo}。`}</Body>
    ))}
    <Body>
      <Bold>{WHEN_AT_ONCE}</Bold>
    </Body>
  </>
);
