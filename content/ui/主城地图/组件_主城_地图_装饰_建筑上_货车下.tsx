import { HEIGHT, WIDTH } from '#content/map/mainCity';

/** What stands before the buildings and behind the van. */
export default <com w={WIDTH} h={HEIGHT} />;
