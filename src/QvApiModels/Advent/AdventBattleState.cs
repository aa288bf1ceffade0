namespace QvApiModels.Advent;

/// <summary>How far an advent battle has come, in a server's own records.</summary>
public enum AdventBattleState
{
    Undefined = 0,
    FieldPrepare = 1,
    FieldResult = 2,
    RaidPrepare = 3,
    RaidResult = 4,
}
