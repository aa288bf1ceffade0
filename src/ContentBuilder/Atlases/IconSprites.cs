using ContentBuilder.Icons;

namespace ContentBuilder.Atlases;

/// <summary>Small pictures of things. Items come in three sizes, as the game asks for them; menus use the names as they are.</summary>
internal static class IconSprites
{
    public static IEnumerable<Sprite> All()
    {
        foreach (var (size, units) in new[] { ("li", 100f), ("mi", 64f), ("si", 40f) })
            foreach (var icon in IconBook.Items)
                yield return Sprite.Icon($"itemicon_{size}_{icon.Name.ToLowerInvariant()}", units, icon.Paint);
        foreach (var icon in MoneyIcons.All.Concat(TreasureIcons.All)) yield return Sprite.Icon($"itemicon_xli_{icon.Name.ToLowerInvariant()}", 150, icon.Paint);
        foreach (var icon in IconBook.Menus) yield return Sprite.Icon($"icon_{icon.Name}", 92, icon.Paint);
        foreach (var icon in SkillIcons.All) yield return Sprite.Icon(icon.Name, 80, icon.Paint);
        foreach (var icon in StatusIcons.All) yield return Sprite.Icon($"status_{icon.Name}", 44, icon.Paint);
        foreach (var (name, tone, mark) in StatIcons.All)
        {
            yield return Sprite.Icon($"unit_i_stat_{name}", 44, c => StatIcons.Free(c, tone, mark));
            yield return Sprite.Icon($"unit_i_stat_{name}_c", 44, c => StatIcons.OnPlate(c, tone, mark));
        }
    }
}
