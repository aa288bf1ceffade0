namespace Game.Data;

/// <summary>The battles of the first story.</summary>
public sealed partial class PrologueBattleDataManager
{
}
