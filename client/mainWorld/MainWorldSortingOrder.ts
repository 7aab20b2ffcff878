/** The layers of the world: what has the higher number lies above. The drawn layers of the land have numbers up to 5 of their own. */
export enum MainWorldSortingOrder {
    MAIN_WORLD_MAP_ORDER = 3,
    MAIN_WORLD_ROOM_ORDER = 4,
    MAIN_WORLD_TILE_MAP_ORDER = 5,
    MAIN_WORLD_CITY_FORCE_DEGE_ORDER = 6,
    MAIN_WORLD_CITY_ORDER = 7,
    MAIN_WORLD_MARCH_POINT = 8,
    MAIN_WORLD_MARCH = 9,
    MAIN_WORLD_MARCH_TITLE = 10,
    MAIN_WORLD_MARCH_ABOVE = 11,
    MAIN_WORLD_SECRET_PATH_POINT = 12,
    MAIN_WORLD_MONSTER_INVASION = 13,
    MAIN_WORLD_OBJECT_CONTROL = 14,
    MAIN_WORLD_CITY_MASK_ORDER = 15,
    MAIN_WORLD_CITY_DECORATE_YUN = 16,
}
