import type { ReportSource } from '../model/reportDoc';
import { SOURCE_COLORS } from '../wording/sourceColors';
import { markup, type Insert, type Markup } from './markup';

export function srcTag(source: ReportSource): Markup {
  const { text, ground, edge } = SOURCE_COLORS[source];
  return markup`<span class="tag" style="color:${text};background:${ground};border-color:${edge}">${source}</span>`;
}

export const body = (content: Insert) => markup`<p class="body">${content}</p>`;
/** Stays with what it introduces. */
export const lead = (content: Insert) => markup`<p class="body lead">${content}</p>`;
export const small = (content: Insert) => markup`<p class="small">${content}</p>`;
export const note = (content: Insert) => markup`<p class="note">${content}</p>`;

export const section = (title: string) => markup`<h3 class="section">${title}</h3>`;
export const sub = (title: string) => markup`<h4 class="sub">${title}</h4>`;

/** A sub-heading with the label that says how the values below it came about. */
export const subRow = (title: string, source: ReportSource) =>
  markup`<div class="subrow"><span class="subrow-t">${title}</span>${srcTag(source)}</div>`;
