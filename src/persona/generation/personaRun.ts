import type { PersonaGenEvent } from './personaApi';

/** How far a painting is. Titles of stages are source texts. */
export type PersonaRunState = {
  stages: readonly { id: string; title: string }[];
  logs: readonly string[];
  percent: number;
  error: string;
};

export const EMPTY_PERSONA_RUN: PersonaRunState = { stages: [], logs: [], percent: 0, error: '' };

/** What an event adds to what is known of a painting. */
export function withPersonaEvent<Run extends PersonaRunState>(run: Run, event: PersonaGenEvent): Run {
  if (event.type === 'stages' && event.stages) return { ...run, stages: event.stages };
  if (event.type === 'log' && event.text) return { ...run, logs: [...run.logs, event.text] };
  if (event.type === 'progress') return { ...run, percent: event.percent ?? run.percent };
  if (event.type === 'error' && event.message) return { ...run, error: event.message };
  return run;
}
