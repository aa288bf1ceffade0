namespace Game.Battle.Effects;

/// <summary>What calls the parts of an effect: a clip of its own, the events of the caster's figure, or a list of times.</summary>
public enum SetMode
{
    Animation,
    Spine,

    /// <summary>The times that stand on the parts themselves.</summary>
    Manual,
}
