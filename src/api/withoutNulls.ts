const isNull = (value: unknown): boolean => value === null;

/**
 * Back ends write null where they have nothing. To the app a missing key says the same, and a list has no gaps.
 * Changes the answer itself.
 */
export function withoutNulls<Answer>(answer: Answer, isNothing = isNull): Answer {
  if (Array.isArray(answer)) {
    let kept = 0;
    for (const item of answer) {
      if (!isNothing(item)) answer[kept++] = withoutNulls(item, isNothing);
    }
    answer.length = kept;
  } else if (typeof answer === 'object' && answer !== null) {
    const record = answer as Record<string, unknown>;
    for (const key of Object.keys(record)) {
      if (isNothing(record[key])) delete record[key];
      else withoutNulls(record[key], isNothing);
    }
  }
  return answer;
}
