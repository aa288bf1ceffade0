using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>All icons, by theme and by name.</summary>
internal static class IconBook
{
    /// <summary>What lies in the player's bag or is paid with.</summary>
    public static readonly Icon[] Items = [.. MoneyIcons.All, .. TreasureIcons.All, .. BoostIcons.All, .. GearIcons.All, .. GoodsIcons.All];

    public static readonly Icon[] Menus = [.. PlaceIcons.All, .. SocialIcons.All];

    private static readonly Dictionary<string, Icon> ByName = Items.Concat(Menus).Concat(PropIcons.All).Concat(ParadeIcons.All)
        .ToDictionary(static icon => icon.Name, StringComparer.OrdinalIgnoreCase);

    public static void Paint(SKCanvas c, string name) => ByName[name].Paint(c);
}
