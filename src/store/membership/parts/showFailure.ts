import { showAlert } from '@/core/dialogs/showAlert';

/** The stores' service gives its reason in words for the user. */
export const showFailure = (title: string, error: unknown) =>
  showAlert(title, error instanceof Error ? error.message : undefined);
