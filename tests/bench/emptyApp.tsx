import { AppRegistry, Text } from 'react-native';
import { runInPage } from '../../src/core/platform/runtime/runInPage';
import record from '../../src/core/record.json';

AppRegistry.registerComponent(record.name, () => () => <Text>Empty</Text>);
if (typeof document !== 'undefined') {
  runInPage(record.name, document.getElementById('root')!);
}
