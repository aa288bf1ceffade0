namespace QvApiModels.Tavern.Enums;

public enum GachaDataType
{
    Hero = 0,
    Helper = 1,
    Legend = 2,
}
