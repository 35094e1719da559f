export { AppAutomationRedirect as default } from '@/automation/centre/AppAutomationRedirect';
