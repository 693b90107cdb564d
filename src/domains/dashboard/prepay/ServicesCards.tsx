export const ServicesCards = () => null;
