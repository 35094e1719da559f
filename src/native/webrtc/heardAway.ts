/** Whether somebody in a call is still heard while another app is open. */
export const IS_HEARD_AWAY: boolean = true;
