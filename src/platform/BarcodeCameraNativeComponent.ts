import { type CodegenTypes, codegenNativeComponent, type HostComponent, type ViewProps } from 'react-native';

/** The host's camera view. Its native interface is generated from the props; package.json names the view for iOS. */
export interface NativeProps extends ViewProps {
  isTorchOn?: boolean;
  isPaused?: boolean;
  onRead?: CodegenTypes.DirectEventHandler<Readonly<{ code: string }>>;
  onFailure?: CodegenTypes.DirectEventHandler<null>;
}

export default codegenNativeComponent<NativeProps>('ShopBarcodeCamera') as HostComponent<NativeProps>;
