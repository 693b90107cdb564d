// The phones' JavaScript engine lacks URL parsing, text decoding and readable streams. The first import adds them.
import 'expo';
import 'react-native-get-random-values';
