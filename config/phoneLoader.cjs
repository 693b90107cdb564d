/* oxlint-disable no-underscore-dangle -- Metro gives these names to the parts of a bundle */
/**
 * Loads the modules of a phone's bundle. Its text becomes a part of the bundle, so it uses nothing from outside of it.
 * It asks the function that `defineOnDemand.cjs` registers for a module, which that function passes to `__d`.
 */
module.exports = function loader(global) {
  const modules = [];
  const namespaces = [];
  let failures;
  let define;
  let factory;
  let dependencies;
  let isReporting = false;

  function load(id) {
    if (failures?.[id]) throw failures[id].error;
    factory = undefined;
    define(id);
    if (!factory) throw new Error(`Requiring unknown module "${id}"`);
    const module = { exports: {} };
    modules[id] = module;
    try {
      factory(global, requireModule, importDefault, importAll, module, module.exports, dependencies);
      return module.exports;
    } catch (error) {
      failures ??= [];
      failures[id] = { error };
      modules[id] = undefined;
      throw error;
    }
  }

  /** Loads a module. The outermost one reports an error to React Native, which then ends the app. */
  function loadAndReport(id) {
    // A package that isn't installed. Who can do without it catches the error.
    if (id === null) throw new Error('Cannot find module');
    if (isReporting || !global.ErrorUtils) return load(id);
    isReporting = true;
    try {
      return load(id);
    } catch (error) {
      return global.ErrorUtils.reportFatalError(error);
    } finally {
      isReporting = false;
    }
  }

  function requireModule(id) {
    const module = modules[id];
    return module === undefined ? loadAndReport(id) : module.exports;
  }

  function importDefault(id) {
    const exports = requireModule(id);
    return exports && exports.__esModule ? exports.default : exports;
  }

  function importAll(id) {
    const exports = requireModule(id);
    if (exports && exports.__esModule) return exports;
    namespaces[id] ??= { ...exports, default: exports };
    return namespaces[id];
  }

  requireModule.importDefault = importDefault;
  requireModule.importAll = importAll;

  global.__r = requireModule;
  global.__d = (code, _id, ids) => {
    factory = code;
    dependencies = ids;
  };
  global.__registerSegment = (_segment, defineModule) => {
    define = defineModule;
  };
};
