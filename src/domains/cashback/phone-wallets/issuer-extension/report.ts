import { captureException } from '@/core/crash';

/** Takes a step of the extension, and reports its failure under its name. */
export async function reportStep<Result>(
  action: string,
  step: () => Promise<Result>,
  about: Record<string, string> = {},
): Promise<Result> {
  try {
    return await step();
  } catch (error) {
    captureException(error, { tags: { namespace: 'cashback', action, ...about } });
    // A new one, since the step around this one reports it under its own name, and the same error only counts once.
    throw new Error((error as Error).message, { cause: error });
  }
}
