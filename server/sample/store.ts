import { type Sample } from '../household/household';
import { SAMPLE_USER } from '../sampleUser';
import { createStore, joinStore } from '../stores/stores';

const fill: Sample = ({ records, userId }) => {
  const { id: storeId } = createStore(records, { store_name: '澄岚堂 · 静安店', phone: SAMPLE_USER.phone });
  joinStore(records, { userId, storeId, role: 'owner' });
};

export default fill;
