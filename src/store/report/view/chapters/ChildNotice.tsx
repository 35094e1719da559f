import { CHILD_PLAN } from '../../wording/practices';
import { Body, Bold } from '../paper/type';

/** Stands wherever parents may begin to read. */
export const ChildNotice = ({ why }: { why?: string }) => (
  <>
    <Body>
      <Bold>{CHILD_PLAN}</Bold>
    </Body>
    {why && <Body>{why}</Body>}
  </>
);
