import { Heroes, type Standing } from './_heroes';

/** From the middle outwards. */
const ORDER = [0, -1, 1, -2, 2];

/** They walk home, small in the rain. */
export default (
    <Heroes
        names={900}
        tint={0x93a8c8}
        places={ORDER.map((_, last) =>
            ORDER.slice(0, last + 1).map((place): Standing => [375 + 150 * (place + (last % 2) / 2), 890, 168]),
        )}
    />
);
