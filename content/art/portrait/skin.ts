import { mix } from '../color';
import type { PersonLook } from './look';

/** Skin between lamp and night. The red where the light ends makes it alive; the dead have none. */
export interface Skin {
    light: string;
    own: string;
    red: string;
    shade: string;
    deep: string;
}

export function skinOf({ skin, dead }: PersonLook): Skin {
    const isDark = parseInt(skin.slice(1, 3), 16) < 170;
    return {
        light: mix(skin, isDark && !dead ? '#ffb46a' : '#ffe2b4', 0.46),
        own: skin,
        red: mix(skin, dead ? '#4a5a4a' : '#d2502c', 0.34),
        shade: mix(skin, dead ? '#2a2244' : '#6a1f38', 0.5),
        deep: mix(skin, '#1e1232', 0.74),
    };
}
