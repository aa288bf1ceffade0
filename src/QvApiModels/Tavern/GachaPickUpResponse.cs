namespace QvApiModels.Tavern;

/// <summary>The schedule in the form that early clients read.</summary>
public sealed class GachaPickUpResponse
{
    public List<GachaScheduleData>? PickUp { get; set; }
    public List<GachaScheduleData>? Wait { get; set; }
}
