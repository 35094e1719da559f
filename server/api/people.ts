import { fieldsOf, textOf } from '@/core/requests/replyFields';
import { NAMELESS } from '@/social/feed/feedRecords';
import { SAMPLE_MEMBER } from '@/social/feed/sampleMembers';
import type { Said, SilencedPerson, Standing } from '@/social/people/standing';
import { nameInFamily } from '../people/enterFamily';
import type { Profile } from '../archive/profile';
import type { Area, Call } from '../core/area';
import { refuse } from '../core/refuse';
import { takeReport } from '../tables/reports';
import { endGrantsTo, readersOf } from '../authorization/grants';
import {
  declineInSilence,
  dropRecipient,
  endDeclineInSilence,
  nameOfSender,
} from '../people/alertRecipients';
import { tellRelativesOfSilence } from '../people/childsRelatives';
import { silencedBy } from '../people/silenced';
import { IS_ALERT } from '../core/ties';

const SAID = ['post', 'comment'] as const satisfies readonly Said['type'][];

/** Whoever wants to hear nothing of somebody may have forgotten what that one reads of them. */
const isTold = ({ mine, people, userId }: Call, id: string) =>
  people.takesAlerts({ from: userId, to: id }) || readersOf(mine).some(({ reader }) => reader === id);

/** Whoever has no name yet must not choose one afterwards; a stranger's number is nobody's business. */
const nameNow = (call: Call, id: string) =>
  call.people.takesAlerts({ from: id, to: call.userId })
    ? nameOfSender(call, id)
    : nameInFamily(call.mine, id) || call.people.nameOf(id) || NAMELESS;

/** What the caller is to others, and whom they want to hear no more. */
export default {
  'GET /silenced': (call) =>
    silencedBy(call)
      .list()
      .map(({ id, created_at }): SilencedPerson => ({
        id,
        name: call.people.nameTo({ from: id, to: call.userId }),
        avatar: call.records.of(id).one<Profile>('profile').read()?.avatar ?? '',
        since: created_at,
      })),

  'POST /silenced'(call) {
    const { db, userId, body } = call;
    const id = textOf(body.id);
    const isThere = db.prepare('SELECT 1 FROM zoderer_profiles WHERE id = ?').get(id);
    if (!isThere || id === userId) refuse(404, '没有找到这位同修');
    const about = fieldsOf(body.about);
    const said = SAID.find((type) => type === about.type);
    // Whoever only wants to hear no more of somebody gives no reason.
    if (body.reason) {
      takeReport(db, {
        by: userId,
        ...(said ? { type: said, id: textOf(about.id) } : { type: 'user', id }),
        reason: textOf(body.reason),
      });
    }
    if (!silencedBy(call).find(id)) {
      silencedBy(call).put({ name: nameNow(call, id) }, { id });
      declineInSilence(call, id);
      tellRelativesOfSilence(call, id);
    }
    // Nothing of theirs is left to be counted as new, but for the alerts, which are told until somebody has seen them.
    db.prepare(
      `UPDATE zoderer_messages SET read = TRUE WHERE sender_id = ? AND receiver_id = ? AND NOT ${IS_ALERT}`,
    ).run(id, userId);
    return { takesAlerts: call.people.takesAlerts({ from: id, to: userId }), isStillTold: isTold(call, id) };
  },

  /** Ends what the caller has granted somebody, and tells them of no alerts. */
  'DELETE /:id/insight'({ mine, params: { id } }) {
    endGrantsTo(mine, id);
    dropRecipient(mine, id);
  },

  'DELETE /silenced/:id'(call) {
    silencedBy(call).remove(call.params.id);
    endDeclineInSilence(call.mine, call.params.id);
  },

  'GET /:id'({ accounts, people, userId, params: { id } }): Standing {
    return {
      tie: people.tieOf({ from: userId, to: id }),
      isSilenced: people.isSilenced({ from: id, to: userId }),
      isGone: !accounts.byId(id) && !id.startsWith(SAMPLE_MEMBER),
    };
  },
} satisfies Area;
