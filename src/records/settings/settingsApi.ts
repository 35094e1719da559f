import { saveEdits, type Edits } from '@/core/form/edits';
import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';

import type { ArchiveNotifySettings } from './archiveNotifications';
import type { ArchivePermissionMap } from './archivePermissions';

/** An archive that the user looks after. */
export type ManagedMember = { id: string; name: string; isSelf: boolean; relation?: string };

const NOTIFICATIONS = '/life-archive/notification-settings';
const PERMISSIONS = '/life-archive/permissions';
const permissionsPath = (memberId: string) => `${PERMISSIONS}/${encodeURIComponent(memberId)}`;

export const ARCHIVE_NOTIFICATIONS = ownResource(['life-archive', 'notification-settings'], async () => {
  const reply = await callServer<Partial<ArchiveNotifySettings> | null>(NOTIFICATIONS);
  return reply?.settings ?? {};
});

export async function saveNotifications(edits: Edits<ArchiveNotifySettings['settings']>): Promise<void> {
  await saveEdits(edits, ARCHIVE_NOTIFICATIONS.load, ({ before, after: settings }) =>
    callServer(NOTIFICATIONS, { method: 'PUT', body: { settings, before } }),
  );
  await markStale(ARCHIVE_NOTIFICATIONS);
}

export const MANAGED_MEMBERS = ownResource(['life-archive', 'managed'], async () => {
  const reply = await callServer<{ managed?: readonly ManagedMember[] } | null>(PERMISSIONS);
  return reply?.managed ?? [];
});

export const permissionsOf = (memberId: string) =>
  ownResource(['life-archive', 'permissions', memberId], async () => {
    const reply = await callServer<{ permissions?: ArchivePermissionMap } | null>(permissionsPath(memberId));
    return reply?.permissions ?? {};
  });

export async function savePermissions(memberId: string, edits: Edits<ArchivePermissionMap>): Promise<void> {
  await saveEdits(edits, permissionsOf(memberId).load, ({ before, after: permissions }) =>
    callServer(permissionsPath(memberId), { method: 'PUT', body: { permissions, before } }),
  );
  await markStale(permissionsOf(memberId));
}
