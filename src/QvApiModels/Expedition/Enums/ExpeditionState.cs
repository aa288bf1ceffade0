namespace QvApiModels.Expedition.Enums;

public enum ExpeditionState
{
    None = 0,
    Ready = 1,
    Reset = 2,
    Expedition = 3,
}
