/** Whether the app says where somebody is heard: out loud or at the ear. */
export const CHOOSES_OUTPUT: boolean = true;
