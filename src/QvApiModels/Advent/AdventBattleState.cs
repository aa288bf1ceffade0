namespace QvApiModels.Advent;

public enum AdventBattleState
{
    Undefined = 0,
    FieldPrepare = 1,
    FieldResult = 2,
    RaidPrepare = 3,
    RaidResult = 4,
}
