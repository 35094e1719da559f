/** What somebody should do or avoid, and what to do about a value that cannot wait. */
const ADVICE = [
  '.sum-advice, .sum-untold, .sum-first, .sum-six, .pressing',
  '.body, .li, .note, .small, .ch-note, .prob, .emo-care, .emo-tip, .q7-d, .geo-cv',
  '.w6, .w6-tbl, .lc-first, .plan-b, .chk, .dt, .tbl',
].join(', ');

/** The least sizes of type on paper: 10 points for advice, and 12 for whoever reads with older eyes. */
export const READABLE_TYPE = `
:root { --type: .8px; --least: 2.6px; --small: 10.7px; --floor: var(--small); --advice: 13.4px }
.older { --small: 12.6px; --advice: 16.1px }
${ADVICE} { --floor: var(--advice) }
/* What stands in the table above it too, and where a practice belongs. */
.w6-chips, .w6-tt span { --floor: var(--small) }
/* A number in its circle, and letters inside a drawing. */
.w6-step i, .zm-no, .mix-i i, .mix-bar span, .ch-donut-lg i, .ch-week-r s { --floor: 0px }
`;
