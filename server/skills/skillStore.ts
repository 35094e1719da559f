/*
 * Keeps skills, their runs and their memories as three collections in one owner's records. Runs
 * and memories point to their skill by skill_id, and the figures of a skill are counted from its
 * runs when asked for.
 */
import type { Skill, SkillMemory, SkillRun } from '@/skills/skillRecords';
import type { Kept, OwnRecords } from '../core/records';

/**
 * The counts are left out because withFigures works them out, so they can't drift from the runs.
 */
export type StoredSkill = Omit<Skill, 'id' | 'created_at' | 'run_count' | 'success_count' | 'fail_count'>;
type OfSkill = { skill_id: string };
export type StoredRun = OfSkill & Omit<SkillRun, 'id' | 'created_at'> & { input?: string; result?: object };

export const skillsIn = (own: OwnRecords) => own.many<StoredSkill>('skills');
export const runsIn = (own: OwnRecords) => own.many<StoredRun>('skill-runs');
export const memoriesIn = (own: OwnRecords) => own.many<OfSkill & Omit<SkillMemory, 'id'>>('skill-memories');

export const runsOf = (own: OwnRecords, id: string) => runsIn(own).list({ with: { skill_id: id } });
export const memoriesOf = (own: OwnRecords, id: string) => memoriesIn(own).list({ with: { skill_id: id } });

/** How often it ran, and how often that went so. */
export const runCount = (own: OwnRecords, id: string, status?: StoredRun['status']) =>
  runsIn(own).count({ with: { skill_id: id, ...(status && { status }) } });

/**
 * A run that is neither 'success' nor 'failed' adds to run_count alone, so the other two need not
 * add up to it.
 */
export const withFigures = (own: OwnRecords, skill: Kept<StoredSkill>): Skill => ({
  ...skill,
  run_count: runCount(own, skill.id),
  success_count: runCount(own, skill.id, 'success'),
  fail_count: runCount(own, skill.id, 'failed'),
});

/**
 * Takes the runs and memories along, which would otherwise stay behind under the id of a skill
 * that is gone.
 */
export function removeSkill(own: OwnRecords, id: string) {
  skillsIn(own).remove(id);
  runsOf(own, id).forEach((run) => runsIn(own).remove(run.id));
  memoriesOf(own, id).forEach((memory) => memoriesIn(own).remove(memory.id));
}
