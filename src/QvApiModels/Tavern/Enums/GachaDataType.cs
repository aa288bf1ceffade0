namespace QvApiModels.Tavern.Enums;

/// <summary>What a draw gives.</summary>
public enum GachaDataType
{
    Hero = 0,
    Helper = 1,
    Legend = 2,
}
