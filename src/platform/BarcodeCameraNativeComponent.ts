import { type CodegenTypes, codegenNativeComponent, type HostComponent, type ViewProps } from 'react-native';

/** The host's camera view. The name of this file has its props turned into a native description. */
export interface NativeProps extends ViewProps {
  isTorchOn?: boolean;
  isPaused?: boolean;
  onRead?: CodegenTypes.DirectEventHandler<Readonly<{ code: string }>>;
  onFailure?: CodegenTypes.DirectEventHandler<null>;
}

export default codegenNativeComponent<NativeProps>('ShopBarcodeCamera') as HostComponent<NativeProps>;
