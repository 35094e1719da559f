/** Why an answer is as it is: whoever decides something says so here, and `npm run why` alone listens. */
let told: Map<string, string> | undefined;

/** What is told last of one thing holds; what came to nothing is undefined. */
export function because(what: string, why: () => string | undefined): void {
  const reason = told && why();
  if (reason) told?.set(what, reason);
}

export async function withReasons<Result>(
  run: () => Promise<Result>,
): Promise<{ result: Result; reasons: ReadonlyMap<string, string> }> {
  const reasons = (told = new Map<string, string>());
  try {
    return { result: await run(), reasons };
  } finally {
    told = undefined;
  }
}
