/** What the index says of one item of a package. */
export interface ItemInfo {
    /** Its name in the package. */
    n: string;
    pkgName: string;
    /** Its kind. */
    t: string;
    urlName: string;
    /** Addresses in other packages that this component uses. */
    need?: Record<string, 1>;
    /** The packages of all that it needs, also through others; added when first asked for. */
    needAllPackage?: string[];
    /** Loose pictures, by the loader without a name that shows them. */
    loader?: Record<string, { t: string; fn: string; urln?: string }>;
}

export interface PackageInfo {
    pkgId: string;
    n?: string;
}

/** The file that tells where each item lies and what it needs, so that nobody has to open a package to find out. */
export interface PackageIndex {
    itemInfo: { tmUrlName: Record<string, ItemInfo> };
    pkgInfo: { tmName: Record<string, PackageInfo>; tmId?: Record<string, PackageInfo> };
}
