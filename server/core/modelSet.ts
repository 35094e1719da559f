/** What whoever runs the service has set; without MODEL_URL there is no model. */
export function modelSet() {
  const { env } = process;
  return env.MODEL_URL
    ? {
        url: env.MODEL_URL,
        name: env.MODEL || 'default',
        key: env.MODEL_KEY || 'none',
        sees: env.MODEL_SEES === '1',
      }
    : undefined;
}
