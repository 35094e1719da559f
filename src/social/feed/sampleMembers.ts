/** How the ids of those members begin who are not people: what they answer is made on each device. */
export const SAMPLE_MEMBER = '00000000-0000-0000-0000-';
