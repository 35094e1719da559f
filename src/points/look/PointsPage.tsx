import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { PointsLook } from './PointsLook';

type PointsPageProps = {
  title: string;
  right?: ReactNode;
  /** Between the parts of the page. */
  gap?: number;
  children: ReactNode;
  /** What lies over the page and keeps its place while that scrolls. */
  above?: ReactNode;
};

/** A page about points that scrolls as a whole. */
export const PointsPage = ({ title, right, gap = 16, children, above }: PointsPageProps) => (
  <PointsLook>
    <Screen>
      <PageHeader title={title} right={right} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.page, { gap }]}>
        {children}
      </ScrollView>
      {above}
    </Screen>
  </PointsLook>
);

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingTop: 6,
  },
});
