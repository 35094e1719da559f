import type { Account } from '../core/accounts';

export type UserCard = { nickname?: string; avatar?: string; constitution?: string; seal_key?: string };

/** The user of an auth reply. Its metadata is what the user's own profile says; no part of an address is a name. */
export function userRecord(account: Account, card: UserCard = {}) {
  const { id, phone, email, confirmed_at, created_at, updated_at, last_sign_in_at } = account;
  const provider = phone ? 'phone' : 'email';
  return {
    id,
    aud: 'authenticated',
    role: 'authenticated',
    email: email ?? '',
    phone: phone ?? '',
    confirmed_at,
    last_sign_in_at,
    app_metadata: { provider, providers: [provider] },
    user_metadata: {
      nickname: card.nickname || '澄岚道友',
      avatar_url: card.avatar,
      constitution: card.constitution,
      seal_key: card.seal_key,
    },
    identities: [
      {
        id,
        identity_id: id,
        user_id: id,
        provider,
        identity_data: { sub: id },
        created_at,
        updated_at,
        last_sign_in_at,
      },
    ],
    is_anonymous: false,
    created_at,
    updated_at,
  };
}
