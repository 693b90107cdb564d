/*
 * Draws a 48 by 48 frame with the photo in it, provided the file is an image, has a preview and
 * hasn't failed to load. Otherwise the same frame holds a document icon.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import { type PickedFile, usePreview } from '@/core/platform/file-picker';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { DocumentIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';

/** A small picture of an attached photo. Other files, and photos that can't be shown, have an icon. */
export function AttachmentPicture({ file }: { file: PickedFile }) {
  const styles = useStyles();
  const uri = usePreview(file);
  // Nothing resets this, so after a failure the icon stays until the component is mounted anew.
  // `MessageForm` keys its rows by the file's address, so another file starts afresh.
  const [hasFailed, setFailed] = useState(false);
  const isShown = file.type.startsWith('image/') && uri && !hasFailed;
  return (
    <View style={styles.frame}>
      {isShown ? (
        <Image source={{ uri }} alt="" style={styles.photo} onError={() => setFailed(true)} />
      ) : (
        <DocumentIcon />
      )}
    </View>
  );
}

const useStyles = makeDynamicStyles(() => ({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: DynamicValue(colors.purple100, colorsDark.grey300),
  },
  photo: { width: 48, height: 48 },
}));
