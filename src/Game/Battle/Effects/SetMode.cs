namespace Game.Battle.Effects;

/// <summary>What calls the parts of an effect: a clip of its own, a list of times, or the events of the caster's figure.</summary>
public enum SetMode
{
    Animation,
    Manual,
    Spine,
}
