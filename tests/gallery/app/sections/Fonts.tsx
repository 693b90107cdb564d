/*
 * Shows the same line of text in several combinations of font family, weight, size and line
 * height, using React Native's plain Text so that no design-system component changes the face. The
 * text mixes digits, a pound sign and accented letters, which show whether a face has those
 * glyphs.
 */
import { Text } from 'react-native';
import { useColorModeValue } from '@/design-system/mode/colorMode';
import { colors, colorsDark } from '@/design-system/tokens';
import { Sample } from '../Sample';

/**
 * The joined values are both React key and title, so two equal entries would clash.
 * WorkSans-Regular may stand here twice because `16,24` and `11,16` differ.
 */
const FACES = [
  { fontFamily: 'Aeonik-Bold', fontWeight: '600', fontSize: 32, lineHeight: 40 },
  { fontFamily: 'Aeonik', fontWeight: '700', fontSize: 18, lineHeight: 24 },
  { fontFamily: 'WorkSans-Regular', fontSize: 16, lineHeight: 24 },
  { fontFamily: 'WorkSans-Medium', fontSize: 16, lineHeight: 24 },
  { fontFamily: 'WorkSans-SemiBold', fontWeight: '600', fontSize: 16, lineHeight: 24 },
  { fontFamily: 'Work Sans', fontWeight: '400', fontSize: 14, lineHeight: 20 },
  { fontFamily: 'Work Sans', fontWeight: '500', fontSize: 14, lineHeight: 20 },
  { fontFamily: 'Work Sans', fontWeight: '700', fontSize: 14, lineHeight: 20 },
  { fontFamily: 'WorkSans-Regular', fontSize: 11, lineHeight: 16 },
] as const;

export function Fonts() {
  // The same token name is read from either set, so the text follows the colour mode.
  const { grey1000: color } = useColorModeValue() === 'dark' ? colorsDark : colors;
  return FACES.map((face) => (
    <Sample key={Object.values(face).join()} title={Object.values(face).join(' ')}>
      <Text style={[face, { color }]}>Your next bill of £128.46 is due on 14 March, Zoë Łukasz</Text>
    </Sample>
  ));
}
