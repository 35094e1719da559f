export { FamilyEditScreen as default } from '@/family/member/FamilyEditScreen';
