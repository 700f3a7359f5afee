/** The browser counts as an Android phone. Tests store "ios" under this key to see the other one. */
export const operatingSystem = (): 'android' | 'ios' =>
  localStorage.getItem('operating_system') === 'ios' ? 'ios' : 'android'
