import type { ComponentType } from 'react';
import { View } from 'react-native';
import { DynamicValue, makeStyles, palette, Typography, useDynamicValue } from '@/design-system/first';

type Props = {
  focused: boolean;
  icon: ComponentType<{ width: number; height: number; color: string; title: string }>;
  label: string;
};

const focusedColor = DynamicValue(palette.primaryPurple, palette.white);
const quietColor = DynamicValue(palette.codGray60, palette.codGray30);

export function Tab({ focused, icon: Icon, label }: Props) {
  const styles = useStyles();
  const color = useDynamicValue(focused ? focusedColor : quietColor);
  return (
    <View style={styles.tab}>
      <Icon width={24} height={24} color={color} title={label} />
      <Typography
        variant="xSmall"
        numberOfLines={1}
        maxFontSizeMultiplier={1}
        style={[styles.label, { color }]}
      >
        {label}
      </Typography>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  tab: { alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: 'Aeonik-Bold', fontWeight: '600' },
}));
