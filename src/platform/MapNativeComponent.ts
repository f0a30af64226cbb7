import { type CodegenTypes, codegenNativeComponent, type HostComponent, type ViewProps } from 'react-native';

/** The host's map view. Its native interface is generated from the props; package.json names the view for iOS. */
export interface NativeProps extends ViewProps {
  /** The map moves there whenever `visit` changes. Without a size in degrees the zoom stays. */
  region: Readonly<{
    latitude: CodegenTypes.Double;
    longitude: CodegenTypes.Double;
    latitudeDelta?: CodegenTypes.Double;
    longitudeDelta?: CodegenTypes.Double;
    visit: CodegenTypes.Int32;
  }>;
  markers: ReadonlyArray<
    Readonly<{
      id: string;
      latitude: CodegenTypes.Double;
      longitude: CodegenTypes.Double;
      /** Text for screen readers. */
      title: string;
      /** The number on it, or the icon "tick" or "parcel". */
      sign?: string;
      color: string;
      /** Height in points. */
      size: CodegenTypes.Double;
      isInFront?: boolean;
    }>
  >;
  /** A picture that takes no touches. */
  isFixed?: boolean;
  /** Keeps the centre while zooming, because something marks it. */
  isPinned?: boolean;
  /** "en" or "ar" */
  language: string;
  onMarkerPress?: CodegenTypes.DirectEventHandler<Readonly<{ id: string }>>;
  /** It came to rest: moved by the shopper, or by `region`. */
  onRest?: CodegenTypes.DirectEventHandler<
    Readonly<{
      latitude: CodegenTypes.Double;
      longitude: CodegenTypes.Double;
      latitudeDelta: CodegenTypes.Double;
      longitudeDelta: CodegenTypes.Double;
      isByShopper: boolean;
    }>
  >;
}

export default codegenNativeComponent<NativeProps>('ShopMapView') as HostComponent<NativeProps>;
