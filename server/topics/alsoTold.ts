import type { Topic } from './topic';

/** "怀孕坐飞机" asks no less than "怀孕能坐飞机吗": what is said of a thing holds for whoever only names it. */
export const alsoTold = (topic: Topic): Topic => ({
  ...topic,
  signs: { ...topic.signs, ...topic.things, ...topic.signs },
});
