interface RoundOptions {
    title: string;
    /** Of the pictures `功能_...`. */
    icon: string;
    /** Of the button. */
    w?: number;
}

/** What a round button of the main screen shows; the button around it is 96 high. */
export const roundFace = ({ title, icon, w = 84 }: RoundOptions) => [
    <box bg="btn-round" at={[(w - 68) / 2, 2]} w={68} h={68} />,
    <image src={`ui://主界面/功能_${icon}`} at={[(w - 56) / 2, 8]} w={56} h={56} />,
    <image src="ui://公用皮肤/pill" left={0} right={0} bottom={-2} h={32} alpha={0.85} />,
    <text name="title" fixed size={24} color="gold" align="center" left={0} right={0} bottom={0} outline>
        {title}
    </text>,
];
