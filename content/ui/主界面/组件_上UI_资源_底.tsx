const [UPRIGHT, WIDE] = ['手机=竖', '手机=横'] as const;
const CORNER = 'ui://主界面/阴影_角';

// Words lie on the picture of the map: it darkens softly behind them, at the edges or in the corners, as far as the glass.
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'] }} opaque={false}>
        <image src="ui://主界面/阴影_上" left={0} right={0} top={-120} h={270} when={UPRIGHT} />
        <image src="ui://主界面/阴影_下" left={0} right={0} bottom={-60} h={310} when={UPRIGHT} />
        <image src={CORNER} left={-300} top={-190} w={1500} h={380} when={WIDE} />
        <image src={CORNER} right={-300} top={-190} w={1100} h={380} when={WIDE} />
        <image src={CORNER} left={-560} bottom={-240} w={1180} h={520} when={WIDE} />
        <image src={CORNER} right={-460} bottom={-300} w={1480} h={700} when={WIDE} />
    </com>
);
