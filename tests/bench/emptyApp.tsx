/*
 * Registers an app that draws a single text, and starts it right away where a `document` exists.
 */
import { AppRegistry, Text } from 'react-native';
import { runInPage } from '../../src/app/platform/runtime/runInPage';
import record from '../../src/app/record.json';

AppRegistry.registerComponent(record.name, () => () => <Text>Empty</Text>);
if (typeof document !== 'undefined') {
  runInPage(record.name, document.getElementById('root')!);
}
