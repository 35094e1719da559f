import './barcodeDetector';

import { CameraView, type BarcodeType, type CameraViewProps } from 'expo-camera';
import { useEffect, useRef, type Ref } from 'react';

import type { ScannedCode } from './readCodes';

const ALL_TYPES: BarcodeType[] = [
  'qr',
  'aztec',
  'codabar',
  'code39',
  'code93',
  'code128',
  'datamatrix',
  'ean8',
  'ean13',
  'itf14',
  'pdf417',
  'upc_a',
  'upc_e',
];

type CodeCameraProps = Omit<CameraViewProps, 'barcodeScannerSettings' | 'onBarcodeScanned'> & {
  ref?: Ref<CameraView>;
  types?: BarcodeType[];
  /** Is told of each code in sight, again and again; without it nothing is looked for. */
  onCode?: (code: ScannedCode) => void;
};

/** A live camera that reads codes. */
export function CodeCamera({ types = ALL_TYPES, onCode, ...camera }: CodeCameraProps) {
  // A browser's camera goes on calling the function that it was first given.
  const latest = useRef(onCode);
  useEffect(() => {
    latest.current = onCode;
  }, [onCode]);
  return (
    <CameraView
      {...camera}
      barcodeScannerSettings={{ barcodeTypes: types }}
      onBarcodeScanned={onCode && (({ type, data }) => latest.current?.({ type, data }))}
    />
  );
}
