import { dust, DUST_FEET } from '#content/art/world/dust';

const [{ width, height }] = dust.frames as [(typeof dust.frames)[0]];

/** Around the feet of somebody who walks to the right. */
export default (
    <com w={0} h={0}>
        <clip
            src="ui://行军队列/扬尘"
            at={[Math.round(-DUST_FEET[0] * width), Math.round(-DUST_FEET[1] * height)]}
            pivot={[...DUST_FEET]}
        />
    </com>
);
