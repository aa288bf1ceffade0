namespace Game.Battle.Effects;

/// <summary>Where an effect is placed.</summary>
public enum DockerType
{
    Caster,

    /// <summary>On a bone of the caster, with which it moves.</summary>
    Caster_Spine,
    Target_Solo,
    Target_Alives,

    /// <summary>In the row of the caster's own team.</summary>
    Team_Caster,

    /// <summary>In the row of the other team.</summary>
    Team_Target,

    /// <summary>In the middle of the screen.</summary>
    Center,

    /// <summary>In the middle of the board.</summary>
    Board,
}
