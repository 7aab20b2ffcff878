import type { Color } from '#tools/ui/markup';

const STATES: Record<string, Color> = { 维护: 'dim', 新服: 'cyan', 流畅: 'green', 火爆: 'red' };

export const serverStates = Object.keys(STATES);

/** A light that tells how busy a server is. */
export function serverLight() {
    return Object.entries(STATES).map(([state, color]) => (
        <shape w={16} h={16} radius={8} fill={color} when={`状态=${state}`} />
    ));
}
