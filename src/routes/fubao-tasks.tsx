export { FubaoTasksScreen as default } from '@/points/tasks/FubaoTasksScreen';
