using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Small pictures of things. Items come in three sizes, as the game asks for them; menus use the names as they are.</summary>
internal static class IconSprites
{
    public static IEnumerable<Sprite> OfItem(string name, Action<SKCanvas> paint) =>
        [Sprite.Icon($"itemicon_li_{name}", 100, paint), Sprite.Icon($"itemicon_mi_{name}", 64, paint), Sprite.Icon($"itemicon_si_{name}", 40, paint)];

    public static IEnumerable<Sprite> All()
    {
        foreach (var sprite in IconFamilies.Items.SelectMany(static icon => OfItem(icon.Name.ToLowerInvariant(), icon.Paint))) yield return sprite;
        foreach (var icon in MoneyIcons.All.Concat(TreasureIcons.All)) yield return Sprite.Icon($"itemicon_xli_{icon.Name.ToLowerInvariant()}", 150, icon.Paint);
        foreach (var icon in IconFamilies.Menus) yield return Sprite.Icon($"icon_{icon.Name}", 92, icon.Paint);
        foreach (var icon in SkillIcons.All) yield return Sprite.Icon(icon.Name, 80, icon.Paint);
        foreach (var (name, tone, mark) in StatIcons.All)
        {
            yield return Sprite.Icon($"unit_i_stat_{name}", 44, c => StatIcons.Free(c, tone, mark));
            yield return Sprite.Icon($"unit_i_stat_{name}_c", 44, c => StatIcons.OnPlate(c, tone, mark));
        }
    }
}
