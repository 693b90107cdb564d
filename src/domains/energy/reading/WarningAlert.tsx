import { Alert, Typography } from '@/design-system/first';

/** With a title it answers what was typed, and is read out. */
export const WarningAlert = ({ title, content }: { title?: string; content: string }) => (
  <Alert variant="warning" icon>
    {title && <Typography variant="bodyHighlight">{title}</Typography>}
    <Typography role={title ? 'alert' : undefined}>{content}</Typography>
  </Alert>
);
