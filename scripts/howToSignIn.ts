import type { BuildVariant } from '@/core/config/variant';

import { SAMPLE_USER } from '../server/sampleUser';
import { hasSamples } from '../server/start/startAsTold';

/** What to type at the login; the mirror asks for none. */
export function tellHowToSignIn(variant: BuildVariant) {
  if (variant === 'viroza' || !hasSamples()) return;
  const { phone, email, password } = SAMPLE_USER;
  console.log(`  Sign in with ${phone} (the code appears here) or with ${email} and ${password}.\n`);
}
