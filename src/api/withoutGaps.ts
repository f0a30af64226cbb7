const isNull = (value: unknown): boolean => value === null;

/** Removes null, or another sign for "nothing", from records and lists. Changes the given response itself. */
export function withoutGaps<Answer>(answer: Answer, isGap = isNull): Answer {
  if (Array.isArray(answer)) {
    let kept = 0;
    for (const item of answer) {
      if (!isGap(item)) answer[kept++] = withoutGaps(item, isGap);
    }
    answer.length = kept;
  } else if (typeof answer === 'object' && answer !== null) {
    const record = answer as Record<string, unknown>;
    for (const key of Object.keys(record)) {
      if (isGap(record[key])) delete record[key];
      else withoutGaps(record[key], isGap);
    }
  }
  return answer;
}
