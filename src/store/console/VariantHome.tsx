import { VARIANT, type BuildVariant } from '@/core/config/variant';

import { AutoApp } from './car/AutoApp';
import { MerchantViroza } from './MerchantViroza';

const HOMES: Record<BuildVariant, (() => React.ReactNode) | null> = {
  viroza: MerchantViroza,
  auto: AutoApp,
  // The phone app begins with its tabs.
  standard: null,
};

/** The first screen of the editions that are no phone app. */
export function VariantHome() {
  const Home = HOMES[VARIANT];
  return Home && <Home />;
}
