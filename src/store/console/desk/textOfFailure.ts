export const textOfFailure = (error: unknown): string =>
  (error instanceof Error && error.message) || '操作失败，请稍后重试。';
