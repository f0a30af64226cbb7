import { theme } from '@/theme/theme';
import { Text, type TextProps } from './Text';

const rgbOf = (hex: string): number[] => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));

/** The colour at a place between two others, from 0 to 1. */
function between(from: string, to: string, place: number): string {
  const [one, other] = [rgbOf(from), rgbOf(to)];
  return `rgb(${one.map((value, at) => Math.round(value + (other[at] - value) * place)).join(', ')})`;
}

interface Props extends Omit<TextProps, 'children'> {
  children?: string;
}

/**
 * A text in the loyalty programme's gold. The colour grows lighter word by word, because a real gradient would need a
 * mask.
 */
export function GradientMaskedText({ children = '', ...text }: Props) {
  const { accordionTextYellow, lightYellow } = theme.colors;
  const words = children.split(/(?<=\s)/);
  return (
    <Text {...text}>
      {words.map((word, at) => (
        <Text
          key={at}
          style={{ color: between(accordionTextYellow, lightYellow, at / Math.max(1, words.length - 1)) }}
        >
          {word}
        </Text>
      ))}
    </Text>
  );
}
