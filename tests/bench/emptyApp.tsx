import { AppRegistry, Text } from 'react-native';

AppRegistry.registerComponent('empty', () => () => <Text>Empty</Text>);
AppRegistry.runApplication('empty', { rootTag: document.getElementById('root') });
