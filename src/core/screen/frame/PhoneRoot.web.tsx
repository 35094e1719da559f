import type { ReactNode } from 'react';

/** A browser needs neither, and is spared a megabyte at the start. */
export const PhoneRoot = ({ children }: { children: ReactNode }) => children;
