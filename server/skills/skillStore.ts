import type { Skill, SkillMemory, SkillRun } from '@/skills/skillRecords';
import type { Kept, OwnRecords } from '../core/records';

export type StoredSkill = Omit<Skill, 'id' | 'created_at' | 'run_count' | 'success_count' | 'fail_count'>;
type OfSkill = { skill_id: string };
export type StoredRun = OfSkill & Omit<SkillRun, 'id' | 'created_at'> & { input?: string; result?: object };

export const skillsIn = (own: OwnRecords) => own.many<StoredSkill>('skills');
export const runsIn = (own: OwnRecords) => own.many<StoredRun>('skill-runs');
export const memoriesIn = (own: OwnRecords) => own.many<OfSkill & Omit<SkillMemory, 'id'>>('skill-memories');

const isOf =
  (id: string) =>
  ({ skill_id }: OfSkill) =>
    skill_id === id;

export const runsOf = (own: OwnRecords, id: string) => runsIn(own).list().filter(isOf(id));
export const memoriesOf = (own: OwnRecords, id: string) => memoriesIn(own).list().filter(isOf(id));

/** With how often it ran and how that went. */
export function withFigures(own: OwnRecords, skill: Kept<StoredSkill>): Skill {
  const runs = runsOf(own, skill.id);
  const countOf = (wanted: string) => runs.filter(({ status }) => status === wanted).length;
  return {
    ...skill,
    run_count: runs.length,
    success_count: countOf('success'),
    fail_count: countOf('failed'),
  };
}

export function removeSkill(own: OwnRecords, id: string) {
  skillsIn(own).remove(id);
  runsOf(own, id).forEach((run) => runsIn(own).remove(run.id));
  memoriesOf(own, id).forEach((memory) => memoriesIn(own).remove(memory.id));
}
