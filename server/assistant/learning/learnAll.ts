// Learns from all texts that have changed, and keeps it for those who answer.
import '../answers/answerTo';
import { courses } from '../../learning/kept';

for (const { isLearned, learn } of courses) if (!isLearned()) learn();
