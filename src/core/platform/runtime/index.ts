// The phone's engine lacks URL parsing, text decoding and readable streams; the first import installs them.
import 'expo';
import 'react-native-get-random-values';
