export { SystemDialog as LayerFrame } from './SystemDialog';
