/*
 * Defines the request for the meridian record; null stands for no record to show.
 */
import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

import type { MeridianArchive } from './meridianRecords';

export const MERIDIANS = ownResource(['life-archive', 'meridian'], () =>
  callServer<MeridianArchive | null>('life-archive/meridian'),
);
