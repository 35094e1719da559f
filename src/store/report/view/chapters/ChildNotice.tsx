import { CHILD_DIRECTIONS, CHILD_PLAN } from '../../wording/practices';
import { Body, Bold } from '../paper/type';

/** Stands wherever parents may begin to read. */
export const ChildNotice = () => (
  <>
    <Body>
      <Bold>{CHILD_PLAN}</Bold>
    </Body>
    <Body>{CHILD_DIRECTIONS}</Body>
  </>
);
