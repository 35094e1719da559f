import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { OccupationNode } from '@/profile/occupation/occupationsApi';

/**
 * Occupations in three levels, each with its place in the list as its code. In the file a line without a colon
 * is a major category; the lines after it are its middle ones, each with what belongs there.
 */
export const OCCUPATIONS = readOccupations();

function readOccupations(): OccupationNode[] {
  const majors: OccupationNode[] = [];
  const lines = readFileSync(join(import.meta.dirname, 'occupations.txt'), 'utf8')
    .trim()
    .split('\n');
  for (const line of lines) {
    const [name, occupations] = line.split(': ');
    if (!occupations) {
      majors.push({ code: `${majors.length + 1}`, name, children: [] });
      continue;
    }
    const major = majors.at(-1)!;
    const code = `${major.code}-${twoDigits(major.children!.length)}`;
    const children = occupations
      .split(' ')
      .map((occupation, index) => ({ code: `${code}-${twoDigits(index)}`, name: occupation }));
    major.children!.push({ code, name, children });
  }
  return majors;
}

function twoDigits(index: number) {
  return String(index + 1).padStart(2, '0');
}
