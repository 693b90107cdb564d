import { useEffect, useState } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import { getImageSize } from './imageSize';

type Props = {
  uri: string;
  maxWidth: number;
  width?: number;
  height?: number;
  alt?: string;
  style?: StyleProp<ViewStyle>;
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
    // Only a maximum, since lists are narrower than the article.
    <View style={[{ maxWidth: size.width }, style]}>
      <Image
        source={{ uri }}
        alt={alt}
        // The browser ignores `alt`.
        aria-label={alt}
        resizeMode="contain"
        style={{ width: '100%', aspectRatio: size.width / size.height, borderRadius: 12 }}
      />
    </View>
  );
}
