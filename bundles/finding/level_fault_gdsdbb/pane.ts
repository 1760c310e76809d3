/** The window of the carriage, as it is read off its drawing. */
export const pane = { x: 95, y: 130, width: 560, height: 430 };
