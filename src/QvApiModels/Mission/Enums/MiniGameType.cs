namespace QvApiModels.Mission.Enums;

public enum MiniGameType
{
    UnDefined = 0,
    FindWay = 1,
}
