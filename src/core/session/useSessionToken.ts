import { needsRenewal } from './authClient';
import { useAuth } from './AuthProvider';

/** The access token, once the service will take it: a session from storage is often past its end and soon renewed. */
export function useSessionToken(): string | undefined {
  const { session } = useAuth();
  return session && !needsRenewal(session) ? session.access_token : undefined;
}
