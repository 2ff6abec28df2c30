import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** The least that the toolkit can show. */
registerRootComponent(() => <Text>Empty</Text>);
