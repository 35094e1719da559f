export { OfficerInviteScreen as default } from '@/profile/officer/OfficerInviteScreen';
