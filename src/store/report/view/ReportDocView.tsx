import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { LongList } from '@/core/screen/lists/LongList';
import { CONTENT_MAX_W, REACH } from '@/core/theme/responsive';

import { P } from '../content/palette';
import type { ReportDoc } from '../model/reportDoc';
import { reportBlocks } from './reportBlocks';

type ReportDocViewProps = {
  doc: ReportDoc;
  /** Where the report was published; nothing before that. */
  shareUrl?: string;
  /** Stands above the sheet and scrolls with it. */
  children?: ReactElement;
};

/** The report as one long sheet to read on the screen, whose blocks are drawn as they come near. */
export function ReportDocView({ doc, shareUrl, children }: ReportDocViewProps) {
  const blocks = reportBlocks(doc, shareUrl?.replace(/(?<!\/)\/+$/, ''));
  return (
    <LongList
      data={blocks}
      keyExtractor={(_, i) => String(i)}
      getItemType={(_, i) => i}
      maxItemsInRecyclePool={0}
      ListHeaderComponent={children}
      renderItem={({ item, index }) => (
        <View style={[styles.sheet, index === 0 && styles.top, index === blocks.length - 1 && styles.bottom]}>
          {item}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: CONTENT_MAX_W * REACH,
    paddingHorizontal: 18 * REACH,
    backgroundColor: P.paper,
  },
  top: { paddingTop: 18 * REACH, borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  bottom: { paddingBottom: 24 * REACH, borderBottomLeftRadius: 6, borderBottomRightRadius: 6 },
});
