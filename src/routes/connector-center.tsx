export { ConnectorCenterScreen as default } from '@/automation/centre/ConnectorCenterScreen';
