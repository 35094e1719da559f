/*
 * Keeps a user's skills together with their runs and memories. A skill starts as a draft, made
 * from a task or from sent fields, and is enabled or disabled by its own routes. A run is opened
 * first and finished by a second request, and a success updates what the skill remembers. Bodies
 * are read through textIn, oneOf, traceEntryIn and skillIn, which turn unusable values into
 * defaults before anything is stored.
 */
import { fieldsOf, numberOf, recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import { SKILLS_EN } from '@/i18n/dictionaries/en/skills';
import { CATEGORY_LABEL, MEMORY_KIND_LABEL, ORIGIN_LABEL, type SkillTraceEntry } from '@/skills/skillRecords';
import type { Area, Call } from '../core/area';
import { refuse } from '../core/refuse';
import { speakerOf } from '../core/speaker';
import { makeSkill } from '../skills/makeSkill';
import {
  memoriesIn,
  memoriesOf,
  removeSkill,
  runCount,
  runsIn,
  runsOf,
  skillsIn,
  withFigures,
  type StoredSkill,
} from '../skills/skillStore';

const LONGEST_TEXT = 500;

export default {
  'GET /'(call) {
    const { mine, query } = call;
    const skills = skillsIn(mine).list();
    return told(
      call,
      skills
        .filter(({ status }) => !query.status || status === query.status)
        .map((skill) => withFigures(mine, skill)),
    );
  },

  'GET /match'({ mine, query }) {
    // An empty question must find nothing, but words.includes('') is true for any text; the first
    // filter below therefore drops all skills when said is empty.
    const said = (query.q ?? '').trim().toLowerCase();
    // Fits in both directions: 提醒我泡脚 finds the keyword 泡脚, and 泡脚 finds a skill named 每晚泡脚. Empty
    // words are ruled out, as every text includes them.
    const fits = (words = '') => words !== '' && (said.includes(words) || words.includes(said));
    return skillsIn(mine)
      .list()
      .filter(({ status }) => said && status === 'enabled')
      .filter(({ name, trigger_text, keywords = [] }) =>
        [name, trigger_text, ...keywords].some((words) => fits(words?.toLowerCase())),
      )
      .map((skill) => withFigures(mine, skill));
  },

  'POST /auto-generate'(call) {
    const task = textIn(call.body.task) || refuse(400, '请先说说想让澄岚做什么');
    return withFigures(call.mine, skillsIn(call.mine).put(makeSkill(task, speakerOf(call).say)));
  },

  'POST /'({ mine, body }) {
    const { name, ...fields } = skillIn(body);
    if (!name) refuse(400, '请给技能起个名字');
    // The order of the spread decides: a sent origin replaces 'manual', while name and status
    // stand last and cannot be replaced by fields.
    return withFigures(mine, skillsIn(mine).put({ origin: 'manual', ...fields, name, status: 'draft' }));
  },

  'GET /:id': (call) => told(call, withFigures(call.mine, skillsIn(call.mine).get(call.params.id))),

  'PATCH /:id'({ mine, params: { id }, body }) {
    const changes = skillIn(body);
    // A name that was not sent is undefined and passes, so other fields can be changed alone; only
    // a blank one is refused.
    if (changes.name === '') refuse(400, '请给技能起个名字');
    return withFigures(mine, skillsIn(mine).patch(id, changes));
  },

  'DELETE /:id': ({ mine, params: { id } }) => removeSkill(mine, id),

  'POST /:id/enable': (call) => setStatus(call, 'enabled'),
  'POST /:id/disable': (call) => setStatus(call, 'disabled'),

  'POST /:id/run'({ mine, params: { id }, body }) {
    // The skill is fetched for its id rather than trusting the path, so a run is put down only for
    // a skill found among the user's own.
    const run = runsIn(mine).put({
      skill_id: skillsIn(mine).get(id).id,
      status: 'running',
      input: textIn(body.input),
    });
    return { runId: run.id };
  },

  'POST /runs/:id/finish'(call) {
    const { mine, params, body } = call;
    const run = runsIn(mine).get(params.id);
    // An answer that got lost is asked for again.
    if (run.status !== 'running') return run;
    // Whatever is not exactly 'success' counts as failed, a missing status included.
    const status = body.status === 'success' ? 'success' : 'failed';
    // From here on the run is no longer 'running', which is what makes a second finish return
    // above without counting or learning again.
    const finished = runsIn(mine).patch(run.id, {
      status,
      trace: recordsOf(body.trace).map(traceEntryIn),
      result: fieldsOf(body.result),
      latency_ms: Math.max(0, numberOf(body.latency_ms) ?? 0),
    });
    // Follows the patch, so that runCount already includes this run: the first success is
    // remembered as 1, not 0.
    if (status === 'success') learnFrom(call, run.skill_id);
    return finished;
  },

  'GET /:id/runs': (call) => told(call, runsOf(call.mine, skillsIn(call.mine).get(call.params.id).id)),

  'GET /:id/memories': (call) =>
    told(call, memoriesOf(call.mine, skillsIn(call.mine).get(call.params.id).id)),

  'POST /:id/memories'({ mine, params: { id }, body }) {
    const content = textIn(body.content) || refuse(400, '没有要记住的内容');
    // An unknown or missing kind becomes 'fact' instead of being refused, unlike empty content.
    const kind = oneOf(MEMORY_KIND_LABEL, body.kind) ?? 'fact';
    return memoriesIn(mine).put({ skill_id: skillsIn(mine).get(id).id, kind, content });
  },

  'DELETE /memories/:id': ({ mine, params: { id } }) => memoriesIn(mine).remove(id),
} satisfies Area;

/** A skill is kept in the language in which it was asked for. */
const told = <Kept>(call: Call, kept: Kept): Kept => speakerOf(call, SKILLS_EN).all(kept);

/**
 * enabled_at is written only on enabling. Disabling leaves the key out of the patch, instead of
 * sending it as undefined.
 */
const setStatus = (call: Call, status: StoredSkill['status']) =>
  told(
    call,
    withFigures(
      call.mine,
      skillsIn(call.mine).patch(call.params.id, {
        status,
        ...(status === 'enabled' && { enabled_at: new Date().toISOString() }),
      }),
    ),
  );

/** Each skill keeps one memory of how it went, which every good run brings up to date. */
function learnFrom(call: Call, id: string) {
  const times = runCount(call.mine, id, 'success');
  const content = speakerOf(call).say('已顺利跑过 {times} 次，步骤照旧即可', { times });
  // The id is made from the skill's, so the next success writes to the same record: skill a1 has
  // 'a1 episode'.
  memoriesIn(call.mine).put({ skill_id: id, kind: 'episode', content }, { id: `${id} episode` });
}

/**
 * Trimmed before it is cut to 500, so leading blanks use up none of the length. Blank input
 * becomes '', which callers can test as missing.
 */
const textIn = (value: unknown) => textOf(value).trim().slice(0, LONGEST_TEXT);

/**
 * Gives the value back only if it is a key of the labels, otherwise undefined, so that the caller
 * can name its own default.
 */
const oneOf = (labels: object, value: unknown) => Object.keys(labels).find((key) => key === value);

const traceEntryIn = (entry: Record<string, unknown>): SkillTraceEntry => ({
  step: numberOf(entry.step) ?? 0,
  thought: textOf(entry.thought),
  action: textOf(entry.action),
  ...(entry.args !== undefined && { args: entry.args }),
  observation: textOf(entry.observation),
});

/** The fields that were sent, and no others. */
function skillIn(body: Call['body']): Partial<StoredSkill> {
  const agent = fieldsOf(body.agent);
  // Built in full first and thinned out at the end, so the defaults matter only for fields that
  // were sent with unusable values. A body of { summary: ' x ' } yields { summary: 'x' } and
  // leaves a stored category alone, whereas an unknown category that was sent becomes 'custom'.
  const fields: StoredSkill = {
    name: textIn(body.name),
    status: 'draft',
    summary: textIn(body.summary),
    trigger_text: textIn(body.trigger_text),
    category: oneOf(CATEGORY_LABEL, body.category) ?? 'custom',
    origin: oneOf(ORIGIN_LABEL, body.origin) ?? 'manual',
    keywords: textsOf(body.keywords),
    agent: {
      role: textOf(agent.role),
      goal: textOf(agent.goal),
      tools: textsOf(agent.tools),
      constraints: textsOf(agent.constraints),
    },
    thought_chain: recordsOf(body.thought_chain).map(({ step, thought, action, args }) => ({
      step: numberOf(step) ?? undefined,
      thought: textOf(thought),
      action: textOf(action),
      args,
    })),
    steps: recordsOf(body.steps).map(({ type, ref, args, needConfirm }) => ({
      type: textOf(type),
      ref: textOf(ref),
      args,
      needConfirm: needConfirm === true,
    })),
  };
  // Only the user's agreement changes the status.
  const sent = Object.entries(fields).filter(([name]) => name !== 'status' && Object.hasOwn(body, name));
  return Object.fromEntries(sent);
}
