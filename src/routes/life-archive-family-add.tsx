export { FamilyAddScreen as default } from '@/family/member/FamilyAddScreen';
