// The one place that may use it: everything else is a layer.
// eslint-disable-next-line no-restricted-imports
import { Modal, type ModalProps } from 'react-native';

export type LayerFrameProps = Pick<ModalProps, 'aria-label' | 'children'> & { onRequestClose?: () => void };

/** Without it an iPhone that is held sideways would turn the app upright. */
const EVERY_WAY: ModalProps['supportedOrientations'] = ['portrait', 'portrait-upside-down', 'landscape'];

/** What the system puts over the whole screen, and what the back key and Escape reach. */
export const SystemDialog = (props: LayerFrameProps) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    supportedOrientations={EVERY_WAY}
    {...props}
  />
);
