using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>The bosses as the guild's board shows them, in the colour that they have this time.</summary>
internal static class RaidSprites
{
    private const int Side = 300;

    private static readonly int[] Bosses = [51, 53, 54];

    public static IEnumerable<Sprite> All() =>
        from boss in Bestiary.All.Where(static monster => Bosses.Contains(monster.Number))
        from element in Enum.GetValues<Element>()
        select new Sprite($"u{FigureBook.FirstMonster + boss.Number}_raid_{element.ToString().ToLowerInvariant()}", Side, Side, c => Paint(c, boss.Of(element).ToPuppet()));

    private static void Paint(SKCanvas c, Puppet boss) => c.At(Side / 2, Side - 24, .92f / boss.Grow, () => Likeness.Still(c, boss));
}
