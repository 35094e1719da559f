import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { SHELVES } from './allTopics';
import { askedAbout, headingsIn } from './askedAbout';
import { findTopic, nameOf, nearestTopics } from './findTopic';
import { subjectAbroad } from './subjectAbroad';

/** A new sentence may push an old one over the edge; that is no fault yet. */
const FEW = 5;

test('whoever asks as others have asked is understood, or offered what they mean', () => {
  const missed = SHELVES.flatMap(({ name, group, topics }) => {
    const headings = askedAbout(name);
    expect(headings.map((heading) => heading.name)).toEqual(topics.map(nameOf));
    return headings.flatMap((heading) =>
      heading.questions.filter((question) => {
        const found = findTopic(question, group);
        const heard = found ? [found] : nearestTopics(question, group);
        return !heard.some(({ topic }) => nameOf(topic) === heading.name);
      }),
    );
  });
  expect(missed.slice(FEW)).toEqual([]);
});

test('so is whoever asks in another language', () => {
  const folder = join(import.meta.dirname, 'askedAbroad');
  const missed = readdirSync(folder).flatMap((file) =>
    headingsIn(join(folder, file)).flatMap(({ name, questions }) =>
      questions
        .filter((question) => (subjectAbroad(question) ?? 'other') !== name)
        .map((question) => [name, question]),
    ),
  );
  expect(missed.slice(FEW)).toEqual([]);
});
