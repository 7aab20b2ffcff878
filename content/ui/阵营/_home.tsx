/**
 * The home of a force, behind what stands on it: `showHome` fills it in.
 * Its ground ends `low` beneath the box; the head of the screen lies above its sky, with `order`.
 */
export const Home = ({ low }: { low: number }) => (
    <loader name="icon_home" left={0} right={0} bottom={-low} h={920} fit="cover" touchable={false} />
);
