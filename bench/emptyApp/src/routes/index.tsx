import { Text } from 'react-native';

export default function Empty() {
  return <Text>空</Text>;
}
