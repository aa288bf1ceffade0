using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>All icons by name, for painters who put one into a picture. A name leads to its icon alone, as in <see cref="Figures.Troupe"/>.</summary>
internal static class IconBook
{
    private static readonly Dictionary<string, Icon> ByName = IconFamilies.Items.Concat(IconFamilies.Menus).Concat(PropIcons.All).Concat(ParadeIcons.All)
        .ToDictionary(static icon => icon.Name, StringComparer.OrdinalIgnoreCase);

    public static void Paint(SKCanvas c, string name) => ByName[name].Paint(c);

    /// <summary>The icon of that name, if there is one.</summary>
    public static IEnumerable<object> Called(string name) => ByName.TryGetValue(name, out var icon) ? [icon] : [];
}
