import { StyleSheet } from 'react-native';

import { API } from '@/core/config/deployment';
import { PictureView } from '@/core/screen/PictureView';

export function AppLogo() {
  return <PictureView source={`${API}/assets/app-logo.png`} style={styles.logo} transition={300} />;
}

const styles = StyleSheet.create({ logo: { width: 72, height: 72, borderRadius: 36 } });
