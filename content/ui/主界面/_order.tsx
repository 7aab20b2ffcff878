import type { Color, Picture } from '#tools/ui/markup';

/** An order of the player's force that holds; a tap says for how long. */
export const OrderButton = ({ src, tint }: { src: Picture; tint: Color }) => (
    <button w={46} h={46} sound="dianji1">
        <image src="ui://公用皮肤/btn-round" at={[0, 0]} w={46} h={46} />
        <image src={src} tint={tint} at={[9, 9]} w={28} h={28} />
    </button>
);
