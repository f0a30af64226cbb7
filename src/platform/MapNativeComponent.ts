import { type CodegenTypes, codegenNativeComponent, type HostComponent, type ViewProps } from 'react-native';

/** The host's map view. Its native interface is generated from the props; package.json names the view for iOS. */
export interface NativeProps extends ViewProps {
  region: Readonly<{
    latitude: CodegenTypes.Double;
    longitude: CodegenTypes.Double;
    latitudeDelta?: CodegenTypes.Double;
    longitudeDelta?: CodegenTypes.Double;
    /** Counts the requests to move there. */
    visit: CodegenTypes.Int32;
  }>;
  markers: ReadonlyArray<
    Readonly<{
      id: string;
      latitude: CodegenTypes.Double;
      longitude: CodegenTypes.Double;
      title: string;
      sign?: string;
      color: string;
      size: CodegenTypes.Double;
      isInFront?: boolean;
    }>
  >;
  isFixed?: boolean;
  isPinned?: boolean;
  language: string;
  onMarkerPress?: CodegenTypes.DirectEventHandler<Readonly<{ id: string }>>;
  onMove?: CodegenTypes.DirectEventHandler<null>;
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
