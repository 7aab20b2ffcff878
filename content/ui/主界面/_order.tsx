import type { Color, Picture } from '#tools/ui/markup';

/** An order of the player's force that holds; a tap says for how long. */
export const OrderButton = ({ src, tint }: { src: Picture; tint: Color }) => (
    <button w={72} h={88} sound="dianji1">
        <image src="ui://公用皮肤/glass" at={[11, 19]} w={50} h={50} />
        <image src={src} tint={tint} at={[21, 29]} w={30} h={30} />
    </button>
);
