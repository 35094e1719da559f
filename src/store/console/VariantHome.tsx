import { Redirect } from 'expo-router';

import { VARIANT, type BuildVariant } from '@/core/config/variant';

import { AutoApp } from './car/AutoApp';
import { MerchantViroza } from './MerchantViroza';

const HOMES: Record<BuildVariant, () => React.ReactNode> = {
  viroza: MerchantViroza,
  auto: AutoApp,
  // The phone app begins with its tabs.
  standard: () => <Redirect href="/" />,
};

/** The first screen of the editions that are no phone app. */
export function VariantHome() {
  const Home = HOMES[VARIANT];
  return <Home />;
}
