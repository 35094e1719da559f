import { useFonts } from 'expo-font';

import { PlainText } from '@/core/screen/text/PlainText';

import { useRichPalette } from '../richPalette';

/** A bold serif of the few characters that the titles are made of. */
const FACE = { AnalysisTitles: require('./analysisTitles.otf') };

/** The name of an analysis, as a book would print it. */
export function AnalysisTitle({ text, fontSize }: { text: string; fontSize: number }) {
  const colors = useRichPalette();
  const [isLoaded] = useFonts(FACE);
  const size = Math.round(fontSize * 2.5);
  const face = isLoaded ? { fontFamily: 'AnalysisTitles' } : { fontWeight: '800' as const };
  return (
    <PlainText
      role="heading"
      style={[
        face,
        { color: colors.text, fontSize: size, lineHeight: Math.round(fontSize * 3.25), letterSpacing: 1 },
      ]}
    >
      {text}
    </PlainText>
  );
}
