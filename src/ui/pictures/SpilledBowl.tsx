import Svg, { Ellipse, G, Path } from 'react-native-svg'

/** What went wrong was nobody's fault. It comes with the app, for it shows when nothing else can be loaded. */
export const SpilledBowl = ({ width = 120 }: { width?: number }) => (
  <Svg width={width} height={0.56 * width} viewBox="0 0 150 84">
    <Ellipse cx={76} cy={74} rx={70} ry={8} fill="#E6EBF1" />
    <Path
      d="M62 60C72 51 86 56 96 58C107 60 117 58 123 63C129 68 121 74 110 74C97 75 86 73 75 74C62 75 52 68 62 60Z"
      fill="#F39A3D"
    />
    <Path d="M80 62.5C88 60 97 63 107 63.5" stroke="#FBBB73" strokeWidth={3} strokeLinecap="round" fill="none" />
    <G transform="translate(-5 -14) rotate(72 50 56)">
      <Path d="M18 44C18 68 32 82 50 82C68 82 82 68 82 44Z" fill="#8FB4C6" />
      <Path d="M60 80.5C74 77 82 62 82 44H71C71 60 68 72 60 80.5Z" fill="#7399AE" />
      <Ellipse cx={50} cy={44} rx={32} ry={10} fill="#B8D2DE" />
      <Ellipse cx={50} cy={45} rx={27} ry={7.5} fill="#7399AE" />
      <Path d="M46 37.6A27 7.5 0 0 1 77 45A27 7.5 0 0 1 46 52.4C52 48 50 42 46 37.6Z" fill="#F39A3D" />
    </G>
    <Path d="M128 73.5L146 60.5" stroke="#A0AEC0" strokeWidth={3.4} strokeLinecap="round" />
    <Ellipse cx={123.5} cy={76.5} rx={8} ry={4.6} transform="rotate(-34 123.5 76.5)" fill="#A0AEC0" />
    <Ellipse cx={122.8} cy={75.9} rx={5} ry={2.4} transform="rotate(-34 122.8 75.9)" fill="#C3CDDA" />
  </Svg>
)
