import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

/** A phone keeps a list where it stood while another screen covers it. */
export function useListPlace<T>(_list: RefObject<FlashListRef<T> | null>): void {}
