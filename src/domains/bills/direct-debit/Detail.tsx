import { View } from 'react-native';
import { Typography } from '@/design-system/first';

type Props = { label: string; value?: string | null; testID?: string };

/** A detail of a bank account, with its label. */
export const Detail = ({ label, value, testID }: Props) => (
  <View accessible>
    <Typography variant="small">{label}</Typography>
    <Typography variant="bodyHighlight" testID={testID}>
      {value}
    </Typography>
  </View>
);
