import { Alert, Typography } from '@/design-system/first';

/** A warning with a title is about the typed digits, so screen readers announce it. */
export const WarningAlert = ({ title, content }: { title?: string; content: string }) => (
  <Alert variant="warning" icon>
    {title && <Typography variant="bodyHighlight">{title}</Typography>}
    <Typography role={title ? 'alert' : undefined}>{content}</Typography>
  </Alert>
);
