import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

import type { AuthorizationGrant } from '../grants/grants';

/** What a child of the user's family would let somebody read. */
export type ChildsGrant = Pick<AuthorizationGrant, 'id' | 'grantee_type' | 'grantee_name' | 'duration'> & {
  childId: string;
  childName: string;
  scopes: readonly string[];
};

const PATH = 'authorization/children';

export const CHILDS_GRANTS = ownResource(['authorization', 'children'], () =>
  callServer<ChildsGrant[]>(PATH),
);

export const answerChildsGrant = ({ id, childId }: ChildsGrant, answer: 'yes' | 'no') =>
  callServer(`${PATH}/${encodeURIComponent(id)}`, { method: 'PUT', body: { childId, answer } });
