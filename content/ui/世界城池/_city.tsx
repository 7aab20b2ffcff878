interface Props {
    /** From the middle of the city: what is fastened there. */
    head: number;
    name: number;
    /** The capital's badge. */
    force?: number;
}

/** What is fastened to a city, by its distance from the middle, where secret paths begin. */
export function points({ head, name, force }: Props, [x, y] = [0, 0]) {
    return [
        <box name="headCom" at={[x, y + head]} w={0} h={0} />,
        <box name="nameCom" at={[x, y + name]} w={0} h={0} />,
        <box name="cityTime" at={[x, y + name]} w={0} h={0} />,
        <box name="secretCom" at={[x, y]} w={0} h={0} />,
        force === undefined ? null : <box name="forceCom" at={[x, y + force]} w={0} h={0} />,
    ];
}

/** A gate of the capital, whose picture shows it already. */
export const gate = (at: Props = { head: -90, name: 34 }) => (
    <com w={0} h={0}>
        {points(at)}
    </com>
);
