import type { ReportOutlineEntry } from '../../model/outline';
import { CONTENTS_NOTE } from '../../wording/closing';
import { markup, type Markup } from '../markup';

/** The page numbers are filled in once the sheets are laid out. */
export const tocHtml = (outline: readonly ReportOutlineEntry[]): Markup => markup`
  <nav class="toc">
    <div class="toc-h">目　录</div>
    ${outline
      .filter(({ level }) => level < 3)
      .map(
        ({ no, title, level }) => markup`
          <div class="toc-r${level === 1 && ' toc-r1'}">
            <span class="toc-n">${no}</span><span class="toc-t">${title}</span><span class="toc-p"></span>
          </div>`,
      )}
    <div class="toc-f">${CONTENTS_NOTE}</div>
  </nav>`;
