import type { User } from '@supabase/supabase-js';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';

import * as operations from './authOperations';
import { createSessionKeeper, type SessionState } from './sessionKeeper';

export type { AuthResult } from './authOperations';

type Operations = typeof operations;

/** The operations keep their identity for as long as the app runs. */
export interface AuthContextValue extends SessionState, Operations {
  user: User | null;
  isAuthenticated: boolean;
  isLoading: boolean;
  signOut: () => Promise<void>;
}

const AuthContext = createContext<AuthContextValue | null>(null);

const UNKNOWN: SessionState = { session: null, isInitialized: false, bootstrapError: null, lastSignOutAt: 0 };

/** Owns the user's login for the whole app. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState(UNKNOWN);
  const [keeper] = useState(() =>
    createSessionKeeper((change) => setState((previous) => ({ ...previous, ...change }))),
  );
  useEffect(() => keeper.start(), [keeper]);

  const user = state.session?.user ?? null;
  const value: AuthContextValue = {
    ...state,
    ...operations,
    user,
    isAuthenticated: user !== null,
    isLoading: !state.isInitialized,
    signOut: keeper.signOut,
  };
  return <AuthContext value={value}>{children}</AuthContext>;
}

export function useAuth(): AuthContextValue {
  const auth = use(AuthContext);
  if (!auth) throw new Error('useAuth must be used within AuthProvider');
  return auth;
}
