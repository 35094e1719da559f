/**
 * The sign of the app: a moon over mountains in mist, which is also a robed figure before its halo.
 * It stands in a circle of radius 196 in the middle of a field of 512.
 */

/** How much of each piece is there, from 0 to 1. */
interface Shown {
  ring: number;
  moon: number;
  mountains: number;
  collar: number;
}

const ALL: Shown = { ring: 1, moon: 1, mountains: 1, collar: 1 };
const RADIUS = 196;

const down = (id: string, from: number, to: number, stops: string) =>
  `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="${from}" x2="0" y2="${to}">${stops}</linearGradient>`;

const stop = (offset: number, color: string, opacity = 1) =>
  `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`;

const DEFS = `<defs>
${down('far', 262, 410, stop(0, '#C3B5FF', 0.6) + stop(1, '#B9A9FF', 0))}
${down('robe', 208, 420, stop(0, '#D3C7FF') + stop(0.45, '#9A86F0') + stop(1, '#7C66E6', 0))}
${down('lapel', 210, 424, stop(0, '#FFFFFF') + stop(0.45, '#E6DEFF') + stop(0.8, '#B9AAF8', 0.55) + stop(1, '#9C8AF0', 0))}
${down('thread', 200, 412, stop(0, '#F6DFA4') + stop(0.6, '#EBCB7C') + stop(1, '#E8C877', 0))}
<linearGradient id="ring" gradientUnits="userSpaceOnUse" x1="100" y1="60" x2="400" y2="450">${stop(0, '#FFF0CC') + stop(0.5, '#EBCB7C') + stop(1, '#C99F4E')}</linearGradient>
<radialGradient id="moon" cx=".42" cy=".36" r=".75">${stop(0, '#FFFBF0') + stop(0.6, '#FCE9BE') + stop(1, '#EBCB7C')}</radialGradient>
<clipPath id="inside"><circle cx="256" cy="256" r="${RADIUS - 2}"/></clipPath>
</defs>`;

const FAR_MOUNTAINS =
  'M40 340C104 320 122 272 158 270C196 268 214 330 256 330C300 330 334 290 368 290C398 290 420 330 472 340V460H40Z';
const ROBE =
  'M256 208C226 210 204 236 189 274C168 326 128 372 60 404V460H452V404C384 372 344 326 323 274C308 236 286 210 256 208Z';
// The wearer's left side lies on top, as a robe is closed by the living.
const LAPEL = 'M281 214C299 222 313 245 323 274C344 326 384 372 452 404V460H120C214 396 266 314 281 214Z';
const COLLAR = 'M281 214C266 314 214 396 120 460M232 215C236 243 246 268 260 290';

export function mark(shown: Partial<Shown> = {}, ringWidth = 6): string {
  const { ring, moon, mountains, collar } = { ...ALL, ...shown };
  const rise = (1 - mountains) * 26;
  return `${DEFS}
<g clip-path="url(#inside)">
<path d="${FAR_MOUNTAINS}" fill="url(#far)" opacity="${mountains}" transform="translate(0 ${rise * 1.6})"/>
<g opacity="${mountains}" transform="translate(0 ${rise})"><path d="${ROBE}" fill="url(#robe)"/><path d="${LAPEL}" fill="url(#lapel)"/></g>
<path d="${COLLAR}" fill="none" stroke="url(#thread)" stroke-width="6.5" stroke-linecap="round" opacity="${collar}"/>
</g>
${ringFromBelow(ring, ringWidth)}
<circle cx="256" cy="${152 + (1 - moon) * 60}" r="41" fill="url(#moon)" opacity="${moon}"/>`;
}

/** Both halves of the ring grow from its foot and meet above. */
function ringFromBelow(part: number, width: number): string {
  const style = `fill="none" stroke="url(#ring)" stroke-width="${width}" stroke-linecap="round"`;
  if (part >= 1) return `<circle cx="256" cy="256" r="${RADIUS}" ${style}/>`;
  if (part <= 0) return '';
  const x = RADIUS * Math.sin(part * Math.PI);
  const y = 256 + RADIUS * Math.cos(part * Math.PI);
  const half = (side: 1 | -1) =>
    `M256 ${256 + RADIUS}A${RADIUS} ${RADIUS} 0 0 ${side > 0 ? 0 : 1} ${256 + side * x} ${y}`;
  return `<path d="${half(1)}${half(-1)}" ${style}/>`;
}

/** The name's characters in Noto Serif SC Bold (SIL Open Font License), each in a field of 1000. */
export const NAME_GLYPHS = [
  'M91 45 83 51C119 88 161 146 176 199C281 263 361 65 91 45ZM34 264 26 270C58 305 91 360 97 411C194 483 288 295 34 264ZM81 668C70 668 36 668 36 668V687C57 689 73 693 87 703C110 719 114 812 96 916C103 953 126 968 149 968C195 968 228 936 230 886C234 797 193 760 192 707C191 682 197 648 204 616C216 567 275 362 308 251L292 248C131 612 131 612 110 648C99 668 95 668 81 668ZM374 488V728H389C401 728 414 726 426 723C443 767 455 825 446 878C530 972 666 804 445 718C467 710 483 700 483 695V676H724V720H744C778 720 835 701 836 695V535C856 531 870 522 877 514L766 432L715 488H488L374 443ZM724 647H483V515H724ZM298 94 307 123H483C473 163 460 203 443 241C431 214 394 186 316 175L306 181C331 208 355 255 358 294C376 308 394 311 409 307C368 379 313 443 246 492L254 505C334 470 400 425 453 372L459 393H740C754 393 764 388 767 377C731 343 671 293 671 293L618 365H459C525 298 571 219 599 136C621 134 631 131 638 122L538 37L479 94ZM676 714C665 770 647 852 631 911H254L262 940H943C957 940 969 935 971 924C928 885 857 829 857 829L794 911H659C707 867 759 812 793 775C815 776 827 767 831 755ZM868 143C842 180 808 224 782 254C758 230 735 203 715 174C754 162 801 144 844 124C868 131 878 127 886 117L782 40C758 79 726 123 701 153C683 123 667 90 654 56L641 61C683 264 760 404 895 488C908 436 940 402 980 393L982 382C918 359 856 322 803 275C840 263 884 246 925 229C948 237 959 234 967 224Z',
  'M594 43 441 31V261H258V117C285 113 293 103 295 88L143 73V249C130 257 117 269 109 278L229 339L264 290H734V319L687 370H290L159 323V591C159 728 143 860 20 963L28 973C251 879 273 726 273 590V399H698C699 629 719 855 844 939C885 969 938 986 969 948C983 928 978 897 953 854L961 716L950 715C941 750 931 783 920 811C914 821 909 823 898 817C823 770 808 558 815 412C834 409 849 403 856 396L773 331C814 328 852 315 852 309V114C879 110 887 100 889 86L734 73V261H558V71C584 67 592 57 594 43ZM686 481 551 424C536 477 517 527 494 574C446 540 387 505 317 472L305 480C352 527 405 585 455 646C392 753 312 840 228 900L239 912C341 867 433 804 509 716C549 771 583 825 604 874C698 935 752 800 571 635C598 594 623 548 645 498C668 501 681 493 686 481Z',
] as const;
