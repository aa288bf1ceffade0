namespace QvApiModels.Mission.Enums;

/// <summary>Names a mini-game in logs; requests name its event instead.</summary>
public enum MiniGameType
{
    UnDefined = 0,
    FindWay = 1,
}
