/** The home of a force, behind what stands on it: `showHome` fills it in. The head of the screen lies above it, with `order`. */
export const Home = ({ low = 0 }: { low?: number }) => [
    <loader name="icon_home" left={0} right={0} top={0} bottom={-low} fit="cover" touchable={false} />,
    <image src="ui://公用皮肤/fade-bottom" left={0} right={0} bottom={-low} h={200} />,
];
