import { Alert, Typography } from '@/design-system/first';

export const WarningAlert = ({ title, content }: { title?: string; content: string }) => (
  <Alert variant="warning" icon>
    {title && <Typography variant="bodyHighlight">{title}</Typography>}
    <Typography>{content}</Typography>
  </Alert>
);
