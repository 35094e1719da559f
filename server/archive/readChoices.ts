const MOST_CHOICES = 200;
const LONGEST_NAME = 60;

/** What was chosen for each name; undefined where anything else was sent. Names that only the app knows are kept. */
export function readChoices<Choice>(
  sent: unknown,
  offered: readonly Choice[],
): Record<string, Choice> | undefined {
  if (typeof sent !== 'object' || sent === null || Array.isArray(sent)) return undefined;
  const entries = Object.entries(sent);
  const isRead = entries.every(([name, choice]) => name.length <= LONGEST_NAME && offered.includes(choice));
  return isRead && entries.length <= MOST_CHOICES ? Object.fromEntries(entries) : undefined;
}
