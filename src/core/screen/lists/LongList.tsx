// The one place that may use it: here its rows are read in their order.
// eslint-disable-next-line no-restricted-imports
import { FlashList } from '@shopify/flash-list';

import { RowInOrder } from './RowInOrder';

/** A list of which only what is near the screen is drawn. */
export const LongList = ((list) => (
  <FlashList CellRendererComponent={RowInOrder} {...list} />
)) as typeof FlashList;
