export { SecondGenerationProvider } from './SecondGenerationProvider';
export { useColorMode } from './environment';
export { Box, type BoxProps } from './components/Box';
export { Text, type TextProps } from './components/Text';
