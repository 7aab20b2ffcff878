import { ground, HEIGHT, lots, VAN_CAMERA, WIDTH } from '#content/map/mainCity';
import { piecesOf } from './_pieces';
import { spot } from './_place';

/** The lots whose buildings have names that are given. */
const NAMED = {
    com_hall: 'lot14',
    com_graduate_scholl: 'lot15',
    com_super_shop: 'lot16',
    com_police_office: 'lot16',
    com_bank: 'lot17',
    com_building_center: 'lot18',
    com_forging: 'lot19',
};

const anchors = [
    ...lots,
    ...Object.entries(NAMED).map(([name, lot]) => [name, lots.get(lot)!] as const),
    ['cityVanCamera', VAN_CAMERA] as const,
];

/** The ground, and by name the places on it. */
export default (
    <com w={WIDTH} h={HEIGHT}>
        <loader src="file:主城_地面" at={[0, 0]} w={WIDTH} h={HEIGHT} fit="stretch" />
        {piecesOf(ground)}
        {anchors.map(([name, at]) => (
            <box name={name} at={spot(at)} w={0} h={0} />
        ))}
    </com>
);
