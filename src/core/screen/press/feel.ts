import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

const STRENGTHS = { light: ImpactFeedbackStyle.Light, medium: ImpactFeedbackStyle.Medium };

/** Lets the hand feel that something has begun or ended. Devices without a motor refuse. */
export const feel = (strength: keyof typeof STRENGTHS): void =>
  void impactAsync(STRENGTHS[strength]).catch(() => {});
