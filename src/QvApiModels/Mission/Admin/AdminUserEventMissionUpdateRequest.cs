using QvApiModels.Event.Enums;

namespace QvApiModels.Mission.Admin;

/// <summary>Sent to the mission service by an administration tool.</summary>
public sealed class AdminUserEventMissionUpdateRequest
{
    public EventType EventType { get; set; }
    public int GroupNum { get; set; }
    public List<long>? UserIds { get; set; }
    public int Field { get; set; }
    public int Point { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
