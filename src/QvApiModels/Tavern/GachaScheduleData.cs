using QvApiModels.Tavern.Enums;

namespace QvApiModels.Tavern;

/// <summary>When a draw is open, and whether at a discount.</summary>
public sealed class GachaScheduleData
{
    public int Id { get; set; }
    public GachaDataType Type { get; set; }
    public DateTimeOffset StartDate { get; set; }
    public DateTimeOffset EndDate { get; set; }
    public bool IsSale { get; set; }
}
