export { PulseDiagnosisRecordsScreen as default } from '@/inquiry/records/PulseDiagnosisRecordsScreen';
