namespace QvCore.Puzzle.Common;

/// <summary>What the rules know of a kind of block.</summary>
/// <param name="MapWord">What maps call it (content/Maps/README.md); null for one that only skills and matches make.</param>
/// <param name="Traits">What it does and what befalls it.</param>
/// <param name="MaxHp">The most hit points that a map can give it.</param>
/// <param name="Turns">The turns that it starts with.</param>
/// <param name="BreakSound">The clip of a hit, if every hit has the same.</param>
public sealed record BlockKind(string? MapWord, BlockTraits Traits, int MaxHp = 1, int Turns = 0, string? BreakSound = null)
{
    /// <summary>Whether it takes several hits, and shows how many are left.</summary>
    public bool IsSturdy => MaxHp > 1;

    public bool Has(BlockTraits trait) => (Traits & trait) != 0;
}
