namespace Game.Battle.Effects;

/// <summary>Where an effect is placed.</summary>
public enum DockerType
{
    Caster,

    /// <summary>On a bone of the caster, with which it moves.</summary>
    Caster_Spine,
    Target_Solo,
    Target_Alives,
    Team_Caster,
    Team_Target,

    /// <summary>In the middle of the field.</summary>
    Center,
    Board,
}
