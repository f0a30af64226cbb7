import { Text, type TextProps } from '@/components/text/Text';

/** Sentence with the name of a tier in bold. */
export interface TierSentence {
  text: string;
  tierName?: string;
  end?: string;
}

interface Props extends TierSentence, Pick<TextProps, 'type' | 'testID'> {
  colour?: string;
}

export const TierWords = ({ text, tierName, end, colour, type, testID }: Props) => {
  const style = colour ? { color: colour } : undefined;
  return (
    <Text type={type} style={style} testID={testID}>
      {text}
      {tierName && (
        <Text type={type} textType="bold" style={style}>
          {tierName}
        </Text>
      )}
      {end}
    </Text>
  );
};
