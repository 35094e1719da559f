import type { SQLInputValue } from 'node:sqlite';

/** The one way of a value into a statement: its text only ever holds the name. */
export function openBindings(userId: string | null) {
  const values: Record<string, SQLInputValue> = { me: userId };
  let count = 0;
  return {
    values,
    bind(value: SQLInputValue): string {
      const name = `value${(count += 1)}`;
      values[name] = value;
      return `:${name}`;
    },
  };
}

export type Bind = ReturnType<typeof openBindings>['bind'];
