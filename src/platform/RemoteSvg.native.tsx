export { SvgUri as RemoteSvg } from 'react-native-svg';
