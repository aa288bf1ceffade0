namespace Game.Battle.Effects;

/// <summary>What calls the parts of an effect: a clip of its own, or the events of the caster's figure.</summary>
public enum SetMode
{
    Animation,
    Spine,
}
