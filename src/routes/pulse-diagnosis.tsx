export { PulseDiagnosisScreen as default } from '@/inquiry/pulse/PulseDiagnosisScreen';
