using ContentBuilder.Figures.Helpers;

namespace ContentBuilder.Atlases;

/// <summary>The helpers' faces: for their slots in lists and in battle, and as a player's picture.</summary>
internal static class HelperSprites
{
    private static readonly (string Ending, float Size)[] Kinds = [("si", 100), ("thumbnail_illust", 128)];

    public static IEnumerable<Sprite> All() =>
        from helper in Menagerie.All
        from kind in Kinds
        select new Sprite($"{helper.Id}_{kind.Ending}", kind.Size, kind.Size, c => helper.PaintPortrait(c, kind.Size));
}
