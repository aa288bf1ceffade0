using QvEngine;

namespace Game.Battle.Repeat;

/// <summary>Fights the same battle again and again.</summary>
public sealed partial class RepeatBattleService : Component
{
    public void OnInitialize() { }

    public void StopOnRestart() { }
}
