namespace QvApiModels.Tavern;

/// <summary>Puts a draw on a server's schedule.</summary>
public sealed class GachaDataRequest
{
    [Required] public int TypeId { get; set; }
    [Required] public DateTimeOffset StartDate { get; set; }
    [Required] public DateTimeOffset EndDate { get; set; }
    [Required] public bool IsSale { get; set; }
}
