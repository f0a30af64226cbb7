import { type CodegenTypes, codegenNativeComponent, type HostComponent, type ViewProps } from 'react-native';

/** The host's camera view. Its native interface is generated from the props; package.json names the view for iOS. */
export interface NativeProps extends ViewProps {
  isTorchOn?: boolean;
  /** Codes are ignored while paused. */
  isPaused?: boolean;
  /** Sent with each code, repeatedly while it is in view. */
  onRead?: CodegenTypes.DirectEventHandler<Readonly<{ code: string }>>;
  /** The camera shows nothing, although it is allowed. */
  onFailure?: CodegenTypes.DirectEventHandler<null>;
}

export default codegenNativeComponent<NativeProps>('ShopBarcodeCamera') as HostComponent<NativeProps>;
