/** Code draws the forces' land and the cities here. */
export default <com w={152} h={95} />;
