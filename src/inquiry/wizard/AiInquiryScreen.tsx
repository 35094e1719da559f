import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { Screen } from '@/core/screen/Screen';
import { PaletteScope } from '@/core/theme/PaletteScope';

import { INQUIRY_GRADIENT, INQUIRY_PALETTE } from '../look/inquiryPalette';
import { resetInquiryPreprocess } from '../preparedQuestions';

import { InquirySteps } from './InquirySteps';
import { StoredReport } from './StoredReport';

/** A new inquiry, or the report of an earlier one. */
export function AiInquiryScreen() {
  const { reportId } = useSafeSearchParams<'/ai-inquiry'>();
  const router = useSafeRouter();
  const restart = () => {
    resetInquiryPreprocess();
    router.replace('/ai-inquiry');
  };
  return (
    <Night>
      {reportId ? <StoredReport key={reportId} reportId={reportId} onRestart={restart} /> : <InquirySteps />}
    </Night>
  );
}

function Night({ children }: { children: ReactNode }) {
  return (
    <PaletteScope dark={INQUIRY_PALETTE}>
      <View style={styles.page}>
        <LinearGradient colors={INQUIRY_GRADIENT} style={StyleSheet.absoluteFill} />
        <Screen
          scrollable
          backgroundColor="transparent"
          statusBarStyle="light"
          safeAreaEdges={['top', 'bottom']}
        >
          {children}
        </Screen>
      </View>
    </PaletteScope>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: INQUIRY_GRADIENT[0] } });
