export { AwaitingAuthorization } from './AwaitingAuthorization';
export { ConnectionError } from './ConnectionError';
export { ErrorResponse, LoadingResponse, OTPResponse } from './layers';
export { NetworkError } from './NetworkError';
export { ResponseHandler } from './ResponseHandler';
export { useOTPResponse } from './useOTPResponse';
