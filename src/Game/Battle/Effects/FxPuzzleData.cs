using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>The moment at which a skill begins to play with the board, and what its shots look like where they hit.</summary>
public sealed class FxPuzzleData : FxData
{
    [Bind] private FxHitData[] _hitData = [];

    /// <summary>One for each stage of the skill.</summary>
    public IReadOnlyList<FxHitData> HitData => _hitData;
}
