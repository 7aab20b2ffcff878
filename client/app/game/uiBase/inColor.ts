/** A text in a colour, for texts that read markup. */
export const inColor = (color: string | undefined, text: string | number): string => `[color=${color}]${text}[/color]`;
