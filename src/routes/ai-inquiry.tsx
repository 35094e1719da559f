export { AiInquiryScreen as default } from '@/inquiry/wizard/AiInquiryScreen';
