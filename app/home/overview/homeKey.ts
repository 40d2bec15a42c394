let homeKey = '';

/**
 * Returns the key of the home screen's route, which is empty until it has mounted. Setting the parameter `updateItems`
 * on that route makes the screen fetch its items again when it next has the focus.
 */
export const getHomeKey = () => homeKey;

export const setHomeKey = (key: string) => {
  homeKey = key;
};
