import { SHELVES } from './allTopics';
import { askedAbout } from './askedAbout';
import { findTopic, nameOf } from './findTopic';

test('whoever asks as others have asked is understood', () => {
  const missed = SHELVES.flatMap(({ name, group, topics }) => {
    const headings = askedAbout(name);
    expect(headings.map((heading) => heading.name)).toEqual(topics.map(nameOf));
    return headings.flatMap((heading) =>
      heading.questions.filter((question) => {
        const topic = findTopic(question, group)?.topic;
        return !topic || nameOf(topic) !== heading.name;
      }),
    );
  });
  expect(missed).toEqual([]);
});
