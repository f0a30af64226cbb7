import { type CodegenTypes, codegenNativeComponent, type HostComponent, type ViewProps } from 'react-native';

/**
 * The host's camera view. React Native finds this file by its name, and generates the native interface from the props.
 */
export interface NativeProps extends ViewProps {
  isTorchOn?: boolean;
  isPaused?: boolean;
  onRead?: CodegenTypes.DirectEventHandler<Readonly<{ code: string }>>;
  onFailure?: CodegenTypes.DirectEventHandler<null>;
}

export default codegenNativeComponent<NativeProps>('ShopBarcodeCamera') as HostComponent<NativeProps>;
