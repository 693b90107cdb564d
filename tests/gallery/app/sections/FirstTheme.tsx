/*
 * Draws a swatch and a path for the colours found in the palette and in the current theme, one
 * sample for each top-level set. listColors walks a set of any depth and flattens it to pairs of
 * path and colour, which also decide whether the set is shown at all.
 */
import { View } from 'react-native';
import { palette, Typography, useTheme } from '@/design-system/first';
import { Sample } from '../Sample';

/** Lists all colours in a record, each with its path. */
function listColors(record: object, path = ''): [string, string][] {
  // For example, `{ grey: { 100: '#eee' }, size: 4 }` gives `[['grey.100', '#eee']]`: the nested
  // call gets the path `grey.`, and the 4 yields an empty list that flatMap drops.
  return Object.entries(record).flatMap(([name, value]): [string, string][] => {
    if (typeof value === 'object') return listColors(value, `${path}${name}.`);
    // Accepts what starts with `#` or is exactly `transparent`. Colours in another notation, such
    // as `rgba(...)`, are left out.
    return /^#|^transparent$/.test(value) ? [[path + name, value]] : [];
  });
}

/**
 * The palette comes first and the theme's own sets follow. Sets without a colour are filtered out,
 * as they would leave a title with nothing below it.
 */
export function FirstTheme() {
  return Object.entries({ palette, ...useTheme() })
    .filter(([, set]) => typeof set === 'object' && listColors(set).length > 0)
    .map(([name, set]) => (
      <Sample key={name} title={name}>
        {listColors(set as object).map(([path, color]) => (
          <View key={path} style={{ flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 }}>
            <View style={{ width: 48, height: 24, borderRadius: 8, backgroundColor: color }} />
            <Typography variant="small">{path}</Typography>
          </View>
        ))}
      </Sample>
    ));
}
