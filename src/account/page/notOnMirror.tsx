import { Redirect } from 'expo-router';
import type { ComponentType } from 'react';

import { VARIANT } from '@/core/config/variant';

const ToFirstScreen = () => <Redirect href="/" />;

/** The mirror has no accounts of its own: there the way to such a page ends on the first screen. */
export const notOnMirror = (Page: ComponentType): ComponentType =>
  VARIANT === 'viroza' ? ToFirstScreen : Page;
