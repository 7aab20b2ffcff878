import type { Element } from '#tools/ui/markup';

interface RoundOptions {
    title: string;
    /** Of the pictures `功能_...`. */
    icon: string;
}

export const ROUND_WIDTH = 100;

/** What a round button of the main screen shows. */
export const roundFace = ({ title, icon }: RoundOptions) => [
    <box bg="btn-round" at={[16, 2]} w={68} h={68} />,
    <image src={`ui://主界面/功能_${icon}`} at={[22, 8]} w={56} h={56} />,
    <image src="ui://公用皮肤/pill" left={0} right={0} bottom={-2} h={32} alpha={0.85} />,
    <text name="title" fixed size={24} color="gold" align="center" left={0} right={0} bottom={0} outline>
        {title}
    </text>,
];

interface ChanceOptions extends RoundOptions {
    pages?: Record<string, string[]>;
    children?: Element | Element[];
}

/** A button for what can be done at the moment: they stand on a dark strip, like the column above them. */
export const Chance = ({ pages, children, ...face }: ChanceOptions) => (
    <button w={ROUND_WIDTH} h={90} sound="dianji1" pages={{ ...pages }}>
        <image src="ui://公用皮肤/shade" left={0} right={0} top={0} bottom={0} />
        {roundFace(face)}
        {children}
    </button>
);
