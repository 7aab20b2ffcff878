/**
 * The home of a force, behind what stands on it: `showHome` fills it in.
 * Its ground ends `low` beneath the box, and with `wide` at its lower end where the phone is held sideways; the head of the
 * screen lies above its sky, with `order`.
 */
export const Home = ({ low, wide }: { low: number; wide?: boolean }) => (
    <loader
        name="icon_home"
        left={0}
        right={0}
        bottom={-low}
        h={920}
        fit="cover"
        focus={[0.5, 1]}
        touchable={false}
        on={wide ? [['手机=横', { bottom: 0 }]] : []}
    />
);
