namespace Game.Battle.Effects;

/// <summary>What flies from the caster to its targets.</summary>
public sealed class FxShootData : FxData
{
    public DockerType TargetDockerType { get; set; } = DockerType.Target_Solo;

    /// <summary>Seconds of the flight.</summary>
    public float Duration { get; set; } = 1;
}
