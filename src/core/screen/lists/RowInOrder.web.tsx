import { useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';

/**
 * A browser's reader and its tab key follow the page's own order, and rows come into it as they are drawn. So each that is
 * drawn puts all of them in the order in which they stand.
 */
export function RowInOrder({ ref, index, ...row }: ViewProps & { ref: Ref<ViewInstance>; index: number }) {
  const own = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => own.current!);
  useLayoutEffect(() => {
    const rows = (own.current as unknown as HTMLElement).parentElement;
    if (rows) putInOrder(rows);
  }, [index]);
  return <View ref={own} {...row} {...{ dataSet: { row: index } }} />;
}

function putInOrder(rows: HTMLElement) {
  const inOrder = [...rows.children].sort((a, b) => placeOf(a) - placeOf(b));
  inOrder.forEach((row, place) => {
    const here = rows.children[place];
    // Newer browsers can leave the focus where it is.
    const move = 'moveBefore' in rows ? rows.moveBefore : (rows as HTMLElement).insertBefore;
    if (here !== row) move.call(rows, row, here);
  });
}

const placeOf = (row: Element) => Number((row as HTMLElement).dataset.row);
