namespace Game.Battle.Effects;

/// <summary>What is seen at a hit, and how much of the damage is shown with it.</summary>
public sealed class FxHitData : FxData
{
    public const float UsualValueDelay = 0.3f;

    /// <summary>0 for every target, n for the one with the index n - 1.</summary>
    public int ForceIdx { get; set; }

    /// <summary>Seconds between the numbers of one hit.</summary>
    public float ValueDelay { get; set; } = UsualValueDelay;

    /// <summary>The share of the damage that belongs to this moment.</summary>
    public float ApplyAmount { get; set; } = 1;
}
