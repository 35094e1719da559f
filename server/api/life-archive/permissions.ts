import type { PermissionLevel } from '@/records/settings/archivePermissions';
import { familyOf, memberAsked, SELF } from '../../archive/family';
import { readChoices } from '../../archive/readChoices';
import { answerAboutClosed, choosePermissions, isToBeAsked, permissionsOf } from '../../archive/sharedParts';
import type { Area, Call } from '../../core/area';
import { laidOver } from '../../core/laidOver';
import { refuse } from '../../core/refuse';

/** How much of each archive others may see. Whoever has an account decides about their own. */
export default {
  'GET /'(call) {
    const managed = familyOf(call.mine)
      .list({ oldestFirst: true })
      .filter(({ userId }) => !userId);
    return {
      managed: [SELF, ...managed.map(({ id }) => id)].map((memberId) => {
        const { id, name, isSelf, relation } = memberAsked(call, memberId);
        return { id, name, isSelf, relation };
      }),
    };
  },

  /** Asked once, of whoever has shared the most sensitive since before it was closed from the start. */
  'GET /closed': ({ mine }) => ({ isToBeAsked: isToBeAsked(mine) }),
  'PUT /closed': ({ mine, body }) => answerAboutClosed(mine, { goesOn: body.goesOn === true }),

  'GET /:id': (call) => ({ permissions: permissionsOf(asked(call)) }),

  'PUT /:id'(call) {
    const { permissions, before } = call.body;
    const chosen = readChoices(permissions, LEVELS) ?? refuse(400, '没有收到要保存的权限');
    const own = asked(call);
    choosePermissions(own, laidOver(permissionsOf(own), chosen, before));
  },
} satisfies Area;

const LEVELS: readonly PermissionLevel[] = ['none', 'basic', 'full'];

const asked = (call: Call) => memberAsked(call, call.params.id, 'write').own;
