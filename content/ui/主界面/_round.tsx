interface RoundOptions {
    title: string;
    /** Of the pictures `功能_...`. */
    icon: string;
}

/** What a round button of the main screen shows; the button around it is 84 wide and 96 high. */
export const roundFace = ({ title, icon }: RoundOptions) => [
    <box bg="btn-round" at={[8, 2]} w={68} h={68} />,
    <image src={`ui://主界面/功能_${icon}`} at={[14, 8]} w={56} h={56} />,
    <image src="ui://公用皮肤/pill" left={0} right={0} bottom={-2} h={32} alpha={0.85} />,
    <text name="title" fixed size={24} color="gold" align="center" left={0} right={0} bottom={0} outline>
        {title}
    </text>,
];
