const LOCKED =
  /^(life-archive(?!-emergency-card)|life-index|current-state|menstrual|vital-(checkup|measure)|inquiry-history|pulse-diagnosis|wen-|body-manage|calorie|store-report)/;

/**
 * Whether the archive's lock stands before a screen: every page that tells of what was measured, eaten, asked or found.
 * The emergency card is for whoever helps its owner.
 */
export const isBehindLock = (routeName: string): boolean => LOCKED.test(routeName);
