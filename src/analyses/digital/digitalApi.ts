/*
 * Ties two server calls to resource keys of their own. The grace call may answer null, so its
 * readers must allow for that.
 */
import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

import type { ArchiveGrace, DigitalHumanArchive } from './digitalRecords';

export const DIGITAL_HUMAN = ownResource(['life-archive', 'digital-human'], () =>
  callServer<DigitalHumanArchive>('life-archive/digital-human'),
);

export const ARCHIVE_GRACE = ownResource(['life-archive', 'grace'], () =>
  callServer<ArchiveGrace | null>('life-archive/grace'),
);
