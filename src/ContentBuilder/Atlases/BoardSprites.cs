using ContentBuilder.Art;
using ContentBuilder.Board;

namespace ContentBuilder.Atlases;

/// <summary>Everything that lies on the puzzle board.</summary>
internal static class BoardSprites
{
    /// <summary>A cell is 98 units wide and a block a little smaller, but arrows and sparks may reach over its edge.</summary>
    private const float Size = 112;

    public static IEnumerable<Sprite> All()
    {
        foreach (var color in Enum.GetValues<Element>())
        {
            yield return Sprite.Icon($"item_{color}", Size, c => Blocks.Draw(c, color));
        }
    }
}
