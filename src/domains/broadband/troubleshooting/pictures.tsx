import type { ReactNode } from 'react';
import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration, type Palette } from '@/design-system/illustrations/illustration';

// Illustrations of routers, sockets and cables. They are composed of shared parts.

type At = { x: number; y: number; palette: Palette };

const Plate = ({ x, y, palette, children }: At & { children?: ReactNode }) => (
  <>
    <Rect
      x={x}
      y={y}
      width={84}
      height={84}
      rx={12}
      fill={palette.paper}
      stroke={palette.faint}
      strokeWidth={4}
    />
    {children}
  </>
);

/** A socket with one port in the middle. */
const Standard = ({ x, y, palette }: At) => (
  <Plate x={x} y={y} palette={palette}>
    <Rect x={x + 30} y={y + 34} width={24} height={20} rx={4} fill={palette.purple} />
  </Plate>
);

/** A socket with a small port for the router above a larger one for the phone. */
const Prefiltered = ({ x, y, palette }: At) => (
  <Plate x={x} y={y} palette={palette}>
    <Rect x={x + 33} y={y + 20} width={18} height={14} rx={3} fill={palette.cyan} />
    <Rect x={x + 28} y={y + 48} width={28} height={20} rx={4} fill={palette.purple} />
  </Plate>
);

const Filter = ({ x, y, palette }: At) => (
  <>
    <Rect
      x={x}
      y={y}
      width={48}
      height={60}
      rx={10}
      fill={palette.paper}
      stroke={palette.purple}
      strokeWidth={4}
    />
    <Rect x={x + 10} y={y + 12} width={12} height={10} rx={2} fill={palette.cyan} />
    <Rect x={x + 26} y={y + 12} width={12} height={10} rx={2} fill={palette.pink} />
  </>
);

const Router = ({ x, y, palette, lights }: At & { lights?: string }) => (
  <>
    <Path
      d={`M${x + 18} ${y}v-30M${x + 102} ${y}v-30`}
      stroke={palette.purple}
      strokeWidth={7}
      strokeLinecap="round"
    />
    <Rect x={x} y={y} width={120} height={54} rx={14} fill={palette.purple} />
    {[0, 1, 2].map((place) => (
      <Circle key={place} cx={x + 32 + 28 * place} cy={y + 27} r={7} fill={lights ?? palette.accent} />
    ))}
  </>
);

const Cable = ({ line, color }: { line: string; color: string }) => (
  <Path d={line} stroke={color} strokeWidth={8} strokeLinecap="round" strokeLinejoin="round" />
);

const Eero = ({ x, y, palette }: At) => (
  <>
    <Rect
      x={x}
      y={y}
      width={64}
      height={40}
      rx={18}
      fill={palette.paper}
      stroke={palette.faint}
      strokeWidth={4}
    />
    <Circle cx={x + 32} cy={y + 20} r={5} fill={palette.cyan} />
  </>
);

const picture = (width: number, height: number, draw: (palette: Palette) => ReactNode) =>
  illustration(width, height, (palette) => (
    <>
      <Rect x={0} y={0} width={width} height={height} rx={20} fill={palette.ground} />
      {draw(palette)}
    </>
  ));

export const FibreSocketIllustration = picture(118, 118, (palette) => (
  <Plate x={17} y={17} palette={palette}>
    <Circle cx={42} cy={42} r={6} fill={palette.cyan} />
    <Circle cx={62} cy={42} r={6} fill={palette.cyan} />
    <Cable line="M59 84v34" color={palette.accent} />
  </Plate>
));

export const TelephoneSocketIllustration = picture(123, 118, (palette) => (
  <Standard x={20} y={17} palette={palette} />
));

export const TwoPortsIllustration = picture(123, 118, (palette) => (
  <Prefiltered x={20} y={17} palette={palette} />
));

export const StandardSocketIllustration = picture(155, 161, (palette) => (
  <Standard x={36} y={38} palette={palette} />
));

export const PrefilteredSocketIllustration = picture(283, 145, (palette) => (
  <Prefiltered x={100} y={30} palette={palette} />
));

export const PackageIllustration = picture(320, 108, (palette) => (
  <>
    <Cable line="M30 34c0 50 60 50 60 0" color={palette.cyan} />
    <Rect x={132} y={26} width={40} height={44} rx={8} fill={palette.purple} />
    <Cable line="M152 70v16h40" color={palette.purple} />
    <Filter x={238} y={22} palette={palette} />
  </>
));

export const MicrofilterIllustration = picture(279, 172, (palette) => (
  <>
    <Standard x={40} y={44} palette={palette} />
    <Cable line="M82 88h76" color={palette.purple} />
    <Filter x={158} y={56} palette={palette} />
  </>
));

const connection = (width: number, height: number, isFiltered: boolean) =>
  picture(width, height, (palette) => {
    const top = (height - 84) / 2;
    const start = isFiltered ? 200 : 62;
    return (
      <>
        {isFiltered ? (
          <>
            <Standard x={24} y={top} palette={palette} />
            <Cable line={`M66 ${top + 44}h58`} color={palette.purple} />
            <Filter x={124} y={top + 12} palette={palette} />
          </>
        ) : (
          <Prefiltered x={24} y={top} palette={palette} />
        )}
        <Cable line={`M${isFiltered ? 140 : start + 4} ${top + 27}H${width - 30}`} color={palette.cyan} />
        <Cable
          line={`M${isFiltered ? 156 : start + 4} ${top + (isFiltered ? 34 : 58)}v20H${width - 60}`}
          color={palette.pink}
        />
      </>
    );
  });

export const FilteredCablesIllustration = connection(343, 183, true);
export const SocketCablesIllustration = connection(343, 135, false);
export const SocketCableIllustration = connection(278, 172, false);

export const SetupIllustration = picture(343, 183, (palette) => (
  <>
    <Standard x={24} y={50} palette={palette} />
    <Cable line="M66 94v56h120v-30" color={palette.cyan} />
    <Router x={190} y={70} palette={palette} />
  </>
));

export const PowerIllustration = picture(343, 107, (palette) => (
  <>
    <Rect x={30} y={28} width={52} height={52} rx={10} fill={palette.paper} />
    <Circle cx={48} cy={54} r={4} fill={palette.purple} />
    <Circle cx={64} cy={54} r={4} fill={palette.purple} />
    <Cable line="M82 54h116" color={palette.accent} />
    <Router x={198} y={38} palette={palette} />
  </>
));

export const EeroAppIllustration = picture(180, 90, (palette) => (
  <>
    <Rect x={34} y={10} width={40} height={70} rx={8} fill={palette.purple} />
    <Circle cx={54} cy={45} r={10} fill={palette.cyan} />
    <Eero x={94} y={26} palette={palette} />
  </>
));

export const EerosIllustration = picture(266, 120, (palette) => (
  <>
    <Eero x={52} y={40} palette={palette} />
    <Eero x={150} y={40} palette={palette} />
  </>
));

export const EthernetCableIllustration = picture(266, 130, (palette) => (
  <>
    <Cable line="M70 66c40-50 80 50 126 0" color={palette.accent} />
    <Rect x={36} y={50} width={36} height={30} rx={6} fill={palette.purple} />
    <Rect x={194} y={50} width={36} height={30} rx={6} fill={palette.purple} />
  </>
));

/** A close-up of a router's light. */
const light = (colorOf: (palette: Palette) => string, isOn = true) =>
  illustration(150, 60, (palette) => (
    <>
      <Rect x={0} y={0} width={150} height={60} rx={16} fill={palette.purple} />
      {isOn && <Circle cx={75} cy={30} r={22} fill={colorOf(palette)} opacity={0.3} />}
      <Circle cx={75} cy={30} r={12} fill={isOn ? colorOf(palette) : palette.faint} />
    </>
  ));

// The same colours in dark mode, since customers compare them with their router.
export const GreenLightIllustration = light(() => '#2ecc71');
export const OrangeLightIllustration = light(() => '#ff9f1c');
export const RedLightIllustration = light(() => '#ff4d4f');
export const LightOffIllustration = light(({ faint }) => faint, false);
