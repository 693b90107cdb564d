export const ServicesDashboard = () => null;
