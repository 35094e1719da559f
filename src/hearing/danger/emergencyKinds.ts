/** What can be the matter when somebody needs help now. */
export type EmergencyKind =
  /** Somebody has hurt or poisoned themselves. */
  | 'harmed'
  | 'selfHarm'
  | 'violence'
  | 'choking'
  | 'allergy'
  | 'electric'
  | 'drowning'
  | 'seizure'
  | 'head'
  | 'unconscious'
  | 'chest'
  | 'stroke'
  | 'breath'
  | 'birth'
  /** A fever in the first three months of life. */
  | 'infant'
  | 'child'
  | 'poisoned'
  | 'gas'
  | 'snake'
  | 'swallowed'
  | 'burn'
  /** Something got into an eye, or wounded it. */
  | 'eye'
  /** By an animal, or a sting. */
  | 'bite'
  | 'cold'
  | 'lowSugar'
  | 'bleeding'
  /** Blood where none belongs. */
  | 'blood'
  | 'fall'
  | 'heat'
  | 'acute'
  /** A measured value that sends to hospital by itself. */
  | 'reading';
