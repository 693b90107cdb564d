/*
 * Each export is a drawing of fixed width and height made by picture, which paints the ground and
 * hands the palette down to the parts. Parts are placed in the drawing's own units, and the socket
 * and filter parts can be scaled as well. Nothing is measured at run time: ports, plugs and cable
 * paths meet only because their numbers agree, so a part that moves needs its cables and plugs
 * moved with it. SVG paints in source order, so a cable comes before the plug or device that hides
 * its end.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration, type Palette } from '@/design-system/illustrations/illustration';
import { colors } from '@/design-system/tokens';

// Illustrations of sockets, cables and routers. They are composed of shared parts.

type At = { x: number; y: number; palette: Palette };
/**
 * size is a scale factor and not a length: 1 keeps the numbers written in a part, and 1.25 makes a
 * socket of 88 units 110 wide.
 */
type Sized = At & { size?: number };

// The same colours in dark mode, since customers compare them with their router and its cables.
const GREEN = '#2ecc71';
const DSL_CABLE = colors.grey500;

/** The case of a device on the wall. */
const Case = ({ x, y, width, height, palette }: At & { width: number; height: number }) => (
  <>
    <Rect x={x} y={y + 5} width={width} height={height} rx={12} fill={palette.faint} />
    <Rect x={x} y={y} width={width} height={height} rx={12} fill={palette.paper} />
  </>
);

/**
 * One path holds all the strokes, 4 apart and 2 thick before scaling. A stroke is centred on its
 * line, so x is the middle of the first contact and not its left edge. In DslPort the lines are at
 * 5, 9, 13 and 17, so the ink runs from 4 to 18 and leaves 4 free on both sides of the 22 wide
 * port.
 */
const Contacts = ({ x, y, palette, size, count }: At & { size: number; count: number }) => (
  <Path
    d={Array.from({ length: count }, (_, place) => `M${x + 4 * size * place} ${y}v${5 * size}`).join('')}
    stroke={palette.accent}
    strokeWidth={2 * size}
  />
);

/** The larger port, for a phone. Its notch is at the side. */
const PhonePort = ({ x, y, palette, size = 1 }: Sized) => (
  <>
    <Rect
      x={x + 20 * size}
      y={y + 11 * size}
      width={20 * size}
      height={11 * size}
      rx={3 * size}
      fill={palette.purple}
    />
    <Rect x={x} y={y} width={34 * size} height={22 * size} rx={4 * size} fill={palette.purple} />
    <Contacts x={x + 7 * size} y={y + 4 * size} palette={palette} size={size} count={6} />
  </>
);

/** The smaller port, for the cable to the router. Its notch is below. */
const DslPort = ({ x, y, palette, size = 1 }: Sized) => (
  <>
    <Rect
      x={x + 6 * size}
      y={y + 11 * size}
      width={10 * size}
      height={8 * size}
      rx={2}
      fill={palette.purple}
    />
    <Rect x={x} y={y} width={22 * size} height={15 * size} rx={3 * size} fill={palette.purple} />
    <Contacts x={x + 5 * size} y={y + 3 * size} palette={palette} size={size} count={4} />
  </>
);

/** A master socket, 88 wide and high. The phone's port is in the lower half, between two screws. */
const MasterSocket = ({ x, y, palette, size = 1, children }: Sized & { children: ReactNode }) => (
  <>
    <Case x={x} y={y} width={88 * size} height={88 * size} palette={palette} />
    <Path d={`M${x} ${y + 36 * size}h${88 * size}`} stroke={palette.line} strokeWidth={3 * size} />
    <Circle cx={x + 12 * size} cy={y + 62 * size} r={3.5 * size} fill={palette.line} />
    <Circle cx={x + 76 * size} cy={y + 62 * size} r={3.5 * size} fill={palette.line} />
    <PhonePort x={x + 26 * size} y={y + 51 * size} palette={palette} size={size} />
    {children}
  </>
);

/**
 * The default for size has to be repeated here, because the slot is positioned with it too;
 * without it an omitted size would turn these coordinates into NaN. The slot runs from 34 to 54,
 * around the socket's middle at 44.
 */
const StandardSocket = ({ size = 1, ...at }: Sized) => (
  <MasterSocket {...at} size={size}>
    <Path
      d={`M${at.x + 34 * size} ${at.y + 18 * size}h${20 * size}`}
      stroke={at.palette.line}
      strokeWidth={6 * size}
      strokeLinecap="round"
    />
  </MasterSocket>
);

/**
 * The port is 22 wide and starts at 33, so it is centred in the 88. With its notch it ends at 28,
 * above the dividing line at 36.
 */
const PrefilteredSocket = ({ size = 1, ...at }: Sized) => (
  <MasterSocket {...at} size={size}>
    <DslPort x={at.x + 33 * size} y={at.y + 9 * size} palette={at.palette} size={size} />
  </MasterSocket>
);

/** A microfilter, 96 by 64, with a port labelled "DSL" and one labelled with a handset. */
function Filter({ x, y, palette, size = 1 }: Sized) {
  // Gives an absolute starting point: the offset is scaled first and the filter's position added
  // after. With x 158, y 50 and size 1, from(15, 11) is "M173 61".
  const from = (dx: number, dy: number) => `M${x + dx * size} ${y + dy * size}`;
  // Scales steps for the lower-case path commands, which are relative, so x and y must not be
  // added. The spaces let one call supply all the numbers of a curve.
  const by = (...steps: number[]) => steps.map((step) => step * size).join(' ');
  // as const keeps 'round' as a literal type. Otherwise it would widen to string, which a prop
  // that accepts only certain caps and joins refuses.
  const ink = { stroke: palette.purple, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  // The stem goes down from 15,11 to 15,21, the curve returns from 17,21 to 17,11, and z closes
  // the letter. Each letter opens with its own M, so the three strings can be joined into one
  // path.
  const d = `${from(15, 11)}v${by(10)}h${by(2)}c${by(7, 0, 7, -10, 0, -10)}z`;
  // The s command takes four numbers per curve, so these eight draw two curves, each continuing
  // smoothly from the last. The pen goes from 33,12 to 26,13.5, then to 33,18.5 and 26,20.
  const s = `${from(33, 12)}c${by(-2, -2, -7, -1, -7, 1.5)}s${by(7, 2, 7, 5, -5, 4, -7, 1.5)}`;
  const l = `${from(39, 11)}v${by(10)}h${by(5)}`;
  // An arch from 58,18 to 78,18, then a stroke 1 long under each end. With a width of 4 and round
  // caps these become blobs 5 wide, which thicken the ends of the handset.
  const handset = `${from(58, 18)}c${by(0, -7, 20, -7, 20, 0)}${from(58, 19)}h${by(1)}${from(77, 19)}h${by(1)}`;
  return (
    <>
      <Case x={x} y={y} width={96 * size} height={64 * size} palette={palette} />
      <Path d={d + s + l} {...ink} strokeWidth={2.5 * size} />
      <Path d={handset} {...ink} strokeWidth={4 * size} />
      <DslPort x={x + 18 * size} y={y + 31 * size} palette={palette} size={size} />
      <PhonePort x={x + 51 * size} y={y + 29 * size} palette={palette} size={size} />
    </>
  );
}

/**
 * The width stays 7 even beside scaled parts. Round caps reach 3.5 past both ends of the line, so
 * an end that should look connected has to lie well under a plug or device.
 */
const Cable = ({ line, color }: { line: string; color: string }) => (
  <Path d={line} stroke={color} strokeWidth={7} strokeLinecap="round" strokeLinejoin="round" />
);

/**
 * There is no scale here: width and height are final, so beside a scaled socket the caller works
 * out a smaller plug. The width must exceed 12, since the highlight is inset by 6 at both ends.
 */
type PlugProps = { x: number; y: number; width: number; height: number; color: string };

/** A plug that covers its port. */
const Plug = ({ x, y, width, height, color }: PlugProps) => (
  <>
    <Rect x={x} y={y} width={width} height={height} rx={4} fill={color} />
    <Path
      d={`M${x + 6} ${y + 6}h${width - 12}`}
      stroke="#ffffff"
      strokeOpacity={0.45}
      strokeWidth={3}
      strokeLinecap="round"
    />
  </>
);

/**
 * The antennas are painted first, so the body hides their lowest 10 units. They rise 26 above y,
 * and their caps 3.5 more, so y needs about 30 units of room above it.
 */
const Router = ({ x, y, palette }: At) => (
  <>
    <Path
      d={`M${x + 18} ${y + 10}v-36M${x + 102} ${y + 10}v-36`}
      stroke={palette.purple}
      strokeWidth={7}
      strokeLinecap="round"
    />
    <Rect x={x} y={y} width={120} height={54} rx={14} fill={palette.purple} />
    {[30, 60, 90].map((place) => (
      <Circle key={place} cx={x + place} cy={y + 27} r={6.5} fill={GREEN} />
    ))}
  </>
);

/**
 * With its shadow it is 64 by 44, the size to use when centring it.
 */
const Eero = ({ x, y, palette }: At) => (
  <>
    <Rect x={x} y={y + 4} width={64} height={40} rx={18} fill={palette.faint} />
    <Rect x={x} y={y} width={64} height={40} rx={18} fill={palette.paper} />
    <Circle cx={x + 32} cy={y + 26} r={4} fill={palette.cyan} />
  </>
);

/**
 * The ground is painted first because it fills the whole drawing and would cover anything before
 * it. Colours that should follow the theme have to come from the palette passed to draw.
 */
const picture = (width: number, height: number, draw: (palette: Palette) => ReactNode) =>
  illustration(width, height, (palette) => (
    <>
      <Rect x={0} y={0} width={width} height={height} rx={20} fill={palette.ground} />
      {draw(palette)}
    </>
  ));

/** The box at the end of a fibre line, which comes out of the wall. */
export const FibreSocketIllustration = picture(118, 118, (palette) => (
  <>
    <Circle cx={84} cy={107} r={6} fill={palette.line} />
    <Cable line="M36 84v13c0 7 4 10 10 10h38" color={palette.accent} />
    <Case x={13} y={18} width={92} height={66} palette={palette} />
    {[28, 42, 56].map((x) => (
      <Circle key={x} cx={x} cy={34} r={4} fill={GREEN} />
    ))}
    <Path d="M76 30h16M76 38h16" stroke={palette.line} strokeWidth={4} strokeLinecap="round" />
    <DslPort x={70} y={54} palette={palette} />
  </>
));

export const TelephoneSocketIllustration = picture(123, 118, (palette) => (
  <StandardSocket x={17.5} y={13} palette={palette} />
));

/**
 * The frame and position equal those of TelephoneSocketIllustration, so the two pictures differ
 * only in the upper half of the socket.
 */
export const TwoPortsIllustration = picture(123, 118, (palette) => (
  <PrefilteredSocket x={17.5} y={13} palette={palette} />
));

/**
 * At 1.25 the socket is 110 wide, which leaves 22.5 on both sides. The shadow stays 5 high, so the
 * height is 23 + 110 + 5 + 23 = 161.
 */
export const StandardSocketIllustration = picture(155, 161, (palette) => (
  <StandardSocket x={22.5} y={23} palette={palette} size={1.25} />
));

export const PrefilteredSocketIllustration = picture(283, 145, (palette) => (
  <PrefilteredSocket x={86.5} y={15} palette={palette} size={1.25} />
));

/**
 * The pins end at 40 and 36, below the top of the purple body at 34, so the body painted after
 * them hides their ends. The grey cable rises at 38 and 86, the middles of its two plugs.
 */
export const PackageIllustration = picture(320, 108, (palette) => (
  <>
    <Cable line="M38 34v16c0 40 48 40 48 0V34" color={DSL_CABLE} />
    <Plug x={28} y={20} width={20} height={24} color={DSL_CABLE} />
    <Plug x={76} y={20} width={20} height={24} color={DSL_CABLE} />
    <Path d="M140 26v14M164 26v14M152 18v18" stroke={palette.accent} strokeWidth={6} />
    <Cable line="M152 66v12c0 8 4 12 12 12h22" color={palette.purple} />
    <Rect x={130} y={34} width={44} height={40} rx={10} fill={palette.purple} />
    <Filter x={208} y={20} palette={palette} />
  </>
));

/**
 * The phone port with its notch covers 50 to 90 across and 81 to 103 down, and the plug overlaps
 * it by 2 on every side. The cable ends at 159,82, just inside the filter's left edge at half its
 * height.
 */
export const MicrofilterIllustration = picture(279, 172, (palette) => (
  <>
    <StandardSocket x={24} y={30} palette={palette} />
    <Cable line="M67 100v28c0 14 8 20 20 20h32c14 0 20-8 20-20V96c0-10 6-14 20-14" color={palette.purple} />
    <Plug x={48} y={79} width={44} height={26} color={palette.purple} />
    <Filter x={158} y={50} palette={palette} />
  </>
));

/** The cables of the router and the phone in a microfilter, which is plugged into a standard socket. */
export const FilteredCablesIllustration = picture(343, 183, (palette) => (
  <>
    <StandardSocket x={20} y={30} palette={palette} />
    <Cable line="M63 98v30c0 14 8 20 20 20h36c14 0 20-8 20-20V84c0-12 6-18 22-18" color={palette.purple} />
    <Plug x={44} y={79} width={44} height={26} color={palette.purple} />
    <Filter x={160} y={34} palette={palette} />
    <Cable line="M189 80v44c0 14 8 22 22 22h140" color={DSL_CABLE} />
    <Plug x={176} y={62} width={26} height={24} color={DSL_CABLE} />
    <Cable line="M229 80v16c0 14 8 22 22 22h100" color={palette.pink} />
    <Plug x={209} y={61} width={44} height={26} color={palette.pink} />
  </>
));

/** The cables of the router and the phone in a pre-filtered socket. */
const prefilteredCables = (width: number, height: number) =>
  picture(width, height, (palette) => {
    // 93 is the socket's 88 plus its shadow of 5, so this centres it: a height of 135 gives 21.
    // The cables start at 78 and are as long as the drawing is wide, so they run past its right
    // edge.
    const y = (height - 93) / 2;
    return (
      <>
        <PrefilteredSocket x={26} y={y} palette={palette} />
        <Cable line={`M78 ${y + 18}h${width}`} color={DSL_CABLE} />
        <Plug x={56} y={y + 5} width={28} height={26} color={DSL_CABLE} />
        <Cable line={`M78 ${y + 62}h${width}`} color={palette.pink} />
        <Plug x={50} y={y + 49} width={44} height={26} color={palette.pink} />
      </>
    );
  });

export const SocketCablesIllustration = prefilteredCables(343, 135);
/**
 * Shows both cables as well, in a narrower and taller frame, where y becomes 39.5.
 */
export const SocketCableIllustration = prefilteredCables(278, 172);

/**
 * Only the socket and the filter take the 0.85; plugs and cables are sized by hand to match. The
 * grey cable ends at 265,118, inside the router's body, which is painted last to hide it.
 */
export const FilteredSetupIllustration = picture(343, 183, (palette) => (
  <>
    <StandardSocket x={14} y={36} palette={palette} size={0.85} />
    <Cable line="M51 96v22c0 14 8 20 20 20h8c12 0 18-8 18-20V84c0-8 4-12 12-12" color={palette.purple} />
    <Plug x={34} y={78} width={38} height={23} color={palette.purple} />
    <Filter x={108} y={46} palette={palette} size={0.85} />
    <Cable line="M132 88v44c0 16 8 24 22 24h86c16 0 25-8 25-22v-16" color={DSL_CABLE} />
    <Plug x={121} y={70} width={23} height={22} color={DSL_CABLE} />
    <Router x={207} y={70} palette={palette} />
  </>
));

/**
 * The cable turns up at 252, the middle of the router, and stops at 114, inside its body. The
 * phone's port stays open.
 */
export const PrefilteredSetupIllustration = picture(343, 183, (palette) => (
  <>
    <PrefilteredSocket x={22} y={44} palette={palette} />
    <Cable line="M74 62h46c16 0 24 8 24 24v40c0 16 8 24 24 24h60c16 0 24-8 24-22v-14" color={DSL_CABLE} />
    <Plug x={52} y={49} width={28} height={26} color={DSL_CABLE} />
    <Router x={192} y={70} palette={palette} />
  </>
));

/**
 * The cable runs from 70, under the plug, to 204, which is 5 inside the router.
 */
export const PowerIllustration = picture(343, 107, (palette) => (
  <>
    <Case x={24} y={18} width={66} height={66} palette={palette} />
    <Cable line="M70 51h134" color={palette.purple} />
    <Plug x={36} y={32} width={42} height={38} color={palette.purple} />
    <Router x={199} y={38} palette={palette} />
  </>
));

export const EeroAppIllustration = picture(180, 90, (palette) => (
  <>
    <Rect x={34} y={10} width={40} height={70} rx={9} fill={palette.purple} />
    <Rect x={39} y={17} width={30} height={56} rx={5} fill={palette.paper} />
    <Circle cx={54} cy={45} r={9} fill={palette.cyan} />
    <Eero x={94} y={24} palette={palette} />
  </>
));

export const EerosIllustration = picture(266, 120, (palette) => (
  <>
    <Eero x={56} y={38} palette={palette} />
    <Eero x={146} y={38} palette={palette} />
  </>
));

/**
 * The cable runs from 66 to 200, 2 units into each connector, so the connectors must follow it.
 * Their contacts sit at the outer ends.
 */
export const EthernetCableIllustration = picture(266, 130, (palette) => (
  <>
    <Cable line="M66 66c46-52 88 52 134 0" color={palette.accent} />
    <Rect x={28} y={50} width={40} height={32} rx={5} fill={palette.purple} />
    <Rect x={198} y={50} width={40} height={32} rx={5} fill={palette.purple} />
    <Path
      d="M28 57h13M28 63h13M28 69h13M28 75h13M225 57h13M225 63h13M225 69h13M225 75h13"
      stroke={palette.accent}
      strokeWidth={3}
    />
  </>
));
