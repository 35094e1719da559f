export { ConfirmTicketScreen as default } from '@/store/membership/ConfirmTicketScreen';
