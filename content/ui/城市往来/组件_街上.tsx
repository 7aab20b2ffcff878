import { HEIGHT, trips, WIDTH } from '#content/map/mainCity';
import { travel } from './_trips';

const travellers = trips.map(travel);

/** Who drives and walks through the city, each on his own way. */
export default (
    <com w={WIDTH} h={HEIGHT} motions={Object.fromEntries(travellers.map(({ name, steps }) => [name, steps]))}>
        {travellers.map(({ element }) => element)}
    </com>
);
