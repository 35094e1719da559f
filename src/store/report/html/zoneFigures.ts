import { label, shape, short } from './charts/drawing';
import { note as noteLine } from './elements';
import { markup, type Insert } from './markup';
import { ZONE_DRAW_URI, ZONE_MAP_URI } from './zonePictures';
import { annotationsOf, ZONE_TITLE, type FigureZone, type ZoneGroup } from './zones';

const FOUND = '#D2543C';
const NORMAL = '#3D9A50';

const PICTURES: Readonly<Record<ZoneGroup, string>> = {
  face: ZONE_MAP_URI.face,
  'tongue-face': ZONE_MAP_URI.tongue,
  'tongue-base': ZONE_DRAW_URI['tongue-base'],
  'hand-palm': ZONE_MAP_URI.hand,
  'hand-back': ZONE_DRAW_URI['hand-back'],
};

const partFigureSvg = (group: ZoneGroup, mirror: boolean) =>
  shape('image', {
    width: 100,
    height: 100,
    preserveAspectRatio: 'xMidYMid slice',
    transform: mirror ? 'matrix(-1 0 0 1 100 0)' : undefined,
    href: PICTURES[group],
  });

const placeOf = ({ x, y }: FigureZone, mirror: boolean) => ({ x: 100 * (mirror ? 1 - x : x), y: 100 * y });

const disc = ({ x, y }: { x: number; y: number }, r: number, stroke: string, width: number) =>
  shape('circle', { cx: x, cy: y, r, fill: '#fff', stroke, 'stroke-width': width });

interface ZoneFigure {
  group: ZoneGroup;
  /** For the right hand: the marks move, their numbers stay readable. */
  mirror?: boolean;
  /** The figure's width. */
  size?: number;
  /** In the shape of the photos: the picture's sides, where no zone lies, are cut off. */
  ratio2to3?: boolean;
  title?: string;
  note?: string;
}

/** A picture with numbered zones, and the finding of each beside it. */
export function zoneFigureHtml(rows: readonly { cells: readonly string[] }[], options: ZoneFigure): Insert {
  const { group, mirror = false, size = 140, ratio2to3 = false, title = ZONE_TITLE[group], note } = options;
  const width = ratio2to3 ? 200 / 3 : 100;
  const annotations = annotationsOf(group, rows).map((one) => ({
    ...one,
    color: one.normal ? NORMAL : FOUND,
  }));
  const marks = annotations.map(({ zone, color }, i) => {
    const place = placeOf(zone, mirror);
    return [
      shape('circle', { cx: place.x, cy: place.y, r: 6, fill: color, opacity: 0.13 }),
      disc(place, 3.7, color, 1),
      label(i + 1, { x: place.x, y: place.y + 1.6, size: 4.6, weight: 700, color }),
    ];
  });
  const figure = shape(
    'svg',
    {
      viewBox: `${short((100 - width) / 2)} 0 ${short(width)} 100`,
      width: size,
      height: Math.round((size * 100) / width),
      role: 'img',
      'aria-label': title,
    },
    [partFigureSvg(group, mirror), marks],
  );
  return [
    markup`
      <div class="zm">
        <div class="zm-fig" style="width:${size}px">${figure}<div class="zm-cap">${title}</div></div>
        <div class="zm-legend">${annotations.map(
          ({ zone, finding, normal, color }, i) => markup`
            <div class="zm-li">
              <span class="zm-no" style="color:${color};border-color:${color}">${i + 1}</span>
              <span class="zm-zone">${zone.label}</span><span class="zm-f${normal && ' zm-ok'}">${finding}</span>
            </div>`,
        )}</div>
      </div>`,
    note && noteLine(note),
  ];
}
