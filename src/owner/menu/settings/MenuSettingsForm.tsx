export const MenuSettingsForm = (_: object) => null;
