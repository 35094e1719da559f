export { MetricDetailScreen as default } from '@/metric/MetricDetailScreen';
