import { points } from './_city';

/** The gate itself is part of the capital's picture. */
export default (
    <com w={0} h={0}>
        {points({ head: -90, name: 34 })}
    </com>
);
