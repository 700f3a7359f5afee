/*
 * Supplies pieces for larger scenes. They return groups or fragments without an Svg of their own,
 * so a scene must render them inside one. The ground has fixed coordinates, while the other pieces
 * are drawn around the origin and moved into place by a shared transform.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg'

interface At {
  x: number
  y: number
  scale?: number
}
/**
 * The scale acts on the piece before the shift, so `x` and `y` stay in the scene's units: with x
 * 100, y 50 and scale 2, the point (5, -7) lands at (110, 36).
 */
const at = ({ x, y, scale = 1 }: At) => `translate(${x} ${y}) scale(${scale})`

/** The soft ground that the scenes of the welcome guide stand on. */
export const Ground = () => (
  <>
    <Path
      d="M26 150C14 92 58 46 118 38c44-6 66 12 104 14 46 3 70 44 60 96-9 50-58 84-134 84-72 0-112-32-122-82Z"
      fill="#eff3ff"
    />
    <Ellipse cx={150} cy={246} rx={118} ry={8} fill="#dfe6fd" />
  </>
)

/** A gold coin with the sign of the currency. */
export const Coin = (place: At) => (
  <G transform={at(place)}>
    <Circle cy={2} r={15} fill="#f0913f" />
    <Circle r={15} fill="#ffb964" />
    <Circle r={11} fill="#ffcf8f" />
    <Path
      d="M-5-7 0-.6 5-7M0-.6v8M-5 0H5M-5 4H5"
      stroke="#d9782b"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </G>
)

/**
 * The origin lies just above the base of the pot and the leaves reach into negative y.
 */
export const Plant = ({ pot = ['#8ea4f6', '#7a93f2'], ...place }: At & { pot?: [body: string, rim: string] }) => (
  <G transform={at(place)}>
    <Path d="M0-22C0-44-12-54-25-55c1 18 9 31 25 33Z" fill="#86d6b3" />
    <Path d="M0-22c-4-25 5-41 19-46 6 20 0 38-19 46Z" fill="#5cc096" />
    <Path d="M0-20c8-15 17-19 27-17-3 12-13 19-27 17Z" fill="#a5e3c6" />
    <Path d="M-15-23h30l-4 21a4 4 0 0 1-4 3H-7a4 4 0 0 1-4-3l-4-21Z" fill={pot[0]} />
    <Path d="M-17-25h34v6h-34z" fill={pot[1]} />
  </G>
)

/** A green disc with a tick: done. */
export const Done = (place: At) => (
  <G transform={at(place)}>
    <Circle r={19} fill="#fff" />
    <Circle r={15} fill="#37c08c" />
    <Path d="m-6.5.5 4.5 4.5L7-5" stroke="#fff" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
  </G>
)
