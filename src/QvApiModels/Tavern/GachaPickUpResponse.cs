namespace QvApiModels.Tavern;

public sealed class GachaPickUpResponse
{
    public List<GachaScheduleData>? PickUp { get; set; }
    public List<GachaScheduleData>? Wait { get; set; }
}
