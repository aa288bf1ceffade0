namespace ContentBuilder.Icons;

/// <summary>The icons that the game asks for, by where it shows them.</summary>
internal static class IconFamilies
{
    /// <summary>What lies in the player's bag or is paid with.</summary>
    public static readonly Icon[] Items = [.. MoneyIcons.All, .. TreasureIcons.All, .. BoostIcons.All, .. SackIcons.All, .. GearIcons.All, .. GoodsIcons.All];

    public static readonly Icon[] Menus = [.. PlaceIcons.All, .. SocialIcons.All];
}
