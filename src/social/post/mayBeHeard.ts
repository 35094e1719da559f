/** Whether a video may begin with its sound by itself. */
export const mayBeHeard = (): boolean => true;
