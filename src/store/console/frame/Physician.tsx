import Svg, { Circle, Defs, Ellipse, G, LinearGradient, Path, RadialGradient, Stop } from 'react-native-svg';

/** The layers of the scene lie over one another: the figure is 600 wide and 900 high, its light reaches further. */
export const SCENE = '-80 -72 760 972';

const HEM =
  'M300 286C262 290 216 306 196 346C176 400 184 470 188 540C192 650 168 770 112 896H488C432 770 408 650 412 540C416 470 424 400 404 346C384 306 338 290 300 286Z';

const FOLDS = [
  'M214 524C212 650 188 780 150 890',
  'M236 520C234 650 216 780 182 892',
  'M386 524C388 650 412 780 450 890',
  'M364 520C366 650 384 780 418 892',
  'M282 500C280 640 274 780 262 892',
  'M318 500C320 640 326 780 338 892',
];

const SLEEVE_FOLDS = [
  'M150 440C150 500 210 506 270 456',
  'M138 486C154 536 226 526 286 466',
  'M450 440C450 500 390 506 330 456',
  'M462 486C446 536 374 526 314 466',
];

const STRANDS = [
  'M296 118C262 124 244 158 243 204',
  'M298 126C272 134 252 160 247 198',
  'M304 118C338 124 356 158 357 204',
  'M302 126C328 134 348 160 353 198',
];

/** The robed figure behind the mirror, who holds a light in both hands. */
export function Physician() {
  return (
    <Svg width="100%" height="100%" viewBox={SCENE}>
      <Dyes />
      <Path
        transform="translate(0 18)"
        d="M300 96C238 96 226 160 230 214C234 262 220 300 214 340C240 372 360 372 386 340C380 300 366 262 370 214C374 160 362 96 300 96Z"
        fill="url(#hairBack)"
      />
      <Robe />
      <Hands />
      <Head />
    </Svg>
  );
}

function Robe() {
  return (
    <>
      <Path d={HEM} fill="url(#robe)" />
      <Path
        d="M262 496C258 620 244 760 214 896H386C356 760 342 620 338 496Z"
        fill="url(#panel)"
        opacity={0.75}
      />
      <Lines paths={FOLDS} stroke="url(#fold)" width={1.5} />
      <Path
        d="M277 250C278 276 276 288 262 298C274 330 292 352 300 362C308 352 326 330 338 298C324 288 322 276 323 250Z"
        fill="url(#neck)"
      />
      <Path d="M262 292C276 336 312 392 360 448L330 462C290 410 262 350 246 300Z" fill="#E2D8FF" />
      <Path d="M338 292C324 336 288 392 240 448L270 466C310 410 338 350 354 300Z" fill="#FFFFFF" />
      <Lines
        paths={['M338 292C324 336 288 392 240 448', 'M262 292C268 312 279 335 293 358']}
        stroke="url(#gold)"
        width={2.4}
      />
      <Path d="M188 462C240 482 360 482 412 462L414 500C360 520 240 520 186 500Z" fill="url(#sash)" />
      <Path d="M288 510C284 600 278 680 262 760L288 752C296 670 298 590 300 510Z" fill="url(#ribbon)" />
      <Path d="M300 510C304 590 310 650 318 716L340 720C326 640 316 580 312 510Z" fill="url(#ribbon)" />
      <Path
        d="M198 340C154 378 116 452 124 528C128 566 168 574 210 556C250 540 284 508 300 474C300 452 292 438 278 436C246 446 222 430 214 398Z"
        fill="url(#sleeveLeft)"
      />
      <Path
        d="M402 340C446 378 484 452 476 528C472 566 432 574 390 556C350 540 316 508 300 474C300 452 308 438 322 436C354 446 378 430 386 398Z"
        fill="url(#sleeveRight)"
      />
      <Lines paths={SLEEVE_FOLDS} stroke="rgba(255,255,255,0.4)" width={1.4} />
      <Lines
        paths={[
          'M124 526C128 566 168 574 210 556C250 540 284 508 300 474C316 508 350 540 390 556C432 574 472 566 476 526',
        ]}
        stroke="url(#gold)"
        width={2.6}
      />
    </>
  );
}

function Hands() {
  return (
    <>
      <Path
        d="M252 446C262 440 276 444 288 452C300 460 312 466 326 464C336 462 342 456 345 450C346 466 330 482 306 483C278 484 256 468 252 446Z"
        fill="url(#skin)"
      />
      <Path
        d="M348 446C338 440 324 444 312 452C300 460 288 466 274 464C264 462 258 456 255 450C254 466 270 482 294 483C322 484 344 468 348 446Z"
        fill="url(#skin)"
      />
      <Lines
        paths={[
          'M312 452C300 460 288 466 274 464',
          'M322 456C310 466 296 472 280 471',
          'M330 462C318 472 304 478 288 477',
        ]}
        stroke="rgba(201,152,121,0.8)"
        width={1}
      />
    </>
  );
}

function Head() {
  return (
    <G transform="translate(0 18)">
      <Path
        d="M300 130C262 130 246 162 248 198C250 236 274 276 300 280C326 276 350 236 352 198C354 162 338 130 300 130Z"
        fill="url(#skin)"
      />
      <Ellipse cx={270} cy={226} rx={17} ry={12} fill="url(#blush)" />
      <Ellipse cx={330} cy={226} rx={17} ry={12} fill="url(#blush)" />
      <Path
        d="M300 112C242 108 228 170 238 226C242 238 248 238 249 222C248 194 262 172 300 146C338 172 352 194 351 222C352 238 358 238 362 226C372 170 358 108 300 112Z"
        fill="url(#hair)"
      />
      <Lines paths={STRANDS} stroke="rgba(124,107,196,0.4)" width={1.1} />
      <Ellipse cx={300} cy={96} rx={30} ry={25} fill="url(#hair)" />
      <Path d="M277 114C290 120 310 120 323 114L321 107C310 112 290 112 279 107Z" fill="url(#gold)" />
      <Lines paths={['M246 104L352 92']} stroke="url(#gold)" width={4} />
      <Circle cx={354} cy={92} r={6} fill="url(#gold)" />
      <Lines paths={['M354 98V126']} stroke="#E8C877" width={0.9} />
      <Circle cx={354} cy={129} r={2.6} fill="#FFF1C4" />

      <Path d="M300 164C297 170 297 174 300 178C303 174 303 170 300 164Z" fill="#E0A04E" />
      <Lines
        paths={['M264 192C271 186 283 186 290 190', 'M310 190C317 186 329 186 336 192']}
        stroke="#5A4560"
        width={2}
      />
      <Lines
        paths={['M261 205L265 207C271 214 283 215 290 209', 'M310 209C317 215 329 214 335 207L339 205']}
        stroke="#3B2B45"
        width={2.3}
      />
      <Lines paths={['M301 212C299 224 296 230 301 234']} stroke="#C08F74" width={1.3} />
      <Path
        d="M288 249C293 246 297 246 300 248C303 246 307 246 312 249C307 251 293 251 288 249Z"
        fill="#C4685F"
      />
      <Path d="M289 249.5C295 257 305 257 311 249.5C305 251.5 295 251.5 289 249.5Z" fill="#DB877B" />
    </G>
  );
}

type LinesProps = { paths: readonly string[]; stroke: string; width: number };

const Lines = ({ paths, stroke, width }: LinesProps) => (
  <Path d={paths.join('')} fill="none" stroke={stroke} strokeWidth={width} strokeLinecap="round" />
);

type Shade = readonly [offset: number, color: string, opacity?: number];

const stopsOf = (shades: readonly Shade[]) =>
  shades.map(([offset, color, opacity = 1]) => (
    <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
  ));

type Dye = { shades: readonly Shade[]; from?: readonly [number, number]; to?: readonly [number, number] };

/** Colours that run from one end of a shape to the other, downwards unless said. */
const LINEAR: Record<string, Dye> = {
  hairBack: {
    shades: [
      [0, '#2C2350'],
      [0.6, '#1C1538'],
      [1, '#1C1538', 0],
    ],
  },
  hair: {
    shades: [
      [0, '#4A3D7C'],
      [0.5, '#2A2150'],
      [1, '#19122F'],
    ],
  },
  robe: {
    shades: [
      [0, '#F6F2FF'],
      [0.3, '#D4C8FF'],
      [0.62, '#9783EC'],
      [0.84, '#5F4BC0', 0.42],
      [1, '#4B38A6', 0],
    ],
  },
  panel: {
    shades: [
      [0, '#FFFFFF', 0.9],
      [0.6, '#D9CDFF', 0.35],
      [1, '#B9A9FF', 0],
    ],
  },
  fold: {
    shades: [
      [0, '#FFFFFF', 0.65],
      [1, '#FFFFFF', 0],
    ],
  },
  neck: {
    shades: [
      [0, '#D2A688'],
      [0.5, '#EFD0B8'],
      [1, '#F5DDC9'],
    ],
  },
  ribbon: {
    shades: [
      [0, '#6A53CC'],
      [1, '#6A53CC', 0],
    ],
  },
  sash: {
    shades: [
      [0, '#34257F'],
      [0.5, '#6A53CC'],
      [1, '#34257F'],
    ],
    to: [1, 0],
  },
  gold: {
    shades: [
      [0, '#FFF1C4'],
      [0.5, '#E8C877'],
      [1, '#B98A3A'],
    ],
    to: [1, 1],
  },
  sleeveLeft: {
    shades: [
      [0, '#F4EFFF'],
      [0.5, '#B9A8FA'],
      [1, '#6F5AD0'],
    ],
    from: [0.3, 0],
    to: [0.75, 1],
  },
  sleeveRight: {
    shades: [
      [0, '#EDE6FF'],
      [0.5, '#A996F3'],
      [1, '#604BC2'],
    ],
    from: [0.7, 0],
    to: [0.25, 1],
  },
};

function Dyes() {
  return (
    <Defs>
      {Object.entries(LINEAR).map(([id, { shades, from = [0, 0], to = [0, 1] }]) => (
        <LinearGradient key={id} id={id} x1={from[0]} y1={from[1]} x2={to[0]} y2={to[1]}>
          {stopsOf(shades)}
        </LinearGradient>
      ))}
      <RadialGradient id="skin" cx={0.45} cy={0.38} r={0.72}>
        {stopsOf([
          [0, '#FFF8F0'],
          [0.65, '#F8E0CC'],
          [1, '#DFB89C'],
        ])}
      </RadialGradient>
      <RadialGradient id="blush">
        {stopsOf([
          [0, '#F0907E', 0.34],
          [1, '#F0907E', 0],
        ])}
      </RadialGradient>
    </Defs>
  );
}
