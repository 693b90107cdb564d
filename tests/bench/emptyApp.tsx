import { AppRegistry, Text } from 'react-native';
import record from '../../src/core/record.json';

AppRegistry.registerComponent(record.name, () => () => <Text>Empty</Text>);
if (typeof document !== 'undefined') {
  AppRegistry.runApplication(record.name, { rootTag: document.getElementById('root') });
}
