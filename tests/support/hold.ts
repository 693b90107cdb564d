/** Keeps the requests of some operations from the server until the returned function is called. */
export function hold(...operations: string[]) {
  const { fetch } = globalThis;
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  globalThis.fetch = async (address, request) => {
    if (operations.some((name) => String(address).endsWith(`operationName=${name}`))) await isReleased;
    return fetch(address, request);
  };
  return () => {
    globalThis.fetch = fetch;
    release();
  };
}
