/** In a released build the menu can be opened too: there the keys of outside services stay hidden. */
export const isSecret = (key: string) => !__DEV__ && /PASSWORD|SECRET|TOKEN|DEPLOYMENT_KEY/.test(key);
