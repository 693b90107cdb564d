/** The native half of the key-value stores. */
module.exports = (global, host, phone) => {
  phone.disk ??= new Map();
  const nitro = {
    version: '0.37.2',
    buildType: 'release',
    hasHybridObject: () => true,
    getAllHybridObjectNames: () => [],
    createHybridObject(name) {
      if (name !== 'MMKVFactory')
        return { getBaseDirectory: () => '/mmkv', getAppGroupDirectory: () => undefined };
      return {
        defaultMMKVInstanceId: 'mmkv.default',
        initializeMMKV() {},
        createMMKV(config) {
          if (
            config.encryptionKey &&
            config.encryptionKey.length > (config.encryptionType === 'AES-256' ? 32 : 16)
          )
            throw new Error('The key is too long');
          const all = phone.disk.get(config.id)?.entries ?? new Map();
          phone.disk.set(config.id, { key: config.encryptionKey, entries: all });
          return {
            id: config.id,
            getString: (key) => all.get(key),
            set: (key, value) => void all.set(key, value),
            remove: (key) => all.delete(key),
            contains: (key) => all.has(key),
            clearAll: () => all.clear(),
            getAllKeys: () => [...all.keys()],
            trim() {},
            checkContentChanged() {},
            addOnValueChangedListener: () => ({ remove() {} }),
          };
        },
      };
    },
  };

  phone.nitro = nitro;
};
