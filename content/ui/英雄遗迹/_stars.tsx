const STARS = [1, 2, 3, 4, 5];

/** Pages of whatever shows the stars won. */
export const starPages = ['0', ...STARS.map(String)];

/** Five stars in a row; those won shine. */
export const starsWon = (x: number, y: number) =>
    STARS.map((star) => (
        <image
            src="ui://公用0组件/星"
            at={[x + 38 * (star - 1), y]}
            w={36}
            h={36}
            tint="dim"
            alpha={0.4}
            on={[[`星数=${STARS.slice(star - 1).join('|')}`, { tint: 'gold', alpha: 1 }]]}
        />
    ));
