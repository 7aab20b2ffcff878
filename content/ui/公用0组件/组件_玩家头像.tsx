import { PlayerHead } from './_player';

export default <PlayerHead w={104} />;
