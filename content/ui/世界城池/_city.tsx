import { type CityKind, cityPicture } from '#content/art/world/cities';

interface Props {
    /** One picture, or one for each homeland. */
    kinds: CityKind[];
    /** From the middle of the city: what is fastened there. */
    head: number;
    name: number;
    /** The capital's badge. */
    force?: number;
}

/** The largest, each in a package of its own: they are two thirds of what players load for the cities. */
export const LARGE: readonly CityKind[] = ['首府', '主城', '钻石城'];

/** A city around its middle, with the points where the map puts what belongs to it. */
export function City({ kinds, head, name, force }: Props) {
    const styles = kinds.map((_kind, i) => String(i + 1));
    return (
        <com w={0} h={0} pages={kinds.length > 1 ? { 样式: styles } : undefined}>
            {kinds.map((kind, i) => {
                const { foot } = cityPicture(kind);
                return (
                    <image
                        src={`ui://世界城池${LARGE.includes(kind) ? `_${kind}` : ''}/${kind}`}
                        at={[Math.round(-foot[0]), Math.round(-foot[1])]}
                        when={kinds.length > 1 ? `样式=${styles[i]}` : undefined}
                    />
                );
            })}
            {points({ head, name, force })}
        </com>
    );
}

/** A gate of the capital, whose picture shows it already. */
export const gate = (
    <com w={0} h={0}>
        {points({ head: -90, name: 34 })}
    </com>
);

/** What is fastened to a city, by its distance from the middle. */
function points({ head, name, force }: Omit<Props, 'kinds'>) {
    return [
        <box name="headCom" at={[0, head]} w={0} h={0} />,
        <box name="nameCom" at={[0, name]} w={0} h={0} />,
        <box name="cityTime" at={[0, name]} w={0} h={0} />,
        <box name="secretCom" at={[0, 0]} w={0} h={0} />,
        force === undefined ? null : <box name="forceCom" at={[0, force]} w={0} h={0} />,
    ];
}
