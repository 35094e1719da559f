import { create } from 'zustand';

import type { ShareResult } from '@/core/sharing/shareText';

import type { ShareChannel } from './ShareSheet';

type ShareRequest = {
  /** The text for every channel. */
  message: string;
  /** The link that the platforms' own pages take beside it. */
  url?: string;
  /** Is told of every attempt that the user did not break off; a text that it gives is shown, such as points earned. */
  onChannel?: (channel: ShareChannel, result: ShareResult) => Promise<string | undefined> | undefined;
};

type Sharing = { request?: ShareRequest; isOpen: boolean; notice?: string };

export const useOfferedShare = create<Sharing>(() => ({ isOpen: false }));

/** Offers a text to be shared, whichever screen is open. Within a sheet `ShareSheet` does so, as one of its children. */
export const openShare = (request: ShareRequest): void =>
  useOfferedShare.setState({ request, isOpen: true, notice: undefined });
