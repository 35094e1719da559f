export { FamilyInviteScreen as default } from '@/social/invite/FamilyInviteScreen';
