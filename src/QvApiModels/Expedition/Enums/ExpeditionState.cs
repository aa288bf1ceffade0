namespace QvApiModels.Expedition.Enums;

/// <summary>What a slot is doing. In the last two states it counts down.</summary>
public enum ExpeditionState
{
    None = 0,
    Ready = 1,
    Reset = 2,
    Expedition = 3,
}
