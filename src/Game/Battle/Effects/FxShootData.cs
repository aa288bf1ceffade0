using System.Numerics;

namespace Game.Battle.Effects;

/// <summary>What flies from the caster to its targets.</summary>
public sealed class FxShootData : FxData
{
    public DockerType TargetDockerType { get; set; } = DockerType.Target_Solo;

    /// <summary>Away from the place at which it is aimed, when that is a team's row.</summary>
    public Vector2 TargetThreshold { get; set; }

    /// <summary>Whether it comes down anywhere in <see cref="FxData.RandomRange"/> around a team's row.</summary>
    public bool TargetRandomPosition { get; set; }

    /// <summary>Seconds of the flight.</summary>
    public float Duration { get; set; } = 1;

    public Vector2 GetTargetOffset() => TargetRandomPosition ? TargetThreshold + GetChance() : TargetThreshold;
}
