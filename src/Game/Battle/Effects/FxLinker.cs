using QvEngine;

namespace Game.Battle.Effects;

/// <summary>
/// An effect that stays on its unit as long as the status effect that has brought it. It is as large as the unit, so that its parts can hang on head and feet.
/// </summary>
public sealed class FxLinker : Component
{
    /// <summary>Which status effect of whom it shows.</summary>
    public (int StatusEffect, long Unit) Derived { get; private set; }

    public void SetDerive(int statusEffect, long unit) => Derived = (statusEffect, unit);
}
