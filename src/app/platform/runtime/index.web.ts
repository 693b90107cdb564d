// Loads code that is split off when it is needed, and shows changes at once during development.
// Required, since the package's sources do not pass this project's type check; "expo" itself weighs six times as much.
require('expo/src/Expo.fx');

export {};
