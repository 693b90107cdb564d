import { captureException } from '@/core/crash';

/** Runs a step of the extension. If it fails, the report contains the step's name. */
export async function reportStep<Result>(
  action: string,
  step: () => Promise<Result>,
  about: Record<string, string> = {},
): Promise<Result> {
  try {
    return await step();
  } catch (error) {
    captureException(error, { tags: { namespace: 'cashback', action, ...about } });
    // A new error, since the enclosing step reports it too, and the same error is reported only once.
    throw new Error((error as Error).message, { cause: error });
  }
}
