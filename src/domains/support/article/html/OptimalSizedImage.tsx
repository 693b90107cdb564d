import { useEffect, useState } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { getImageSize } from './imageSize';

type Props = {
  uri: string;
  maxWidth: number;
  width?: number;
  height?: number;
  alt?: string;
  style?: StyleProp<ImageStyle>;
};

/** A picture that takes no room until its size is known. */
export function OptimalSizedImage({ uri, maxWidth, width = 0, height = 0, alt, style }: Props) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  useEffect(() => {
    let isWanted = true;
    void getImageSize(uri, maxWidth, width, height).then((answer) => isWanted && setSize(answer));
    return () => {
      isWanted = false;
    };
  }, [uri, maxWidth, width, height]);
  if (!size.width || !size.height) return null;
  return (
    <Image
      source={{ uri }}
      alt={alt}
      resizeMode="contain"
      style={[{ maxWidth, borderRadius: 12 }, size, style]}
    />
  );
}
