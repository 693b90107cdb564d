/**
 * Three exports of GraphQL, for the GraphQL client alone. The client walks through each document a dozen times at its
 * first use, to look for directives, to add `__typename`, and to write the text for the server. The app's documents have
 * no directives, and come with `__typename` and their text (operationHooks.cjs), so there is nothing to walk for.
 */
export const BREAK = {};
export const visit = (document) => document;
export const print = (document) => document.loc.source.body;
