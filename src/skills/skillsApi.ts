import { callServer, ServerError, type CallOptions } from '@/core/requests/callServer';
import { queryClient } from '@/core/requests/queryClient';
import { withoutNulls } from '@/core/requests/replyFields';
import { markStale, ownResource } from '@/core/requests/resource';
import { changePersonal, readPersonal, writePersonal } from '@/core/storage/personalKv';

import { zh } from '@/i18n/zh';

import type { Skill, SkillMemory, SkillRun, SkillRunFinish } from './skillRecords';

const CACHE = 'cl_skills_cache';

const pathTo = (...parts: readonly string[]) => ['skills', ...parts.map(encodeURIComponent)].join('/');

const ask = <T>(session: string, parts: readonly string[], options?: CallOptions) =>
  callServer<T>(pathTo(...parts), { ...options, session });

/** A reply without a list has none. */
const askList = async <T extends object>(...request: Parameters<typeof ask>): Promise<T[]> => {
  const list = await ask<T[]>(...request);
  return Array.isArray(list) ? list.map(withoutNulls) : [];
};

/** A reply without a skill is a failure, not an empty skill. */
const askSkill = async (...request: Parameters<typeof ask>): Promise<Skill> => {
  const skill = await ask<Skill | null>(...request);
  if (!skill?.id) throw new ServerError(200);
  return withoutNulls(skill);
};

const POST = { method: 'POST' } as const;
const DELETE = { method: 'DELETE' } as const;

export async function listSkills(token: string, status?: Skill['status']): Promise<Skill[]> {
  const skills = await askList<Skill>(token, [], { query: { status } });
  void writePersonal(CACHE, skills);
  return skills;
}

const skillsIn = (value: unknown) => (Array.isArray(value) ? (value as Skill[]) : undefined);

/** The list as it came last; undefined where none is known. */
export const readCachedSkills = (): Promise<Skill[] | undefined> => readPersonal(CACHE, skillsIn);

/** Changes the list that came last, for when the service is asked later or cannot be reached. */
export const changeCachedSkills = async (change: (skills: Skill[]) => Skill[]): Promise<Skill[]> =>
  (await changePersonal(CACHE, skillsIn, (skills = []) => change(skills))).value;

/** Those that fit what somebody says. */
export const matchSkills = (token: string, q: string) => askList<Skill>(token, ['match'], { query: { q } });

/** Makes a draft of the user's own words. */
export const generateSkill = (token: string, task: string) =>
  askSkill(token, ['auto-generate'], { body: { task } });

export const createSkill = (token: string, fields: Partial<Skill>) => askSkill(token, [], { body: fields });

export const getSkill = (token: string, id: string) => askSkill(token, [id]);

export const patchSkill = (token: string, id: string, patch: Partial<Skill>) =>
  askSkill(token, [id], { method: 'PATCH', body: patch });

export const setSkillStatus = (token: string, id: string, action: 'enable' | 'disable') =>
  askSkill(token, [id, action], POST);

/** With its runs and memories. */
export const deleteSkill = (token: string, id: string) => ask(token, [id], DELETE);

export const startRun = (token: string, id: string, input: string) =>
  ask<{ runId: string }>(token, [id, 'run'], { body: { input } });

export const finishRun = (token: string, runId: string, finish: SkillRunFinish) =>
  ask(token, ['runs', runId, 'finish'], { body: finish });

/** The latest comes first. */
export const listRuns = (token: string, id: string) => askList<SkillRun>(token, [id, 'runs']);

export const listMemories = (token: string, id: string) => askList<SkillMemory>(token, [id, 'memories']);

export const addMemory = (token: string, id: string, kind: string, content: string) =>
  ask<SkillMemory>(token, [id, 'memories'], { body: { kind, content } });

export const deleteMemory = (token: string, id: string) => ask(token, ['memories', id], DELETE);

export const SKILLS = ['skills'];
const SKILL = 'skill';
const hasList = () => queryClient.getQueriesData({ queryKey: SKILLS }).some(([, list]) => list !== undefined);

/** All skills of whoever is signed in. As long as the service was not reached, the list is the one that came last. */
export const skillsOf = (token = '') =>
  ownResource(SKILLS, () =>
    listSkills(token).catch(async (error) => {
      const last = hasList() ? undefined : await readCachedSkills();
      if (!last?.length) throw error;
      return last;
    }),
  );

/** One skill with all that the service keeps of it. */
export type SkillFile = { skill: Skill; runs: SkillRun[]; memories: SkillMemory[] };

export const skillOf = (id = '', token = '') =>
  ownResource([SKILL, id], async (): Promise<SkillFile> => {
    if (!id) throw new ServerError(404, { reason: zh('数据不存在') });
    const skill = await getSkill(token, id);
    const [runs, memories] = await Promise.all([listRuns(token, id), listMemories(token, id)]);
    return { skill, runs, memories };
  });

export const skillIsStale = (id: string) => Promise.all([markStale(SKILLS), markStale([SKILL, id])]);

/** Switches a skill on or off; what is on screen follows, also where it cannot load again. */
export async function switchSkill(token: string, { id, status }: Skill): Promise<void> {
  const changed = await setSkillStatus(token, id, status === 'enabled' ? 'disable' : 'enable');
  const follow = (skill: Skill) =>
    skill.id === id ? { ...skill, status: changed.status, enabled_at: changed.enabled_at } : skill;
  queryClient.setQueriesData<Skill[]>({ queryKey: SKILLS }, (list) => list?.map(follow));
  queryClient.setQueriesData<SkillFile>(
    { queryKey: [SKILL, id] },
    (file) => file && { ...file, skill: follow(file.skill) },
  );
  await skillIsStale(id);
}
