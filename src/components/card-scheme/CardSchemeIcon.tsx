import { Circle, Path, Rect, Svg } from '@/design-system/svg';
import { colors, colorsCommon } from '@/design-system/tokens';

const VISA = (
  <Path
    d="M8.5 10l1.8 8 4.2-8M18 10l-1.7 8M24.8 10.8c-1.2-1.1-4.4-1-4.4.8 0 2 3.4 1.5 3.2 3.7-.2 2.3-3.4 2.1-4.7.9M24.8 18l4.6-8 1.7 8M26.6 15.4h3.9"
    stroke={colors.cyan800}
    strokeWidth={2.2}
    strokeLinejoin="round"
  />
);

const MASTERCARD = (
  <>
    <Circle cx={15.5} cy={14} r={7} fill={colors.red500} />
    <Circle cx={24.5} cy={14} r={7} fill={colors.gold400} />
    <Path d="M20 8.64a7 7 0 0 1 0 10.72a7 7 0 0 1 0 -10.72z" fill={colors.gold500} />
  </>
);

export const CardSchemeIconTest = {
  Visa: 'card-scheme-icon-visa',
  Mastercard: 'card-scheme-icon-mastercard',
};

const logos: Partial<Record<string, { name: keyof typeof CardSchemeIconTest; drawing: typeof VISA }>> = {
  visa: { name: 'Visa', drawing: VISA },
  mastercard: { name: 'Mastercard', drawing: MASTERCARD },
};

/** The API writes schemes in capitals for bills and in small letters for the cashback card. */
type Props = { scheme: string; width?: number; height?: number };

/** The logo of a card scheme on a small white card, the same in light and dark mode. */
export function CardSchemeIcon({ scheme, width = 40, height = 28 }: Props) {
  const logo = logos[`${scheme}`.toLowerCase()];
  if (!logo) return null;
  return (
    <Svg
      viewBox="0 0 40 28"
      width={width}
      height={height}
      title={logo.name}
      testID={CardSchemeIconTest[logo.name]}
    >
      <Rect
        x={0.5}
        y={0.5}
        width={39}
        height={27}
        rx={5}
        fill={colorsCommon.brandWhite}
        stroke={colors.grey100}
      />
      {logo.drawing}
    </Svg>
  );
}
