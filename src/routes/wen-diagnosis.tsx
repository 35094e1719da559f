export { WenDiagnosisScreen as default } from '@/inquiry/listening/WenDiagnosisScreen';
