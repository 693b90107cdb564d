const silent = () => () => {};
export const useTrackChangePasswordCtaClicked = silent;
export const useTrackLoginWithPasswordCtaClicked = silent;
export const useTrackLoginPageViewedOnce = silent;
export const useTrackLoginSucceeded = silent;
