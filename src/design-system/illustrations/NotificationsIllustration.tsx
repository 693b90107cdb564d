import { Circle, Path } from '@/design-system/svg';
import { illustration } from './illustration';

/** A bell with nothing to tell. */
export const NotificationsIllustration = illustration(200, 160, ({ ground, purple, cyan, pink, accent }) => (
  <>
    <Circle cx={100} cy={82} r={74} fill={ground} />
    <Path
      d="M86 124a14 14 0 0 0 28 0z"
      fill={accent}
      stroke={accent}
      strokeWidth={4}
      strokeLinejoin="round"
    />
    <Path d="M100 20v12" stroke={cyan} strokeWidth={12} strokeLinecap="round" />
    <Path
      d="M100 32c-24 0-38 17-38 42 0 26-5 32-14 42h104c-9-10-14-16-14-42 0-25-14-42-38-42z"
      fill={purple}
      stroke={purple}
      strokeWidth={10}
      strokeLinejoin="round"
    />
    <Path d="M80 78c0-14 6-24 16-27" stroke={pink} strokeWidth={7} strokeLinecap="round" />
    <Path
      d="M34 52c-5 9-7 18-7 28M166 52c5 9 7 18 7 28"
      stroke={cyan}
      strokeWidth={7}
      strokeLinecap="round"
    />
  </>
));
