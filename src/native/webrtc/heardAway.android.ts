/** Android closes the microphone of an app that nobody looks at. */
export const IS_HEARD_AWAY = false;
