import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { SHELVES } from './allTopics';
import { headingsIn } from '../learning/headingsIn';
import { askedAbout } from './askedAbout';
import { findTopic, nearestTopics } from './findTopic';
import { subjectAbroad } from './subjectAbroad';
import { nameOf } from './topic';

/** A new sentence may push an old one over the edge; one in so many is no fault yet. */
const FEW = 500;

test('whoever asks as others have asked is understood, or offered what they mean', () => {
  let asked = 0;
  const missed = SHELVES.flatMap(({ name, group, topics }) => {
    const headings = askedAbout(name);
    asked += headings.flatMap(({ questions }) => questions).length;
    expect(headings.map((heading) => heading.name)).toEqual(topics.map(nameOf));
    return headings.flatMap((heading) =>
      heading.questions.filter((question) => {
        const found = findTopic(question, group);
        const heard = found ? [found] : nearestTopics(question, group);
        return !heard.some(({ topic }) => nameOf(topic) === heading.name);
      }),
    );
  });
  expect(missed.slice(asked / FEW)).toEqual([]);
});

test('so is whoever asks in another language', () => {
  const folder = join(import.meta.dirname, 'askedAbroad');
  const asked = readdirSync(folder).flatMap((file) =>
    headingsIn(join(folder, file)).flatMap(({ name, questions }) =>
      questions.map((question) => [name, question]),
    ),
  );
  const missed = asked.filter(([name, question]) => (subjectAbroad(question) ?? 'other') !== name);
  expect(missed.slice(asked.length / FEW)).toEqual([]);
});
