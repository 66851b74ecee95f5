/** The phone's faces are part of the installed app: app.config.ts lists them. */
export const registerFonts = () => undefined;
