/** Rejects if the work takes longer than `limit` milliseconds. */
export function withTimeout<Result>(limit: number, work: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No end after ${limit} ms`)), limit);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}
