using Game.Battle.Flow;
using Game.Battle.Units;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Trials;

/// <summary>Both teams of a battle, on an object of their own, for developers who look into a running scene.</summary>
public sealed class UnitTestComponent : Component
{
    private IngameStageManager? _battle;

    [NotInLayout]
    public UnitBase[] FieldUnits => GetUnits(TeamType.Field);

    [NotInLayout]
    public UnitBase[] CardUnits => GetUnits(TeamType.Card);

    public void Show(IngameStageManager battle) => _battle = battle;

    private UnitBase[] GetUnits(TeamType team) => _battle != null ? _battle.TeamManager.GetUnits(team) : [];
}
