export { ConnectorDetailScreen as default } from '@/automation/detail/ConnectorDetailScreen';
