import { FormMessage } from '@/account/page/FormMessage';
import { Button } from '@/core/screen/Button';

import { AgreementRow } from './AgreementRow';
import type { useAccountForm } from './useAccountForm';

type SubmitPartProps = { page: ReturnType<typeof useAccountForm>; label: string; onPress: () => void };

/** The end of both forms: what came of the last attempt, the next one, and what it agrees to. */
export function SubmitPart({ page, label, onPress }: SubmitPartProps) {
  return (
    <>
      <FormMessage text={page.message} tone={page.isDone ? 'safe' : 'danger'} />
      <Button label={label} busy={page.isBusy} onPress={onPress} />
      <AgreementRow isAgreed={page.form.isAgreed} onChange={(isAgreed) => page.change({ isAgreed })} />
    </>
  );
}
