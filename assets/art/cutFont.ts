/**
 * Cuts the serif of titles and posters down to the characters that stand there: letters for every language that it can
 * write, what the twenty-five types are called, their sayings and verses, and the words of the certificate.
 * node --import ./server/register.mjs assets/art/cutFont.ts, with Debian's packages fonts-noto-cjk and fonttools
 */
import { execFileSync } from 'node:child_process';

import { AVATAR_NAMES } from '@/persona/avatarNames';
import { OFFICER_KEYS } from '@/profile/officer/officerKeys';

import { FORM_TEXTS } from '../../server/archive/temperaments/forms';
import { TYPE_TEXTS } from '../../server/archive/temperaments/types';

const [WHOLE = '/usr/share/fonts/opentype/noto/NotoSerifCJK-Bold.ttc'] = process.argv.slice(2);
/** The file holds one font a region; this is the one of simplified Chinese. */
const SIMPLIFIED = 2;

const from = (first: number, last: number) =>
  String.fromCharCode(...Array.from({ length: last - first + 1 }, (_, i) => first + i));
/** Latin letters, those with the accents of Europe, of Vietnamese and of pinyin, and Russian ones. */
const letters = [
  from(0x20, 0x7e),
  from(0xa0, 0xff),
  'ĀāĂăĐđĒēĚěĨĩĪīŌōŒœŨũŪūƠơƯư',
  from(0x1cd, 0x1dc),
  from(0x1ea0, 0x1ef9),
  'Ёё',
  from(0x410, 0x44f),
  '‘’“”',
];
const texts = [
  ...letters,
  '·「」，。、：；！？—…',
  '待评定五行气质澄岚太少阴阳和平形人',
  ...AVATAR_NAMES.flatMap(({ code, name, title }) => [code, name, title]),
  ...Object.values(TYPE_TEXTS).map(({ verse }) => verse[0]),
  ...Object.values(FORM_TEXTS).map(({ motto }) => motto),
  OFFICER_KEYS.certHeader,
  OFFICER_KEYS.badge,
];

execFileSync('pyftsubset', [
  WHOLE,
  `--font-number=${SIMPLIFIED}`,
  `--text=${[...new Set(texts.join(''))].filter((one) => one >= ' ').join('')}`,
  '--layout-features=',
  '--no-hinting',
  '--desubroutinize',
  `--output-file=${import.meta.dirname}/../fonts/SourceHanSerifSC-Bold.otf`,
]);
