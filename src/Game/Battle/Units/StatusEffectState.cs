namespace Game.Battle.Units;

/// <summary>Whether a status effect has begun.</summary>
public enum StatusEffectState
{
    /// <summary>It waits for the end of the phase in which it acts first.</summary>
    Reserved,
    Invoked,
}
