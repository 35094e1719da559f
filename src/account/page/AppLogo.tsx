import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { API } from '@/core/config/deployment';

export function AppLogo() {
  return <Image source={`${API}/assets/app-logo.png`} style={styles.logo} transition={300} />;
}

const styles = StyleSheet.create({ logo: { width: 72, height: 72, borderRadius: 36 } });
