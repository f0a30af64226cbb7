import Svg, { Circle, Path } from 'react-native-svg';

/** Open while the password can be read. */
export const EyeIcon = ({ isOpen, color }: { isOpen: boolean; color: string }) => (
  <Svg
    width={20}
    height={20}
    viewBox="0 0 24 24"
    fill="none"
    stroke={color}
    strokeWidth={1.6}
    strokeLinecap="round"
  >
    <Path d="M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12Z" />
    <Circle cx={12} cy={12} r={3} />
    {!isOpen && <Path d="M4 20 20 4" />}
  </Svg>
);
