import type { Group } from '../../person/person';
import type { FoundTopic } from '../../topics/findTopic';
import type { Topic } from '../../topics/topic';
import type { Question } from './answer';
import type { Matter } from './matterOfTalk';

/** What somebody says next of the matter that a talk is about. */
export type Next = {
  question: Question;
  text: string;
  heard: readonly string[];
  matter: Matter;
  topic: Topic;
  /** Whom it is about. */
  group?: Group;
  /** What their sentence speaks of by itself. */
  found?: FoundTopic;
};
