import type { ReportOutlineEntry } from '../../model/outline';
import { markup, type Insert, type Markup } from '../markup';

/** A heading and what stands below it, where the report's outline has that heading; otherwise nothing. */
export type HtmlPart = (title: string, content?: () => Insert) => Insert;

const HEADINGS: Record<ReportOutlineEntry['level'], (entry: ReportOutlineEntry) => Markup> = {
  1: ({ no, title }) =>
    markup`<h2 class="chapter${no === '贰' && ' chapter-first'}"><span class="chapter-tag">${no}　${title}</span></h2>`,
  2: ({ no, title }) => markup`<h3 class="section">${no}、${title}</h3>`,
  3: ({ no, title }) => markup`<h4 class="sub sub3">${no}、${title}</h4>`,
};

export const htmlPartsOf =
  (outline: readonly ReportOutlineEntry[]): HtmlPart =>
  (title, content) => {
    const entry = outline.find((one) => one.title === title);
    return entry && [HEADINGS[entry.level](entry), content?.()];
  };
