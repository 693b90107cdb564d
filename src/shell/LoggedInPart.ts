import { publishRoutes } from './publishRoutes';

// On phones the whole app is one bundle, so a customer with a session sees Home in the first drawing.
publishRoutes();

export { default as LoggedInPart } from './LoggedInApp';
