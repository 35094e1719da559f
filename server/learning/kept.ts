import { createHash } from 'node:crypto';
import { globSync, mkdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { HTTPException } from 'hono/http-exception';

/** Something that takes seconds to learn from what is written here, and a moment to read back. */
type Course<Stored, Whole> = {
  /** Its files begin so. */
  name: string;
  texts: () => readonly string[];
  /** The files that say how it is learned, as patterns. */
  by: readonly string[];
  /** Another course, from which it learns. */
  after?: string;
  learn: () => Stored;
  open: (stored: Stored) => Whole;
};

const PROJECT = join(import.meta.dirname, '../..');
const FOLDER = join(PROJECT, 'dist/learned');
/** Of each course: whoever goes back to another branch finds theirs there. */
const MOST_FILES = 8;

/** What was asked has to wait until the assistant has learned for the first time. */
export class StillLearning extends HTTPException {
  constructor() {
    super(503, { message: '服务开小差了，请稍后再试' });
  }
}

type OpenCourse = {
  name: string;
  after?: string;
  /** Whether what is kept was learned from the texts as they are. */
  isLearned: () => boolean;
  /** Whether anything is kept, even of older texts. */
  isThere: () => boolean;
  learn: () => void;
  /** The next who asks reads what is kept then. */
  readAgain: () => void;
};

export const courses: OpenCourse[] = [];

let isLearning = false;
/** Meanwhile nobody here learns the same beside whoever does. */
export const noteLearning = (isGoing: boolean): void => void (isLearning = isGoing);

/** What was learned of older texts is used until the new is there. */
export function kept<Stored, Whole>(course: Course<Stored, Whole>): () => Whole {
  const { name, after, texts, by, learn, open } = course;
  let trace: string | undefined;
  let whole: { is: Whole } | undefined;
  const present = () => join(FOLDER, `${name}-${(trace ??= traceOf(texts(), by))}.bin`);
  const newestFirst = () =>
    globSync(`${name}-*.bin`, { cwd: FOLDER })
      .map((file) => join(FOLDER, file))
      .sort((one, other) => statSync(other).mtimeMs - statSync(one).mtimeMs);

  function learnNow(): Stored {
    const stored = learn();
    mkdirSync(FOLDER, { recursive: true });
    const coming = `${present()}.${process.pid}`;
    writeFileSync(coming, serialize(stored));
    renameSync(coming, present());
    for (const old of newestFirst().slice(MOST_FILES)) rmSync(old, { force: true });
    return stored;
  }

  function read(): Stored {
    const files = newestFirst();
    const file = files.find((one) => one === present()) ?? files[0];
    if (file) return deserialize(readFileSync(file)) as Stored;
    if (isLearning) throw new StillLearning();
    return learnNow();
  }

  courses.push({
    name,
    after,
    isLearned: () => newestFirst().includes(present()),
    isThere: () => newestFirst().length > 0,
    learn: () => void learnNow(),
    readAgain: () => void (whole = undefined),
  });
  return () => (whole ??= { is: open(read()) }).is;
}

const HOW = 'server/learning/*.ts';

function traceOf(texts: readonly string[], by: readonly string[]): string {
  const hash = createHash('sha1');
  for (const file of globSync([HOW, ...by], { cwd: PROJECT }).sort())
    hash.update(`${relative('.', file)}\n`).update(readFileSync(join(PROJECT, file)));
  return hash.update(texts.join('\n')).digest('hex').slice(0, 16);
}
