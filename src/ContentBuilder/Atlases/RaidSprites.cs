using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Posters;

namespace ContentBuilder.Atlases;

/// <summary>The bosses as the guild's board shows them.</summary>
internal static class RaidSprites
{
    private const int Side = 300;

    private static readonly int[] Bosses = [51, 53, 54];

    public static IEnumerable<Sprite> All() => Bestiary.All.Where(static monster => Bosses.Contains(monster.Number)).Select(static boss =>
        new Sprite($"u{FigureBook.FirstMonster + boss.Number}_raid", Side, Side, c => c.At(Side / 2, Side - 24, .92f, () => Cast.Alone(c, boss.Name))));
}
