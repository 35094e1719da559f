import { BRAND_NAME, BRAND_SLOGAN } from './brand';

/** Where a picture cannot be had, its place closes. Like the script below it may run wherever a report is shown. */
export const HIDE_MISSING = "this.style.display='none'";

/**
 * Runs in whatever shows the report: moves the document's blocks onto A4 sheets, writes heads, feet and page
 * numbers, and takes the element "doc" away as its last step. Loaded again, the result stays as it is.
 * It is a text because an app with compiled code cannot give out a function's source.
 */
export const PAGER_SCRIPT = String.raw`
(() => {
  const PAGE_H = 942;
  // Rounding adds up to a pixel.
  const ROOM = PAGE_H + 1;
  // A sheet with less than this looks left behind.
  const LEAST = 0.36 * PAGE_H;
  const SMALLEST = 0.93;
  const SHEET_OPENERS = ['page', 'chapter', 'appendix-brk'];
  // A chapter goes on below a shorter one.
  const ROOM_FOR_CHAPTER = 0.55 * PAGE_H;
  // Below the last part of a card.
  const CARD_EDGE = 9;
  const WHAT_TO_DO = ['w6-detail', 'w6-steps'];
  const LEADERS = ['chapter', 'section', 'sub', 'subrow', 'bracket', 'ev-g', 'w6-catalog', 'lead'];
  const FOLLOWERS = ['note', 'small', 'wy-note', 'plan-cta'];

  const has = (block, classes) => classes.some((name) => block.classList.contains(name));
  const make = (name, className, ...content) => {
    const element = document.createElement(name);
    element.className = className;
    element.append(...content);
    return element;
  };

  // A heading and its subtitle stay with what comes below them, a note stays with what it explains.
  const groupsOf = (blocks) => {
    const groups = [];
    let leads = false;
    for (const block of blocks) {
      const follows = has(block, FOLLOWERS);
      if (leads || (follows && groups.length > 0)) groups.at(-1).push(block);
      else groups.push([block]);
      leads = has(block, LEADERS) || (leads && follows);
    }
    return groups;
  };

  const topOf = (block) => block.getBoundingClientRect().top;
  const bottomOf = (block) => block.getBoundingClientRect().bottom;

  // The first row, or else the first character, that ends below the line.
  const startOfRest = (block, line) => {
    const range = document.createRange();
    if (block.tBodies) {
      const row = [...block.tBodies[0].rows].find((one) => bottomOf(one) > line);
      if (!row?.previousElementSibling) return null;
      range.setStartBefore(row);
      return range;
    }
    const texts = document.createTreeWalker(block, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode;
      range.selectNodeContents(text);
      if (bottomOf(range) <= line) continue;
      let [start, end] = [0, text.length];
      while (start < end) {
        const middle = (start + end) >> 1;
        range.setEnd(text, middle + 1);
        if (bottomOf(range) > line) end = middle;
        else start = middle + 1;
      }
      range.setStart(text, start);
      return range;
    }
    return null;
  };

  // Tables and paragraphs longer than a sheet go on in a second one; anything else is drawn smaller.
  const fitToSheet = (group) => {
    let line = topOf(group[0]) + ROOM;
    // How scores came about stands in the next chapter as well.
    if (bottomOf(group.at(-1)) > line) for (const one of group) one.querySelector('.if-room')?.remove();
    let block = group.find((one) => !has(one, FOLLOWERS) && bottomOf(one) > line);
    while (block && bottomOf(block) > line) {
      const range = block.matches('table, p') && startOfRest(block, line);
      if (!range) {
        const { width, top, height } = block.getBoundingClientRect();
        Object.assign(block.style, { width: width + 'px', marginInline: 'auto', zoom: (0.995 * (line - top)) / height });
        return;
      }
      range.setEndAfter(block);
      const rest = range.extractContents().firstChild;
      rest.classList.add('rest');
      if (block.tHead) rest.prepend(block.tHead.cloneNode(true));
      if (block.tBodies) rest.prepend(...[...block.querySelectorAll('colgroup')].map((one) => one.cloneNode(true)));
      block.after(rest);
      block = rest;
      line = topOf(rest) + ROOM;
    }
  };

  // A practice that does not fit below the others goes on on the next sheet, between two of its parts: neither its head
  // nor its warning stands alone.
  const startOfNextSheet = (card, line) => {
    const parts = [...card.children];
    const beginsRow = (i) => topOf(parts[i]) >= bottomOf(parts[i - 1]);
    let start = Math.min(parts.findIndex((part) => bottomOf(part) + CARD_EDGE > line), parts.length - 2);
    while (start > 0 && !beginsRow(start)) start -= 1;
    return parts.slice(0, Math.max(start, 0)).some((part) => has(part, WHAT_TO_DO)) ? parts.slice(start) : null;
  };

  const goOn = (card, parts) => {
    const rest = card.cloneNode();
    const name = make('b', 'w6-again', card.querySelector('.w6-tt b').textContent + '（续）');
    rest.append(name, ...parts);
    rest.classList.add('rest');
    card.classList.add('goes-on');
    card.after(rest);
    return rest;
  };

  // Where both parts have come onto one sheet after all.
  const joinCards = (sheet) =>
    sheet.filter((block) => {
      const card = block.previousElementSibling;
      if (!has(block, ['w6']) || !has(block, ['rest']) || !sheet.includes(card)) return true;
      block.firstElementChild.remove();
      card.append(...block.children);
      card.classList.remove('goes-on');
      block.remove();
      return false;
    });

  // All blocks stand in one column while they are measured: the browser lays them out once, and again for a parted card.
  const shareOut = (column) => {
    for (const group of groupsOf([...column.children])) if (!has(group[0], ['cover-page'])) fitToSheet(group);
    const blocks = [...column.children];
    const measured = () => new Map([...column.children].map((block) => [block, block.getBoundingClientRect()]));
    let boxes = measured();
    const heightOf = (part) => {
      const shown = part.map((block) => boxes.get(block)).filter(({ height }) => height > 0);
      return shown.length === 0 ? 0 : shown.at(-1).bottom - shown[0].top;
    };
    const fits = (part) => heightOf(part) <= ROOM;
    const opens = (group) => group.some((block) => has(block, SHEET_OPENERS));
    const mayFollow = (group, sheet) =>
      has(group[0], ['chapter']) && !has(sheet[0][0], ['page']) && heightOf(sheet.flat()) < ROOM_FOR_CHAPTER;
    const sheets = [[]];
    const place = (group) => {
      const sheet = sheets.at(-1);
      if (sheet.length === 0) return sheet.push(group);
      if (opens(group) && !mayFollow(group, sheet)) return sheets.push([group]);
      if (fits([...sheet.flat(), ...group])) return sheet.push(group);
      const [card] = group;
      const parts = has(card, ['w6']) && startOfNextSheet(card, boxes.get(sheet[0][0]).top + ROOM);
      if (!parts) return sheets.push([group]);
      sheet.push([card]);
      sheets.push([[goOn(card, parts), ...group.slice(1)]]);
      boxes = measured();
    };
    for (const group of groupsOf(blocks)) {
      const notes = [];
      while (group.length > 1 && !fits(group)) notes.unshift([group.pop()]);
      [group, ...notes].forEach(place);
    }
    // What little is left of a chapter goes onto the sheet before it, drawn a little smaller, or gets company from there.
    sheets.forEach((sheet, i) => {
      if (opens(sheet[0]) || !(i + 1 === sheets.length || opens(sheets[i + 1][0]))) return;
      const previous = sheets[i - 1];
      const whole = [...previous, ...sheet].flat();
      const zoom = ROOM / heightOf(whole);
      if (zoom > SMALLEST) {
        for (const block of whole) block.style.zoom = zoom;
        previous.push(...sheet.splice(0));
        return;
      }
      const canGive = () => heightOf(previous.slice(0, -1).flat()) > LEAST && fits([previous.at(-1), ...sheet].flat());
      while (heightOf(sheet.flat()) < LEAST && canGive()) sheet.unshift(previous.pop());
    });
    return sheets.filter((sheet) => sheet.length > 0).map((sheet) => joinCards(sheet.flat()));
  };

  // Page numbers for paper, links for a screen.
  const fillContents = (sheets) => {
    const chapters = new Map();
    const headings = [];
    sheets.forEach((sheet, i) => {
      for (const mark of sheet.querySelectorAll('.chapter-tag, [data-ch]'))
        chapters.set(mark.dataset.ch ?? mark.textContent.trim()[0], { page: i + 1, place: sheet });
      for (const heading of sheet.querySelectorAll('.section, .sub')) headings.push({ page: i + 1, place: heading });
    });
    let chapter = { page: 0 };
    document.querySelectorAll('.toc-r').forEach((row, i) => {
      const [no, title, number] = ['.toc-n', '.toc-t', '.toc-p'].map((name) => row.querySelector(name));
      const isChapter = row.classList.contains('toc-r1');
      if (isChapter) chapter = chapters.get(no.textContent.trim()) ?? chapter;
      const isNamed = ({ page, place }) => page >= chapter.page && place.textContent.includes(title.textContent.trim());
      const { page, place } = (!isChapter && headings.find(isNamed)) || chapter;
      number.textContent = page || '';
      if (!place) return;
      place.id ||= 'part-' + i;
      const link = make('a', '', ...title.childNodes);
      link.href = '#' + place.id;
      title.append(link);
    });
  };

  const writeEdges = (sheets) => {
    let chapter = '报告导读';
    sheets.forEach((sheet, i) => {
      const titles = [...sheet.querySelectorAll('.chapter-tag, .appendix-mark, .toc-h, .page-h')].map(
        (title) => title.textContent.replace(/\s+/g, ' ').trim() || '附 温馨提示与评估依据',
      );
      const head = titles[0] ?? chapter;
      // Of two chapters on a sheet the second goes on overleaf.
      chapter = titles.at(-1) ?? chapter;
      if (sheet.querySelector('.cover-page')) return sheet.classList.add('sheet-cover');
      sheet.append(
        make('div', 'sheet-head', make('span', '', '${BRAND_NAME} · 康养报告'), make('i', '', head.slice(0, 22))),
        make('div', 'sheet-no', make('span', '', 'C L · ${BRAND_SLOGAN}'), make('b', '', i + 1), make('em', '', '/ ' + sheets.length)),
      );
    });
  };

  const paginate = () => {
    const doc = document.getElementById('doc');
    const paper = doc?.querySelector('.paper');
    if (!paper) return;
    // Sheets are laid out as wide as paper is, whatever shows them.
    const narrow = document.getElementById('narrow');
    if (narrow) narrow.disabled = true;
    const column = make('div', 'sheet-body', ...paper.children);
    const sheets = make('div', 'sheets', make('div', 'sheet', column));
    doc.hidden = true;
    document.body.append(sheets);
    layOut({ doc, column, sheets, narrow });
  };

  const layOut = ({ doc, column, sheets, narrow }) => {
    // Nothing has a height in a page that is not shown yet: all of it would come onto one sheet.
    if (column.offsetHeight === 0) return setTimeout(layOut, 100, { doc, column, sheets, narrow });
    const pages = shareOut(column).map((blocks) => make('div', 'sheet', make('div', 'sheet-body', ...blocks)));
    writeEdges(pages);
    sheets.replaceChildren(...pages);
    fillContents(pages);
    if (narrow) narrow.disabled = false;
    doc.remove();
  };

  if (document.readyState === 'complete') setTimeout(paginate, 80);
  else addEventListener('load', () => setTimeout(paginate, 80));
})();`;
