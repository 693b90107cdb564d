/*
 * Draws a banner whose text, severity and schedule all come from one feature flag. AppWideAlert is
 * the same banner inside its own flag provider, whose flags PrepareHome starts early.
 */
import { FeatureId, useObjectFlagValue, withFeatureFlagProvider } from '@/core/flags';
import { Alert, Typography } from '@/design-system/first';
import { shouldDisplayBanner } from './shouldDisplayBanner';

export const TEST = { BANNER: 'alert-banner' };

type Banner = {
  title?: string;
  message?: string;
  severity?: string;
  schedule?: { from?: string; to?: string };
};

const severities = ['info', 'warning', 'error'] as const;

/** An urgent notice for all customers, such as an outage. */
export function AlertBanner() {
  // While the flag has no value, the empty object leaves the message undefined, so nothing is
  // drawn.
  const { title, message, severity, schedule } = useObjectFlagValue<Banner>(FeatureId.ALERT_BANNER, {});
  if (!shouldDisplayBanner(message, schedule?.from, schedule?.to)) return null;
  // A severity outside the list, such as 'huge', becomes 'warning'.
  const variant = severities.find((known) => known === severity) ?? 'warning';
  return (
    <Alert testID={TEST.BANNER} variant={variant} icon>
      {title ? <Typography variant="bodyHighlight">{title}</Typography> : null}
      <Typography>{message}</Typography>
    </Alert>
  );
}

export const AppWideAlert = withFeatureFlagProvider(AlertBanner, 'alertBanner');
