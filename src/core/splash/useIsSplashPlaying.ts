import { create } from 'zustand';

/** Dialogs that open by themselves wait: they would lie above the splash. */
export const useIsSplashPlaying = create<boolean>(() => false);
