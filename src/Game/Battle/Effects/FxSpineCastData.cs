namespace Game.Battle.Effects;

/// <summary>Something that stays on a bone of the caster's figure for a while and moves with it.</summary>
public sealed class FxSpineCastData : FxData
{
    public FxSpineCastData() => DockerType = DockerType.Caster_Spine;

    public string BoneName { get; set; } = "";

    /// <summary>Seconds until it goes.</summary>
    public float Duration { get; set; } = 1;
}
