import { Touchable, type TouchableProps } from './Touchable';

/** A press area around anything. */
export const TouchableWrapper = (props: TouchableProps) => <Touchable activeOpacity={0.5} {...props} />;
